import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Appointments: swipe one to the left to delete it',
    properties: {
      padding: true,
      timelineItems: [
        {
          text: 'Lunes, 2 de marzo',
          text1: 'Visita a Ana Pérez Gil',
          icon: 'g15-appointment.svg',
          isIconVisible: true,
          icon1: 'g12-phone-r.svg',
          isIcon1Visible: true,
          icon2: 'default.jpg',
          isIcon2Visible: true,
          roundIcon: true,
          text2: 'Calle Mayor, 12, Alcalá de Henares',
          isText2Visible: true,
          text3: 'Por la renovación de su seguro de hogar',
          isText3Visible: true,
          icon3: 'g15-appointment-w.svg',
          text4: 'Eliminar',
        },
        {
          text: 'Martes, 3 de marzo',
          text1: 'Formación sobre el nuevo seguro de comunidades',
          icon3: 'g15-appointment-w.svg',
          text4: 'Eliminar',
        },
        {
          text: 'Jueves, 5 de marzo',
          text1: 'Llamar a Luis Ortega',
          text3: 'Prefiere las tardes',
          isText3Visible: true,
          icon3: 'g15-appointment-w.svg',
          text4: 'Eliminar',
        },
      ],
    },
    taps: [
      { on: '.text', raises: 'elementClicked', detail: 0 },
      { on: '.icon', raises: 'iconClicked', detail: 0 },
      { on: '.icon + .icon', raises: 'icon1Clicked', detail: 0 },
      { on: '.picture', raises: 'icon2Clicked', detail: 0 },
    ],
  },
] satisfies Sample[];
