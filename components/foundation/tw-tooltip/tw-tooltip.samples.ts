import type { Sample } from '../../showcase/samples.ts';

const properties = {
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
  tooltipText: 'El código de cinco cifras que figura en su contrato de agencia.',
};

/** At the end of its line, as beside a label, with room for the text below. */
const style = 'display: block; width: 24px; height: 110px; margin-inline-start: auto';

export default [
  {
    title: 'Opens and closes',
    properties,
    style,
    taps: [
      { on: '.tooltip-icon', raises: 'checkEvent', detail: true },
      { on: '.tooltip-icon', raises: 'checkEvent', detail: false },
    ],
  },
  { title: 'Open from the start', properties: { ...properties, tooltip: true }, style },
  {
    title: 'Only reports the tap',
    properties: { ...properties, onlyEmitClickEvent: true },
    taps: [{ on: '.tooltip-icon', raises: 'tooltipClicked', detail: true }],
  },
] satisfies Sample[];
