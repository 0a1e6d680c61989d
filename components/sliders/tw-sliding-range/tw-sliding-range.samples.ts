import type { Sample } from '../../showcase/samples.ts';

const line = (slot: string, color: string) =>
  `<div slot="${slot}" style="height: 32px; background: ${color}"></div>`;
const thumb = (slot: string) =>
  `<div slot="${slot}" style="width: 32px; height: 32px; border-radius: 16px; background: #1c1c1e"></div>`;

const oneThumb = line('backline', '#e5e5ea') + line('frontline', '#c5281c') + thumb('slider');

export default [
  { title: 'One thumb', properties: { initialPosition: 30 }, content: oneThumb },
  {
    title: 'Two thumbs, and the line outside them',
    properties: { enableSecondSlider: true },
    content:
      line('backline', '#c5281c') +
      line('frontline', '#e5e5ea') +
      line('second-frontline', '#e5e5ea') +
      thumb('slider') +
      thumb('second-slider'),
  },
  {
    title: 'Only reports where it is touched',
    properties: { enableManualSlider: true, initialPosition: 50 },
    content: oneThumb,
    taps: [{ on: '.track', raises: 'lineTouched' }],
  },
] satisfies Sample[];
