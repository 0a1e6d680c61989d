import type { Sample } from '../../showcase/samples.ts';

const home = {
  cardActive: true,
  componentText: 'Seguro de hogar',
  subtitle: 'Calle Mayor 14, Segovia',
  image: 'a74-house-r',
};

const trip = {
  cardActive: true,
  isCarouselCard: true,
  componentText: 'Prepare su viaje',
  subtitle: 'Lleve la asistencia en el móvil, esté donde esté.',
  image: 'c01-holiday-and-journey-1-r',
  linkText: 'Ver coberturas',
  linkIcon: 'ios-arrow-forward',
};

export default [
  {
    title: 'With a badge and a link',
    properties: {
      ...home,
      subtitle2: 'Vence el 3 de marzo',
      badgeTitle: 'Por renovar',
      colorBadge: '#c5281c',
      status: true,
      linkText: 'Renovar',
      linkIcon: 'tw-i-f09-edit',
    },
    taps: [
      { on: '.title', raises: 'cardEvent' },
      { on: 'tw-badge', raises: 'linkEvent' },
      { on: 'tw-link-with-icon .text', raises: 'linkEvent' },
    ],
  },
  {
    title: 'To tick',
    properties: { ...home, checkbox: { type: 'checkbox', checked: false, disabled: false, id: 'home' } },
    taps: [
      { on: '.check', raises: 'twClick', detail: true },
      { on: '.check', raises: 'checkboxEvent' },
    ],
  },
  {
    title: 'One of several',
    properties: { ...home, checkbox: { type: 'radio', checked: true, id: 'one' } },
    taps: [{ on: '.check', raises: 'twClick', detail: true }],
  },
  {
    title: 'In a carousel',
    properties: { ...trip, leftIconColor: 'light-blue' },
    taps: [{ on: '.close', raises: 'closeEvent' }],
  },
  { title: 'In a carousel, on a colour', properties: { ...trip, coloredBackground: true } },
] satisfies Sample[];
