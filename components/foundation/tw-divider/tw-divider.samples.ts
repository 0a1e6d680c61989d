import type { Sample } from '../../showcase/samples.ts';

export default [
  { title: 'Rule across the whole width', properties: { hrShow: true, background: true, fullWidth: true } },
  { title: 'Rule alone', properties: { hrShow: true } },
  {
    title: 'Header with an icon',
    properties: {
      logoText: true,
      padding: true,
      hrShow: true,
      text: 'Pólizas en vigor',
      icon: './assets/img/icons/f11-search-r.svg',
    },
    taps: [{ on: '.icon', raises: 'checked' }],
  },
  { title: 'Blank of 32 pixels', properties: { logoText: true, bigSize: true } },
] satisfies Sample[];
