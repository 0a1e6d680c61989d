import type { Sample } from '../../showcase/samples.ts';

const properties = {
  componentText: 'Daños por agua',
  description: 'Cubre la reparación de la tubería y lo que se haya mojado, también en la casa del vecino.',
  iconRightActive: true,
  icon: 'ios-information-circle-outline',
  ionicIcon: true,
  padding: true,
};
const taps = [{ on: 'button', raises: 'selectedIcon' }];

export default [
  { title: 'With a glyph', properties, taps },
  {
    title: 'Without a heading, with a picture',
    properties: { ...properties, componentText: '', icon: 'f09-edit-r', ionicIcon: false },
    taps,
  },
] satisfies Sample[];
