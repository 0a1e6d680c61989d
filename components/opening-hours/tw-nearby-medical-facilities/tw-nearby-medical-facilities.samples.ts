import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With an icon',
    properties: {
      icon: 'b02-health-insurance-r',
      iconLeftActive: true,
      componentTitle: 'Clínica del Parque',
      subtitle: 'Incluida en Salud Familiar',
      details1: 'Avenida de la Constitución 14, 28012 Madrid',
      details3: 'Urgencias las 24 horas',
      padding: true,
    },
    taps: [
      { on: '.icon', raises: 'selectedIcon' },
      { on: '.name', raises: 'selectedIcon' },
    ],
  },
  {
    title: 'Only texts',
    properties: { componentText: 'Centro médico Las Acacias', subtitle: 'Incluido en Salud Familiar' },
  },
] satisfies Sample[];
