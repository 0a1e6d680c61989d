import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A person and a badge, over three buttons',
    properties: {
      avatarType: 'initial',
      initial: 'AP',
      imgNotifyActive: true,
      imgNotify: './assets/img/icons/circle-green.svg',
      textTitle: 'Ana Pérez Gil',
      firstSubtitle: 'Renovar el seguro de hogar',
      imageLabelFirstSubtitleActive: true,
      imgLabel: 'tw-i-g73-clock',
      secondSubtitle: 'Vence mañana',
      secondSubtitleColor: '#c5281c',
      topRightElement: 'badge',
      badgeTitle: 'Hogar',
      colorBadge: '#3c3c43',
      buttonArray: [
        { id: 'call', color: '#1f7a35', icon: 'g12-phone-w.svg' },
        { id: 'write', color: '#0a5cc2', icon: 'f17-envelope-white.svg' },
        { color: '#c5281c', icon: 'g15-appointment-w.svg' },
      ],
    },
    taps: [
      { on: '.second', raises: 'emitCardClick' },
      { on: '.avatar', raises: 'selectedInitial' },
      { on: '.notice', raises: 'selectedImage' },
      { on: '.first tw-ionicon', raises: 'selectedIcon' },
      { on: 'tw-badge', raises: 'selectedBadge' },
    ],
  },
  {
    title: 'A picture and a box to tick',
    properties: {
      imgLeft: './assets/img/icons/default.jpg',
      textTitle: 'Luis Ortega Fernández de la Vega',
      firstSubtitle: 'Enviar la documentación del siniestro',
      secondSubtitle: 'Desde el lunes',
      topRightElement: 'checkActive',
    },
    taps: [
      { on: '.avatar', raises: 'selectedImage' },
      { on: '.check', raises: 'selectedCheck', detail: true },
      { on: '.check', raises: 'selectedCheck', detail: false },
    ],
  },
  {
    title: 'A glyph and an icon',
    properties: {
      avatarType: 'icon',
      iconLeft: 'tw-i-f36-policy-documents-r',
      textTitle: 'Revisar la póliza',
      firstSubtitle: 'Comunidad de la Calle Mayor, 12',
      topRightElement: 'icon',
      rightIcon: 'ios-arrow-forward',
      rightElementVerticalCenter: true,
    },
    taps: [
      { on: '.avatar', raises: 'selectedIcon' },
      { on: '.end button', raises: 'rightIconClick' },
    ],
  },
] satisfies Sample[];
