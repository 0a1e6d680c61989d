import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'On a ground of its own',
    properties: {
      componentTitle: 'Oficina de Alcalá',
      componentSubtitle: '918 000 000',
      icon: 'g12-phone-w',
      backgroundColor: '#c5281c',
      padding: true,
    },
    taps: [
      { on: '.list-row > button', raises: 'onIconClick' },
      { on: '.subtitle', raises: 'onSubtitleClick' },
    ],
  },
  {
    title: 'Long texts',
    properties: {
      componentTitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      componentSubtitle: 'administracion.fincas.alcala@correo.example',
      icon: 'g15-appointment-w',
      backgroundColor: '#3c3c43',
      padding: true,
    },
  },
] satisfies Sample[];
