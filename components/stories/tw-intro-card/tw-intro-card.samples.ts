import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With both icons',
    properties: {
      textTitle: 'Todo en orden: no tiene recibos pendientes',
      showLeftIcon: true,
      iconLeft: 'ios-checkmark-circle',
      showRightIcon: true,
      iconRight: 'ios-close',
    },
    taps: [
      { on: '.text', raises: 'cardClickEvent' },
      { on: '.right', raises: 'clickEvent' },
    ],
  },
  {
    title: 'With a picture',
    properties: {
      textTitle: 'Hable con su agente',
      showLeftIcon: true,
      isIconLeftImg: true,
      iconLeft: 'assets/img/icons/g02-message-r.svg',
    },
  },
] satisfies Sample[];
