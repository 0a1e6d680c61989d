import type { Sample } from '../../showcase/samples.ts';

const content = `<div style="padding: 16px">${Array.from({ length: 12 }, (_, index) => `<p>Póliza ${index + 1}</p>`).join('')}</div>`;

export default [
  {
    title: 'With the contact button, over a page that scrolls',
    properties: {
      componentTitle: 'Mis pólizas',
      description: 'Todo lo que tiene asegurado',
      fabButton: true,
      presence: true,
      colorDot: 'var(--green-10)',
    },
    content,
    style: 'display: block; height: 300px',
    taps: [
      { on: '.menu-row', raises: 'buttonMenu' },
      { on: 'tw-fab-button .round', raises: 'click' },
      { on: 'tw-fab-button .menu input', raises: 'redirect' },
    ],
  },
] satisfies Sample[];
