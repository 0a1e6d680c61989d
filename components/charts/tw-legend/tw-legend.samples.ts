import type { Sample } from '../../showcase/samples.ts';

const legendItems = [
  { color: '#e9573d', value: '45 %', textTitle: 'Auto', textSubtitle: '12 pólizas en vigor' },
  { color: '#72cdb9', value: '30 %', textTitle: 'Hogar y comunidades de propietarios' },
  { color: '#7b98b1', value: '5 %', textTitle: 'Vida', textSubtitle: '3 pólizas en vigor' },
];

export default [
  { title: 'One column', properties: { legendItems } },
  { title: 'Two columns', properties: { legendItems, columnNumber: 2 } },
] satisfies Sample[];
