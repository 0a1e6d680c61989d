import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a picture',
    properties: {
      bodyDescriptionText: 'Tiene 3 ofertas que vencen esta semana',
      imgLeft: './assets/img/icons/f27-saved-offers.svg',
      imgLeftActive: true,
    },
    taps: [
      { on: '.picture', raises: 'selectedImage' },
      { on: '.text', raises: 'cardClick' },
    ],
  },
  {
    title: 'A long text',
    properties: {
      bodyDescriptionText:
        'Las ofertas de la Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares siguen pendientes de la firma del presidente y de la del administrador de la finca desde el pasado lunes por la tarde, tras tres avisos por correo y dos llamadas a la oficina',
    },
  },
] satisfies Sample[];
