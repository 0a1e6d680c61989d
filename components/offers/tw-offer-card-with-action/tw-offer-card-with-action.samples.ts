import type { Sample } from '../../showcase/samples.ts';

const offer = {
  padding: true,
  cardActive: true,
  image: 'a74-house-r',
  badgeTitle: 'Hasta el lunes',
  colorBadge: '#3c3c43',
  topText: 'SOLO PARA CLIENTES',
  componentText: 'Asegure su segunda vivienda',
  subtitle:
    'Las mismas coberturas que en su casa, con un precio menor durante el primer año y sin papeles que firmar.',
  subtitle2: 'Termina el 31/12/2027',
  linkText: 'Ver la oferta',
  linkIcon: 'ios-arrow-forward',
};

export default [
  {
    title: 'Classic',
    properties: offer,
    taps: [
      { on: '.title', raises: 'cardEvent' },
      { on: '.badge', raises: 'linkEvent' },
      { on: 'tw-link-with-icon .text', raises: 'linkEvent' },
    ],
  },
  { title: 'With a reward', wide: true, properties: { ...offer, rewardText: '-15 %' } },
  {
    title: 'As a teaser',
    properties: {
      type: 'teaser',
      topTitle: 'Revisión gratis',
      topSubtitle: 'Con su agente',
      isRightIconPresent: true,
      image: 'g15-appointment-w',
      bodyTitle: 'Un repaso a todas sus pólizas',
      bodyDescriptionText: offer.subtitle,
      linkText: 'Pedir cita',
      linkIcon: 'ios-arrow-forward',
    },
  },
  {
    title: 'As many lines as have room',
    properties: { ...offer, areWidthAndHeightAuto: true, isEllipsisPresent: false },
    style: 'display: block; height: 21.25rem',
  },
] satisfies Sample[];
