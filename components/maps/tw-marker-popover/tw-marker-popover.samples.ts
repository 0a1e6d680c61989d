import type { Sample } from '../../showcase/samples.ts';

const style = 'display: block; position: relative; height: 240px; background: var(--grey-22)';

export default [
  {
    title: 'With the icon of its own',
    properties: { topText: 'Estoy aquí', bottomText: 'Calle de la Montera, 24' },
    style,
    taps: [{ on: '.icon', raises: 'iconClick', detail: 'the tap' }],
  },
  {
    title: 'With a glyph',
    properties: { topText: 'Estoy aquí', iconName: 'md-navigate', isIonicIcon: true },
    style,
  },
  {
    title: 'Without an icon, cut',
    properties: {
      topText: 'Taller colaborador de la zona norte',
      bottomText: 'Avenida de la Constitución, 112, bajo',
      hideIcon: true,
    },
    style,
  },
  {
    title: 'Several lines and a link',
    properties: {
      topText: 'Taller Hermanos Vidal',
      isTooltipMarker: true,
      arrayBottomText: ['Chapa y pintura', 'Abierto hasta las 20:00'],
      textLink: 'Pedir cita',
    },
    style,
    taps: [{ on: '.link', raises: 'iconClick', detail: 'the tap' }],
  },
] satisfies Sample[];
