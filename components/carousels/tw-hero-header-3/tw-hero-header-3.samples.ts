import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';

const ctas = [
  { id: 'call', icon: `${icons}/g12-phone-r.svg`, text: 'Llamar' },
  { id: 'claim', icon: `${icons}/f02-open-claims-r.svg`, text: 'Dar un parte' },
  { id: 'policies', icon: `${icons}/f36-policy-documents-r.svg`, text: 'Ver sus pólizas' },
];

const card = {
  isCarouselCard: true,
  badgeInput: { badgeTitle: '', colorBadge: '', status: false },
  linkInput: { iconLink: 'ios-arrow-forward', textLink: 'Ver más' },
};
const cardInput = [
  {
    ...card,
    id: 1,
    title: 'Prepare su viaje',
    subtitle: 'Lleve la asistencia en el móvil, esté donde esté.',
    image: 'c01-holiday-and-journey-1-r',
    leftIconColor: 'light-blue',
  },
  {
    ...card,
    id: 2,
    title: 'Ahorre para su jubilación',
    subtitle: 'Desde 50 € al mes',
    image: 'd05-savings-r',
    leftIconColor: 'yellow',
  },
  {
    ...card,
    id: 3,
    title: 'Los suyos, protegidos',
    subtitle: 'Revise quién cobra su seguro de vida.',
    image: 'e14-family-r',
    coloredBackground: true,
  },
];

/** A dark picture, on which white texts can be read. */
const evening = `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 6">
  <path fill="maroon" d="M0 0h16v6H0z"/><circle fill="firebrick" cx="12" cy="6" r="5"/></svg>`;

export default [
  {
    title: 'Three cards and quick actions',
    wide: true,
    properties: {
      titleHeader: 'Buenos días, Omar',
      subTitle: [
        { text: 'Tiene un recibo pendiente. ' },
        { text: 'Pagar ahora', isClickable: true },
        { text: ' o ' },
        { text: 'saber más', isClickable: true, url: 'localhost/ayuda' },
      ],
      cardInput,
      ctas,
      agents: [
        { id: 1, image: `${icons}/agent-example.svg`, name: 'Su agente', surname: 'Carmen Navarro Ibáñez' },
      ],
    },
    taps: [
      { on: '.subtitle a', raises: 'clickedText' },
      { on: '.title:visible >> nth=1', raises: 'cardEvent' },
      { on: '.quick-actions .action', raises: 'clickedCta', detail: 'call' },
      { on: '.close:visible', raises: 'closeEvent' },
    ],
  },
  {
    title: 'Still loading',
    wide: true,
    properties: {
      isLazyLoadingActive: true,
      isCardAnimationPresent: true,
      isSubtitleAnimationPresent: true,
      isCtaAnimationPresent: true,
    },
  },
  {
    title: 'The loyalty programme',
    wide: true,
    properties: {
      imageLoyaltyConfiguration: 'assets/img/Corvanta_logo_Horizontal_white.svg',
      backgroundImage: evening,
      subTitle: 'Cinco años con nosotros',
      isLoyaltyConfiguration: true,
    },
  },
] satisfies Sample[];
