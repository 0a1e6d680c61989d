import type { Sample } from '../../showcase/samples.ts';

export const moreMenu = {
  firstLevelHeaderType: 'title',
  headerTitle: 'Todo lo demás',
  secondLevelHeaderType: 'cardTitle',
  cardItems: [
    {
      cardType: 'news',
      title: 'Novedad',
      subtitle: 'Ya puede firmar los contratos de salud con sus clientes desde el teléfono',
      image: 'b02-health-insurance-r',
    },
    {
      title: 'Cotizadores',
      image: 'd05-savings-r',
      cardItems: [
        { title: 'Auto', image: 'a09-car-insurance-r' },
        { title: 'Hogar', image: 'a74-house-r' },
        { title: 'Salud', image: 'b02-health-insurance-r' },
      ],
    },
    { title: 'Documentos', subtitle: '3 nuevos', subtitleColor: '#c5281c', image: 'f36-policy-documents-r' },
    { cardType: 'single-blocked', title: 'Inversiones', image: 'd01-investments-r' },
    { title: 'Siniestros', image: 'f02-open-claims-r', additionalIcon: 'g54-info-outline-r' },
  ],
  listItems: [{ title: 'Ayuda' }, { title: 'Aviso legal' }],
};

const shared = { call: 'create', style: 'display: block; height: 620px' };

export default [
  {
    ...shared,
    title: 'Two levels, above the bar',
    properties: { moreMenu, asOneAgentButton: true, targetElement: '@frame' },
    taps: [
      { on: '.news .title', raises: 'cardItemClick' },
      { on: '.news .touch-target', raises: 'newsCardDeleteClick', detail: 0 },
      { on: 'tw-multiple-card:nth-child(2)', raises: 'navigationChange' },
      { on: '.back', raises: 'navigationChange', detail: { navigationDirection: 'back', fromLevelDepth: 1 } },
    ],
  },
  {
    ...shared,
    title: 'With a logo, of full height',
    properties: {
      moreMenu: {
        ...moreMenu,
        firstLevelHeaderType: 'logo',
        headerLogoImageSrc: './assets/img/icons/agent-example.svg',
        backText: 'Volver',
        openFirstLevelWithFullHeight: true,
      },
      targetElement: '@frame',
    },
  },
] satisfies Sample[];
