import type { Sample } from '../../showcase/samples.ts';

/** The look fixes both the bright backgrounds and the white text on them. */
const knownFaults = { 'color-contrast': 'White on the bright colours of the look' };

export default [
  { title: 'Red', properties: { badgeText: 'Vencida', backgroundColor: 'red' }, knownFaults },
  { title: 'Green', properties: { badgeText: 'Cobrado', backgroundColor: 'green' }, knownFaults },
  { title: 'Orange', properties: { badgeText: 'Pendiente', backgroundColor: 'orange' }, knownFaults },
  { title: 'White', properties: { badgeText: 'Hogar', backgroundColor: 'white' } },
  {
    title: 'Any colour, wide',
    properties: { badgeText: 'Auto', backgroundColor: '#3c3c43', widthVersion: 'normal' },
  },
  {
    title: 'Long text',
    properties: {
      badgeText: 'Multirriesgo de comunidades de propietarios con garantía ampliada',
      backgroundColor: '#3c3c43',
    },
  },
  {
    title: 'Long text, cut',
    properties: {
      badgeText: 'Multirriesgo de comunidades de propietarios con garantía ampliada de daños por agua',
      backgroundColor: 'transparent',
      isEllipsisActive: true,
    },
  },
] satisfies Sample[];
