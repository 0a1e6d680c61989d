import type { Sample } from '../../showcase/samples.ts';

const user = {
  type: 'chat',
  chatDate: '05/03/2026 09:07',
  numberOfMessagesNotSeen: 2,
  body: 'Buenos días, ¿le va bien el jueves a las diez?',
  avatar: './assets/img/icons/default.jpg',
  username: 'ana77',
  name: 'Ana',
  surname: 'Pérez Gil',
  nps: 9,
  level: 'Oro',
  addressStreet: 'Calle Mayor',
  addressNumber: 12,
  addressZipCode: '28801',
  addressCity: 'Alcalá de Henares',
};
const taps = [{ on: '.date', raises: 'eventOpenChat', detail: user }];

export default [
  { title: 'A customer', properties: { user, lastMessage: true }, taps },
  { title: 'With level and address', properties: { user, level: true, street: true } },
  {
    title: 'A prospect',
    properties: {
      user: { ...user, type: 'prospect_chat', numberOfMessagesNotSeen: 0 },
      lastMessage: true,
    },
  },
  {
    title: 'What a customer sees',
    properties: {
      appAgent: false,
      lastMessage: true,
      user: { ...user, type: 'sp_chat', icon: 'g02-message-r', salespointDescription: 'Oficina de Alcalá' },
    },
  },
  {
    title: 'News of a claim',
    properties: {
      appAgent: false,
      user: { ...user, type: 'claim_update', icon: 'f02-open-claims-r', body: 'El perito ha terminado' },
    },
  },
] satisfies Sample[];
