import type { Sample } from '../../showcase/samples.ts';

const style = 'display: block; position: relative; height: 240px; background: var(--grey-22)';

export default [
  {
    title: 'Two texts and an arrow',
    properties: { text: 'Estoy aquí', secondText: 'Confirmar el lugar', iconMarker: true },
    style,
    taps: [{ on: '.bubble', raises: 'markerClicked', detail: 'the tap' }],
  },
  { title: 'In another colour', properties: { text: 'Taller más cercano', color: '#0a5cc2' }, style },
  {
    title: 'Several lines and a link',
    properties: {
      text: 'Grúa en camino',
      tooltipMarker: true,
      textArray: ['Llega en 25 minutos', 'Matrícula 4821 KDP'],
      textLink: 'Llamar al conductor',
      iconLink: 'md-call',
    },
    style: style.replace('240px', '420px'),
    taps: [
      { on: 'tw-link-with-icon .text', raises: 'linkChecked', detail: 'the tap' },
      { on: 'tw-link-with-icon .icon', raises: 'linkChecked', detail: 'the tap' },
      { on: '.second-left-text', raises: 'markerClicked', detail: 'the tap' },
    ],
  },
] satisfies Sample[];
