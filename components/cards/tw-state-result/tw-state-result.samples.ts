import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Done',
    properties: {
      resultIcon: './assets/img/ok.png',
      text: 'El parte está enviado',
      subText: 'Le llamaremos antes del viernes.\nMientras tanto, guarde las facturas.',
    },
  },
  {
    title: 'Failed, in a colour and size of the page',
    properties: {
      resultIcon: './assets/img/ko.png',
      text: 'El parte no se ha enviado',
      subText: 'Inténtelo más tarde.',
      textColor: '#c5281c',
      isBackgroundTransparent: true,
    },
    style: '--imageSize: 64px',
  },
] satisfies Sample[];
