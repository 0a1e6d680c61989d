import type { Sample } from '../../showcase/samples.ts';

const red = {
  title: 'Seguro de hogar',
  subtitle: 'Calle Mayor, 12',
  titleColor: '#fff',
  subtitleColor: '#fff',
  arrowColor: '#fff',
  backgroundColor: '#a3211a',
  backgroundImage: '',
  isBackgroundImageAbsolutePath: false,
};
const pale = {
  ...red,
  title: 'Seguro de auto',
  subtitle: '1234 BCD',
  titleColor: '#1c1c1e',
  subtitleColor: '#1c1c1e',
  arrowColor: '#a3211a',
  backgroundColor: '#f2f2f7',
};
const pictured = { ...pale, title: 'Seguro de salud', subtitle: 'Familia', backgroundImage: 'default' };

export default [
  {
    title: 'Three, from the second on',
    properties: { switchTitleItems: [red, pale, pictured], startingSlide: 1 },
  },
  { title: 'A single one', properties: { switchTitleItems: [red] } },
] satisfies Sample[];
