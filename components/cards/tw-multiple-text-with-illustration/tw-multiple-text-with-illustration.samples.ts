import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Points that were won',
    properties: {
      leftImage: './assets/img/icons/f44-loyalty.svg',
      topText: 'Hogar',
      subtitle: 'Póliza renovada',
      description: 'Ana Pérez Gil',
      dataText: 'Fecha',
      data: '14/03/2027',
      pointLabel: '+120',
      pointLabelColor: 'green',
      rightImage: './assets/img/icons/g58-favourite-full.svg',
    },
    taps: [{ on: '.description', raises: 'itemEvent' }],
    knownFaults: { 'color-contrast': 'The colours that mark a figure are given' },
  },
  {
    title: 'Long texts',
    properties: {
      topText: 'Multirriesgo de comunidades de propietarios',
      subtitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      description: 'Pendiente de la firma del presidente y de la del administrador',
      dataText: 'Fecha',
      data: '14/03/2027',
      pointLabel: '1.250',
    },
  },
] satisfies Sample[];
