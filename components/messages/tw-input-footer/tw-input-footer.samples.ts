import type { Sample } from '../../showcase/samples.ts';

const properties = {
  placeholderInputValue: 'Escriba un mensaje',
  activeInput: true,
  animationShowPreviewLink: 'hide',
};

export default [
  {
    title: 'Before a text is written',
    properties: { ...properties, showIconPhoto: true, micActive: true },
    taps: [
      { on: '.upload', raises: 'eventShowFile' },
      { on: '.camera-or-send', raises: 'eventTakePicture' },
    ],
  },
  {
    title: 'A text to send',
    properties: { ...properties, userMessage: 'Mañana le llevo la póliza.' },
    taps: [{ on: '.camera-or-send', raises: 'eventMessage', detail: 'Mañana le llevo la póliza.' }],
  },
  {
    title: 'A text with a link',
    properties: {
      ...properties,
      userMessage: 'Mire: https://www.example.org/seguros/hogar',
      titlePreview: 'Seguro de hogar',
      url: 'https://www.example.org/seguros/hogar',
      imgPreview: './assets/img/icons/default.jpg',
      animationShowPreviewLink: 'show',
    },
    taps: [{ on: '.close', raises: 'eventClosePreview', detail: true }],
  },
  { title: 'Above the end of a page', properties: { ...properties, isFooter: false }, style: 'height: 70px' },
  {
    title: 'Not to be used yet',
    properties: { ...properties, activeInput: false, placeholderInputValue: 'La conversación ha terminado' },
  },
] satisfies Sample[];
