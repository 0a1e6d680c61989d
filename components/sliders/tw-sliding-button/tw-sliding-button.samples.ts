import type { Sample } from '../../showcase/samples.ts';

const line = (slot: string, color: string) =>
  `<div slot="${slot}" style="height: 48px; border-radius: 24px; background: ${color}"></div>`;

export default [
  {
    title: 'Draw the thumb along the line',
    content: `${line('backline', '#e5e5ea')}${line('frontline', '#c5281c')}<div slot="slider"
      style="width: 48px; height: 48px; border-radius: 24px; background: #1c1c1e"></div>`,
  },
] satisfies Sample[];
