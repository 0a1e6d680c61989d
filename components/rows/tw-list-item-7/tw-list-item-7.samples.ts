import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A rating, with news',
    properties: {
      text1: 'Ana Pérez Gil',
      text2: 'Agente en Alcalá',
      icon1: 'agent-example.svg',
      icon2: 'g12-phone-r.svg',
      vote: 3.5,
      starsVisible: true,
      showNotification: true,
      notificationColor: '#c5281c',
      padding: true,
    },
    taps: [
      { on: '.picture', raises: 'eventIcon1' },
      { on: '.list-row > button:last-child', raises: 'eventIcon2' },
    ],
  },
  {
    title: 'Long texts',
    properties: {
      text1: 'Comunidad de Propietarios de la Calle Mayor, 12',
      text2: 'Pendiente de la firma del presidente y de la del administrador',
      icon1: 'avatar-empty.svg',
      icon2: 'chevron-right-new.svg',
      padding: true,
    },
  },
] satisfies Sample[];
