import type { Sample } from '../../showcase/samples.ts';

const step = {
  componentText: 'Sus pólizas, siempre a mano',
  icon1: 'f36-policy-documents-r',
  description: 'Consulte lo que tiene asegurado, también sin conexión.',
  actionText: 'Empezar',
};

export default [
  {
    title: 'With a link in its text',
    properties: {
      ...step,
      isDescriptionWithLink: true,
      descriptionWithLink: [
        { text: 'Antes de empezar, lea las' },
        { text: 'condiciones de uso', clickableActive: true },
        { text: 'de la aplicación.' },
      ],
    },
    taps: [
      { on: '.picture', raises: 'checkEvent' },
      { on: 'a', raises: 'hyperlinkClicked' },
      { on: '.action', raises: 'actionClicked' },
    ],
  },
  {
    title: 'On a dark page, with a button',
    properties: { ...step, icon1: 'f14-my-coverage-w', backImage: false, actionType: 'button' },
    style: 'display: block; background: #3c3c43',
  },
] satisfies Sample[];
