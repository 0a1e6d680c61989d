import type { Sample } from '../../showcase/samples.ts';

const tabs = (...labels: string[]) =>
  labels.map((label, index) => ({
    id: index + 101,
    label,
    icon: 'assets/img/icons/f14-my-coverage-r.svg',
    active: index === 0,
    notification: index === 1,
  }));

export default [
  {
    title: 'Three in equal columns',
    properties: { tabs: tabs('Pólizas', 'Recibos', 'Siniestros') },
    taps: [{ on: '.tab:nth-child(2)', raises: 'onClick', detail: tabs('Pólizas', 'Recibos')[1] }],
  },
  {
    title: 'More, to swipe through',
    properties: {
      isleftIconPresent: true,
      tabs: tabs('Resumen', 'Coberturas contratadas', 'Recibos', 'Siniestros', 'Documentos'),
    },
  },
  {
    title: 'On the page’s own ground',
    properties: { transparentBg: true, tabs: tabs('Agente', 'Oficina') },
    style: 'display: block; background: #f2f2f7',
  },
] satisfies Sample[];
