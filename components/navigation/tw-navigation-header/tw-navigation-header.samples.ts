import type { Sample } from '../../showcase/samples.ts';

const icons = './assets/img/icons';

const page = {
  logo: './assets/img/Corvanta_logo_Horizontal_white.svg',
  mobileText: 'Mis pólizas',
  mobileMenuIconLeft: `${icons}/f24-find-agent-w.svg`,
  iconRightPresent: true,
  showNotificationIcon: true,
  notification: 3,
  isSearchIconPresent: true,
  tabs: [
    { id: 1, title: 'Inicio', path: '/home' },
    { id: 2, title: 'Pólizas', path: '/policies', active: true },
    { id: 3, title: 'Siniestros y asistencia', path: '/claims' },
  ],
};

export default [
  {
    wide: true,
    title: 'A plain page in a browser',
    properties: page,
  },
  {
    wide: true,
    title: 'A primary page in the phone app',
    properties: {
      ...page,
      isPrimaryPage: true,
      isApp: true,
      linkWithIcon: { active: true, text: 'Añadir una póliza', icon: 'ios-add-circle' },
    },
    taps: [
      { on: '.logo', raises: 'logoClicked' },
      { on: '.cell', raises: 'searchIconClicked' },
      { on: '.bell button', raises: 'notificationClicked' },
      { on: '.right', raises: 'rightMobileClicked' },
      { on: 'tw-link-with-icon .text', raises: 'clickLinkIconEvent' },
    ],
  },
  {
    wide: true,
    title: 'A primary page in a browser, its menu open',
    properties: { ...page, isPrimaryPage: true, leftClicked: true },
  },
  {
    wide: true,
    title: 'The home page in the phone app, with a picture of the user',
    properties: {
      ...page,
      mobileText: 'Hola, Carmen',
      isHomepage: true,
      isApp: true,
      desktopMenuIconRight: `${icons}/agent-example.svg`,
    },
  },
  {
    wide: true,
    title: 'A step of a process',
    properties: {
      ...page,
      isFunnelHeader: true,
      logo: `${icons}/a74-house-r.svg`,
      mobileMenuIconLeft: `${icons}/chevron-left-new.svg`,
      mobileText: 'Seguro de hogar',
      subText: 'Paso 2 de 4',
      textRight: 'Cancelar',
    },
    taps: [{ on: '.right', raises: 'rightMobileClicked' }],
  },
] satisfies Sample[];
