import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A day, and a value in a colour',
    properties: {
      firstLineText1: 'Vencido',
      isFirstLineText1Red: true,
      firstLineText2: 'Hogar',
      secondLineText1: 'Ana Pérez Gil',
      secondLineText2: '412,80 €',
      secondLineText2Color: '#1f7a35',
      thirdLineTextLeft: 'Póliza 0451 223 118',
      thirdLineTextRight: 'Renovar',
      iconBoxText1: '12',
      iconBoxText2: 'MAR',
      iconBoxColor: '#c5281c',
      icon2: 'ios-arrow-forward',
      isIcon2IonicIcon: true,
      padding: true,
    },
    taps: [{ on: '.list-row > button', raises: 'icon2Clicked' }],
  },
  {
    title: 'Long texts: the first of each line gives way',
    properties: {
      firstLineText1: 'Multirriesgo de comunidades de propietarios',
      firstLineText2: 'Vence en marzo',
      secondLineText1: 'Comunidad de Propietarios de la Calle Mayor, 12',
      secondLineText2: '1.234.567,89 €',
      thirdLineTextLeft: 'Pendiente de la firma del presidente',
      thirdLineTextRight: 'y de la del administrador',
      isIconBoxIcon: true,
      icon1: 'b04-life-insurance-r.svg',
      icon2: 'chevron-right-new.svg',
      padding: true,
    },
    taps: [{ on: '.list-row > button', raises: 'icon1Clicked' }],
  },
] satisfies Sample[];
