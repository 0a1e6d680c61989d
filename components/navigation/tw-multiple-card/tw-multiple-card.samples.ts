import type { Sample } from '../../showcase/samples.ts';

const taps = [{ on: '.title', raises: 'cardClick' }];
const style = 'display: block; width: 10.25rem; max-width: 100%';

export default [
  {
    title: 'Plain',
    properties: { padding: true, componentTitle: 'Mis documentos', imageSrc: 'f36-policy-documents-r' },
    style,
    taps,
  },
  {
    title: 'With a subtitle and a badge',
    properties: {
      padding: true,
      componentTitle: 'Campaña de hogar y comunidades',
      componentSubtitle: 'Hasta el 30 de junio',
      subtitleColor: '#c5281c',
      imageSrc: 'a74-house-r',
      additionalIcon: 'md-star',
      additionalIconType: 'iconName',
      additionalIconColor: '#b25000',
    },
    style,
  },
  {
    title: 'For a group of tiles',
    properties: {
      padding: true,
      cardType: 'multiple',
      componentTitle: 'Cotizadores\nde particulares',
      imageSrc: 'd05-savings-r',
      additionalIcon: 'g54-info-outline-r',
    },
    style: `${style}; margin-bottom: 10px`,
    taps,
  },
  {
    title: 'Locked',
    properties: {
      padding: true,
      cardType: 'single-blocked',
      componentTitle: 'Inversiones',
      componentSubtitle: 'Sin acceso',
      imageSrc: 'd01-investments-r',
    },
    style,
  },
  {
    title: 'News',
    properties: {
      padding: true,
      cardType: 'news',
      componentTitle: 'Novedad',
      componentSubtitle: 'Ya puede firmar los contratos de salud con sus clientes desde el teléfono',
      imageSrc: 'b02-health-insurance-r',
    },
    taps: [
      { on: '.title', raises: 'cardClick' },
      { on: '.touch-target', raises: 'deleteNewsCardClick' },
    ],
  },
] satisfies Sample[];
