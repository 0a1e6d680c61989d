import type { Sample } from '../../showcase/samples.ts';

const card = {
  componentTopTitle: '¿Qué hago si tengo una fuga?',
  componentDownTitle: 'Cierre la llave de paso y llámenos',
  isLeftIconPresent: true,
  iconLeftClosed: 'a74-house-r',
  iconLeftOpened: 'a74-house-r',
  iconClosed: 'ios-arrow-down',
  iconOpened: 'ios-arrow-up',
  shadowPresence: true,
};
const content = '<p style="margin: 0">Enviamos a un fontanero en menos de tres horas.</p>';

export default [
  { title: 'Closed', properties: card, content, taps: [{ on: '.arrow', raises: 'openCard' }] },
  { title: 'Open', properties: { ...card, isOpen: true }, content },
] satisfies Sample[];
