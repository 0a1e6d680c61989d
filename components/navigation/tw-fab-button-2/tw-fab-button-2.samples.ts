import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';

const agent = {
  agentIcon: 'agent-example.svg',
  iconSettings: { fullIcon: true, color: '#fff' },
  text: 'Su agente',
  text1: 'Carmen Navarro Ibáñez',
  text2: 'Disponible hasta las 19:00',
  menuItemsArray: [
    { image: `${icons}/g12-phone-r.svg`, text: 'Llamar' },
    { image: `${icons}/g02-message-r.svg`, text: 'Escribir un mensaje', notificationNumber: 2 },
    { image: `${icons}/agent-example.svg`, imageRound: true, text: 'Ver su ficha' },
  ],
};

export default [
  {
    title: 'With unread messages',
    properties: { ...agent, notificationNumber: 2, showNotification: true },
    style: 'display: block; height: 400px; --tw-smart-menu-bottom-distance: 16px',
    taps: [
      { on: '.circle button', raises: 'fabButtonOnClick' },
      { on: '.entry', raises: 'listItemOnClick' },
    ],
  },
  {
    title: 'Opening downwards',
    properties: { ...agent, iconSettings: { fullIcon: false, color: '#f2f2f7' }, buttonBottom: true },
    style: 'display: block; height: 400px; --tw-smart-menu-bottom-distance: 320px',
    taps: [{ on: '.circle button', raises: 'fabButtonOnClick' }],
  },
] satisfies Sample[];
