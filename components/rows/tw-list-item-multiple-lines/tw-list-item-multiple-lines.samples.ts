import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'isTextSmaller:B colorBg:S padding:B iconTop:B iconTop1:S iconTop2:S iconActive:B icon:S isIonicIcon:B tooltipActive:B tooltipText:S iconOne:S iconTwo:S onlyEmitEventOnTooltipClick:B columnOne:B columnTwo:B columnThree:B titlefirstColumn:S titleSecondColumn:S titleThirdColumn:S contribution:S date:S contributionSecondColumn:S subtitleFirstColumn:S subtitleSecondColumn:S subtitleThirdColumn:S firstColumnTitleColor:S firstColumnContributionColor:S firstColumnSubtitleColor:S secondColumnTitleColor:S secondColumnContributionColor:S secondColumnSubtitleColor:S thirdColumnTitleColor:S thirdColumnContributionColor:S thirdColumnSubtitleColor:S',
} satisfies Row;

export default [
  {
    title: 'Two figures, with help',
    properties: {
      columnOne: true,
      titlefirstColumn: 'Prima anual',
      contribution: '412,80 €',
      subtitleFirstColumn: 'Pago único',
      columnTwo: true,
      titleSecondColumn: 'Vencimiento',
      date: '14/03/2027',
      isTextSmaller: true,
      tooltipActive: true,
      tooltipText: 'La prima incluye los impuestos.',
      iconOne: 'g54-info-outline-r',
      iconTwo: 'g54-info-outline-r',
      padding: true,
    },
    taps: [{ on: '.tooltip-icon', raises: 'tooltipClick' }],
  },
  {
    title: 'Icons above and beside them, and colours',
    properties: {
      columnOne: true,
      titlefirstColumn: 'Cobrado',
      contribution: '8.250 €',
      firstColumnContributionColor: '#1f7a35',
      columnTwo: true,
      titleSecondColumn: 'Pendiente',
      date: '1.040 €',
      secondColumnContributionColor: '#c5281c',
      iconTop: true,
      iconTop1: 'a74-house-r',
      iconTop2: 'a09-car-insurance-r',
      iconActive: true,
      icon: 'ios-arrow-forward',
      colorBg: 'grey',
      padding: true,
    },
    taps: [
      { on: '.column button', raises: 'checkEvent' },
      { on: '.list-row > button', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Three columns have texts only',
    properties: {
      columnOne: true,
      titlefirstColumn: 'Pólizas',
      contribution: '128',
      subtitleFirstColumn: '12 nuevas',
      columnTwo: true,
      titleSecondColumn: 'Recibos',
      date: '96',
      subtitleSecondColumn: '4 devueltos',
      columnThree: true,
      titleThirdColumn: 'Siniestros',
      contributionSecondColumn: '7',
      subtitleThirdColumn: '2 abiertos',
      iconActive: true,
      icon: 'ios-arrow-forward',
      padding: true,
    },
  },
  {
    title: 'Long titles and figures: on a small screen they go below each other',
    properties: {
      columnOne: true,
      titlefirstColumn: 'Aportación acumulada desde el inicio del contrato',
      contribution: '1.234.567,89 €',
      columnTwo: true,
      titleSecondColumn: 'Valor de rescate a día de hoy',
      date: '1.198.004,12 €',
      padding: true,
    },
  },
] satisfies Sample[];
