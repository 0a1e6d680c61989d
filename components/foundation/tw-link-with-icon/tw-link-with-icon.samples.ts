import type { Sample } from '../../showcase/samples.ts';

const taps = [
  { on: '.icon', raises: 'checkEvent', detail: 'the tap' },
  { on: '.text', raises: 'textEvent', detail: 'the tap' },
];

export default [
  {
    title: 'Large, with the text in the title',
    properties: { title: 'Ver todas', icon: 'add-circle', iconsize: true, colorIcon: '#a6a6a6' },
    taps,
  },
  { title: 'Small', properties: { componentText: 'Ver el detalle', icon: 'ios-arrow-forward' }, taps },
  {
    title: 'On a colour',
    properties: {
      componentText: 'Acceder al reporte avanzado.',
      icon: 'ios-arrow-dropright-circle',
      iconsize: true,
      background: true,
      padding: true,
    },
    style: 'background: #c5281c',
  },
  {
    title: 'A picture, at the end',
    properties: {
      componentText: 'Llamar al cliente',
      icon: 'g12-phone-r',
      isIonicIcon: false,
      iconsize: true,
      alignLink: 'right',
    },
  },
  {
    title: 'Two lines at most',
    properties: {
      componentText:
        'Consultar todas las operaciones del año en curso, también las que otros agentes de la oficina han terminado ya',
      icon: 'ios-list-box',
      iconsize: true,
      alignLink: 'center',
    },
  },
] satisfies Sample[];
