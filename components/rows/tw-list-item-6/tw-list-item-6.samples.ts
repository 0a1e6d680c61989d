import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A value marked as good, with a picture and an icon',
    properties: {
      firstTitle: 'Recibo de marzo',
      subtitle: 'Hogar',
      value: '412,80 €',
      date: '14/03/2027',
      textRightColor: 'green',
      iconLeftActive: true,
      icon: 'a74-house-r',
      iconRightActive: true,
      iconRight: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.grey', raises: 'checkEvent' },
      { on: 'tw-ionicon', raises: 'leftIconSelectedEvent' },
    ],
    knownFaults: { 'color-contrast': 'The colours that mark a value are given' },
  },
  {
    title: 'All texts marked as bad, with the grey ones above',
    properties: {
      firstTitle: 'Recibo de febrero',
      subtitle: 'Devuelto',
      value: '-412,80 €',
      date: '14/02/2027',
      textRightColor: 'red',
      changeTextColor: true,
      textRowsReversed: true,
      isLeftMarginPresent: true,
      padding: true,
    },
    knownFaults: { 'color-contrast': 'The colours that mark a value are given' },
  },
  {
    title: 'Long texts in the stronger style',
    properties: {
      firstTitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      subtitle: 'Pendiente de la firma del presidente y de la del administrador',
      value: '1.234.567,89 €',
      date: 'Vence el 14 de marzo de 2027',
      blackTextsFontStronger: true,
      iconRightActive: true,
      iconRight: 'chevron-right-new',
      isIonicIcon: false,
      colorBg: 'grey',
      padding: true,
    },
  },
  { title: 'Texts alone', properties: { firstTitle: 'Sin recibos pendientes', padding: true } },
] satisfies Sample[];
