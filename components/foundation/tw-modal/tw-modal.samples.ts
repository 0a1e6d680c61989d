import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Shown where it stands, since no tag holds it',
    content: '<p style="padding: 16px">Lo que flota sobre la página</p>',
    call: 'create',
    style: 'display: block; height: 80px',
  },
] satisfies Sample[];
