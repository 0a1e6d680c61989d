import type { Sample } from '../../showcase/samples.ts';

const button = (text: string, color: string) =>
  `<button slot="buttons" style="width: 88px; height: 100%; border: 0; background: ${color}; color: #fff; font: inherit">${text}</button>`;

const content = (text: string) =>
  `<div slot="slider" style="padding: 16px">${text}</div>${button('Llamar', '#1f7a35')}${button('Borrar', '#c5281c')}`;

export default [
  { title: 'Buttons under a row: swipe it to the left', content: content('Ana Pérez Gil') },
  {
    title: 'Larger than a small screen: enough of the row stays to close it by',
    content: `${content('Renovación del seguro de hogar')}${button('Archivar', '#6e6f71')}${button('Mover', '#0a5cc2')}`,
  },
  {
    title: 'Follows no finger',
    properties: { noSliding: true },
    content: content('Visita confirmada'),
  },
] satisfies Sample[];
