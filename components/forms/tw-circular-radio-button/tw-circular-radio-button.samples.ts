import type { Sample } from '../../showcase/samples.ts';

const tooltip = {
  tooltipActive: true,
  tooltipText: 'El cliente recibe la póliza por correo.',
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
};

export default [
  {
    title: 'A text alone',
    properties: { text: 'Recogida en la oficina' },
    taps: [{ on: '.text', raises: 'radioSelected', detail: true }],
  },
  {
    title: 'With subtitles and a price',
    properties: {
      text: 'Plan Familia',
      subtitle: 'Cuatro personas',
      subtitle2: 'Sin periodo de carencia',
      text2: 'AL MES',
      text3: '89,90 €',
      textFontStronger: true,
      padding: true,
    },
    taps: [{ on: '.text3', raises: 'twClick', detail: true }],
  },
  {
    title: 'Chosen by the page, with icon and tooltip',
    properties: {
      text: 'Envío a casa del cliente, con acuse de recibo y aviso por mensaje el día anterior',
      icon: 'f17-envelope',
      initialValue: true,
      ...tooltip,
    },
    taps: [
      { on: 'button', raises: 'iconClicked' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Disabled',
    properties: { text: 'Recogida en la oficina', initialValue: true, disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
