import type { Sample } from '../../showcase/samples.ts';

const card = {
  padding: true,
  icon: 'g59-exclamation-mark-r',
  description: 'Su seguro de hogar <b>termina el lunes</b>.',
  alert: 'Renuévelo antes para no quedarse sin cubrir.',
};

export default [
  {
    title: 'With a button',
    properties: { ...card, buttonActive: true, textButton: 'Renovar' },
    taps: [
      { on: '.texts', raises: 'checkEvent' },
      { on: '.action button', raises: 'buttonEvent' },
    ],
  },
  {
    title: 'With a link and an icon to close it',
    properties: {
      ...card,
      noWidthLimit: true,
      iconRightPresence: true,
      iconTopRight: 'ios-close',
      linkPresent: true,
      text: 'Hablar con su agente',
      icon2: 'ios-arrow-forward',
    },
    taps: [
      { on: '.right', raises: 'checkEvent' },
      { on: 'tw-link-with-icon .text', raises: 'checkEvent' },
    ],
  },
  {
    title: 'With an underlined link',
    properties: { ...card, whiteBackground: true, isLinkUnderline: true, text: 'Ver la póliza' },
  },
] satisfies Sample[];
