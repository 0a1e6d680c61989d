import type { Sample } from '../../showcase/samples.ts';

const reward = {
  padding: true,
  componentText: 'Entradas de cine',
  elements: '2',
  subtitle1: 'Por un año sin partes',
  subtitle2: 'HASTA EL 31/12/2027',
  statusText: 'Disponible',
  icon: 'assets/img/icons/f44-loyalty.svg',
  iconLeftActive: true,
  tickActive: true,
  iconRightActive: true,
  iconActive: true,
  icon1: 'ios-arrow-forward',
};

export default [
  {
    title: 'To take',
    properties: { ...reward, cardActive: true },
    taps: [
      { on: '.logo', raises: 'statusUpdate' },
      { on: '.end', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Expired',
    properties: {
      ...reward,
      expired: true,
      nested: true,
      statusText: 'Caducada',
      iconActive: false,
      fullPath: 'assets/img/icons/chevron-right.svg',
    },
  },
] satisfies Sample[];
