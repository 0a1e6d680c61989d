import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A number to call',
    properties: {
      icon: 'g12-phone-r',
      label: 'Asistencia en carretera',
      input: '900 000 000',
      padding: true,
    },
    taps: [{ on: 'button', raises: 'checkEvent' }],
  },
  {
    title: 'Long texts',
    properties: {
      icon: 'f17-envelope',
      label: 'Comunidad de Propietarios de la Calle Mayor, 12',
      input: 'administracion.fincas.alcala.de.henares@correo.example',
    },
  },
] satisfies Sample[];
