import type { Sample } from '../../showcase/samples.ts';

const valueProgress = [
  { label: 'Renta fija', value: 500, color: '#4a7fa5' },
  { label: 'Renta variable', value: 350, color: '#e8973a' },
  { label: 'Liquidez', value: 150, color: '#7fb8a4' },
];

export default [
  {
    title: 'Milestones with dates',
    properties: {
      milestoneObject: [
        {
          milestone: [
            { label: 'Contratación del plan', date: '2021-01-15' },
            { label: 'Primera revisión', date: '2021/03/15' },
            { label: 'Cambio de perfil', date: '2025-06-01', info: 'pendiente de firma' },
            { label: 'Jubilación', date: '2031-01-15' },
          ],
          valueProgress,
        },
      ],
      padding: true,
    },
  },
  {
    title: 'Milestones with values',
    properties: {
      milestoneObject: [
        {
          milestone: [
            { label: 'Aportación inicial', value: 0 },
            { label: 'Primer año', value: 50 },
            { label: 'Segundo año', value: 50 },
          ],
          valueProgress: valueProgress.slice(0, 2),
        },
      ],
    },
  },
] satisfies Sample[];
