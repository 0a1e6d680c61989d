import type { Sample } from '../../showcase/samples.ts';

const home = {
  id: 'home',
  title: 'Seguro de hogar',
  subtitle: 'Vence el 3 de marzo',
  subtitle2: 'Póliza 40112',
  image: 'a74-house-r',
  badgeInput: { badgeTitle: 'Por renovar', colorBadge: '#c5281c', status: true },
  linkInput: { iconLink: 'tw-i-f09-edit', textLink: 'Renovar' },
  isCarouselCard: true,
  leftIconColor: 'blue',
};
const trip = {
  id: 'trip',
  title: 'Prepare su viaje',
  subtitle: 'Lleve la asistencia en el móvil, esté donde esté.',
  image: 'c01-holiday-and-journey-1-r',
  isCarouselCard: true,
  leftIconColor: 'light-blue',
};
const savings = {
  id: 'savings',
  title: 'Ahorre para su jubilación',
  subtitle: 'Desde 50 € al mes',
  image: 'd05-savings-r',
  isCarouselCard: true,
  coloredBackground: true,
};

const style = 'background: #3c3c43';

export default [
  {
    title: 'Three cards',
    wide: true,
    properties: { slidesInput: [home, trip, savings] },
    style,
    taps: [{ on: '.title:visible', raises: 'cardEvent', detail: home }],
  },
  { title: 'A single card', wide: true, properties: { slidesInput: [savings] }, style },
] satisfies Sample[];
