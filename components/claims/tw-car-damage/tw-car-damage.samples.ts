import type { Sample } from '../../showcase/samples.ts';

const circles = (count: number, ...damaged: number[]) =>
  Array.from({ length: count }, (_, id) => ({ id, filled: damaged.includes(id) }));

export default [
  {
    title: 'A car to mark',
    properties: {
      svg: 'CAR',
      carCircleList: circles(15, 1),
      clickable: true,
      caption: 'Toque las partes dañadas',
      showButton: true,
      padding: true,
    },
    taps: [
      { on: '.part', raises: 'checkEvent', detail: 0 },
      { on: '.part', raises: 'checked', detail: { id: 0, filled: false } },
    ],
  },
  { title: 'A truck', properties: { svg: 'TRUCK', truckCircleList: circles(14), clickable: true } },
  { title: 'A motorbike', properties: { svg: 'BIKE', bikeCircleList: circles(11), clickable: true } },
  {
    title: 'Only the damaged parts, to read',
    properties: {
      svg: 'CAR',
      carCircleList: [
        { id: 3, filled: true },
        { id: 7, filled: true },
      ],
      caption: 'Daños del 12 de marzo',
    },
    taps: [{ on: '.part', raises: 'checked', detail: { id: 3, filled: false } }],
  },
] satisfies Sample[];
