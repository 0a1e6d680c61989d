import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a picture and an icon',
    properties: {
      titleText: 'Asegure también su segunda vivienda',
      subtitle: 'Un 15 % menos durante el primer año',
      iconLeftActive: true,
      iconLeft: 'assets/img/icons/a74-house-r.svg',
      iconRightActive: true,
      iconRight: 'ios-close',
      padding: true,
    },
    taps: [
      { on: '.title', raises: 'cardClick' },
      { on: '.icon', raises: 'iconRightClick' },
    ],
  },
  {
    title: 'Texts only',
    properties: { titleText: 'Revise sus coberturas', subtitle: 'Lleva dos minutos', padding: true },
  },
] satisfies Sample[];
