import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Two of four stages reached',
    properties: {
      componentText: 'Activación de las coberturas',
      progressiveActivation: [
        { status: 0, label: 'Accidentes', date: '01/03/2026' },
        { status: 0, label: 'Consultas y urgencias', date: '01/04/2026' },
        { status: 1, label: 'Intervenciones quirúrgicas y hospitalización', date: 'A partir del 01/09/2026' },
        { status: 1, label: 'Parto', date: 'A partir del 01/11/2026' },
      ],
      padding: true,
    },
  },
] satisfies Sample[];
