import type { Sample } from '../../showcase/samples.ts';
import tables from '../tw-day-table/tw-day-table.samples.ts';

const spanish = { openingTime: 'Horario', openBadge: 'Abierto', closedBadge: 'Cerrado', badgeActive: true };
const knownFaults = { 'color-contrast': 'White on the bright colours of the look' };

export default [
  {
    title: 'A week',
    properties: { ...spanish, ...tables[0].properties },
    taps: [{ on: 'tw-badge', raises: 'checkEvent' }],
    knownFaults,
  },
  {
    title: 'In small text, with space around it',
    properties: { ...spanish, ...tables[0].properties, isTextSmall: true, padding: true },
    knownFaults,
  },
] satisfies Sample[];
