import type { Sample } from '../../showcase/samples.ts';

const arrayText = [
  { text: 'He leído y acepto las' },
  { text: 'condiciones generales', clickableActive: true },
  { text: 'y el tratamiento de mis datos.' },
];
const tooltip = {
  tooltip: true,
  tooltipText: 'Sin su aceptación no se puede emitir la póliza.',
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
};

export default [
  {
    title: 'Terms to accept',
    properties: { arrayText, black: true, ...tooltip },
    taps: [
      { on: 'input', raises: 'booleanCheck', detail: true },
      { on: '.text span span', raises: 'onChange', detail: false },
      { on: 'a', raises: 'hyperlinkClicked' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Not accepted yet, the box at the end',
    properties: {
      arrayText,
      left: false,
      padding: true,
      error: 'required',
      textError: 'Acepte las condiciones para seguir.',
    },
  },
  {
    title: 'On a coloured background',
    properties: { arrayText, isBackground: true, padding: true, checked: true },
    style: 'background: #c5281c',
  },
  {
    title: 'On a coloured background, with a white box',
    properties: {
      arrayText,
      isBackground: true,
      isCheckboxWhite: true,
      padding: true,
      checked: true,
    },
    style: 'background: #c5281c',
  },
  {
    title: 'Only the box disabled',
    properties: { arrayText, disableCheckbox: true, checked: true },
    taps: [{ on: 'a', raises: 'hyperlinkClicked' }],
  },
  {
    title: 'Disabled',
    properties: { arrayText, disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
