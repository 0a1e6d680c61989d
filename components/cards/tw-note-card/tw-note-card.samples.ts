import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A note with an icon',
    properties: {
      firstLineText: '5 de marzo',
      secondLineText: 'Llamar el lunes por la renovación del seguro de hogar.',
      iconRightActive: true,
      iconRight: 'ios-more',
    },
    taps: [
      { on: '.second', raises: 'cardClick' },
      { on: '.icon', raises: 'iconRightClick' },
    ],
  },
  {
    title: 'A long note',
    properties: {
      firstLineText: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá',
      secondLineText:
        'El presidente pide una comparación de las tres ofertas, con y sin la garantía de daños por agua, y quiere saber cuánto tardaría en cambiar de compañía si la junta lo decide en marzo.',
    },
  },
] satisfies Sample[];
