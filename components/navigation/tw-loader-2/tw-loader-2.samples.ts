import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a message',
    properties: { isActive: true, gifIcon: 'loading', text: 'Buscando las pólizas del cliente' },
  },
  {
    title: 'Shown by its method',
    properties: { gifIcon: 'loading', backgroundOpacity: false },
    call: 'create',
  },
] satisfies Sample[];
