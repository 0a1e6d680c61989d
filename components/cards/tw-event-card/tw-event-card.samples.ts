import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A card over three buttons: swipe it to the left',
    properties: {
      type: 'card',
      isLeftBarPresent: true,
      topText: 'Jueves, 5 de marzo, 10:00',
      textTitle: 'Visita a Ana Pérez Gil por la renovación de su seguro de hogar',
      firstSubtitle: 'Calle Mayor, 12, Alcalá de Henares',
      bottomLinkText: 'Cómo llegar',
      bottomLinkIcon: 'directions.svg',
      topRightElement: { type: 'badge', colorBadge: '#1f7a35', text: 'Hoy' },
      slideItems: [
        { color: '#c5281c', icon: 'g12-phone-w.svg' },
        { color: '#0a5cc2', icon: 'f17-envelope-white.svg' },
        { color: '#1f7a35', icon: 'g15-appointment-w.svg' },
      ],
    },
    taps: [
      { on: '.top', raises: 'clickedCard' },
      { on: '.link', raises: 'clickedLink' },
      { on: '.corner', raises: 'clickedTopRightElement' },
    ],
  },
  {
    title: 'A long title alone',
    properties: {
      textTitle: 'Formación sobre el nuevo seguro de comunidades para los agentes de la zona centro',
      topRightElement: { type: 'icon', icon: 'g15-appointment.svg' },
    },
  },
  {
    title: 'A small card',
    properties: {
      isBig: false,
      type: 'card',
      isLeftBarPresent: true,
      topText: '12:30',
      textTitle: 'Llamar a Luis Ortega',
      topRightElement: { type: 'icon', icon: 'g12-phone-r.svg', isVerticallyAligned: true },
    },
  },
] satisfies Sample[];
