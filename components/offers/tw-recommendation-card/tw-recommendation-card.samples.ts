import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With three reasons',
    properties: {
      padding: true,
      text: 'RECOMENDADO PARA USTED',
      subtitle: 'Seguro de vida para la familia',
      icon: 'e14-family-r',
      buttonText: 'Calcular el precio',
      contentLabel: {
        firstLabel: 'Tiene dos hijos menores de edad',
        secondLabel: 'Su hipoteca no está cubierta',
        thirdLabel: 'Desde 9 € al mes',
      },
    },
    taps: [{ on: 'button', raises: 'buttonClicked' }],
  },
] satisfies Sample[];
