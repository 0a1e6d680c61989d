import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Lines, of which one is a link',
    properties: {
      componentTitle: 'Oficina de Alcalá',
      subtitle: true,
      arrayText: [
        { text: 'Calle Mayor, 12' },
        { text: 'Cómo llegar', clickableActive: true, url: 'https://mapa.example' },
      ],
      imgLeftBigActive: true,
      imgLeftBig: true,
      icon: 'a74-house-r',
      iconRight: true,
      icon1: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.list-row > button:first-child', raises: 'checkEvent' },
      { on: '.list-row > button:last-child', raises: 'checkEvent' },
      { on: 'a', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Red lines',
    properties: {
      componentTitle: 'Recibo devuelto',
      subtitle: true,
      subtitleRed: true,
      arrayText: [
        { text: 'El banco rechazó el cargo el 14 de marzo' },
        { text: 'Volver a cobrar', clickableActive: true, url: 'https://recibos.example' },
      ],
      imgRight: true,
      icon1: 'g59-exclamation-mark-r',
      padding: true,
    },
    knownFaults: { 'color-contrast': 'The red of a link is given' },
  },
  {
    title: 'A small line above, and a long title',
    properties: {
      inverseTitles: true,
      overline: 'Póliza 0451 223 118',
      titleInverse:
        'Multirriesgo de la Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares',
      imgLeftBigActive: true,
      icon: 'a74-house-r',
      padding: true,
    },
  },
] satisfies Sample[];
