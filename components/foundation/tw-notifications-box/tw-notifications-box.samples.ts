import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A quick report, with the way to the full one',
    properties: {
      text: '¡Reporte realizado correctamente!',
      textColor: 'white',
      boxColor: 'rgb(126, 211, 33)',
      icon: 'ios-close-circle-outline',
      iconColor: 'white',
      link: 'Acceder al reporte avanzado.',
      icon1: 'ios-arrow-dropright-circle',
      secondBoxColor: 'rgb(85, 151, 54)',
      linkWithIconWhite: true,
    },
    taps: [
      { on: '.link .icon', raises: 'checkEvent', detail: 'the tap' },
      { on: '.link .text', raises: 'checkEvent', detail: 'the tap' },
      { on: '.close', raises: 'remove' },
    ],
    knownFaults: { 'color-contrast': 'White on the bright green of a finished report' },
  },
  {
    title: 'With a picture and a subtitle',
    properties: {
      text: 'Tiene dos citas a la misma hora',
      subtitle: 'Laura Gómez y Taller Hermanos Ruiz, el martes a las 10:30. Replanifique una de las dos.',
      iconLeft: 'g15-appointment',
      icon: 'ios-close',
      titleBold: true,
      padding: true,
    },
    taps: [{ on: '.left', raises: 'checkEvent', detail: 'the tap' }],
  },
  {
    title: 'Without a glyph there is no link',
    properties: { text: 'Hay una versión nueva de la aplicación.', link: 'Actualizar' },
  },
] satisfies Sample[];
