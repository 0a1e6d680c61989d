import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A fund',
    properties: {
      padding: true,
      color: '#72cdb9',
      componentTitle: 'Fondo Renta Fija Corto Plazo',
      firstSubtitle: 'Perfil conservador',
      secondSubtitle: 'Rentabilidad',
      percentage: '+3,2 %',
      percentageColor: 'var(--green-10)',
      valueFund: '12.450,00 €',
      valueFundString: 'Valor actual',
    },
  },
  { title: 'Few texts', properties: { color: '#7b98b1', componentTitle: 'Liquidez', valueFund: '800,00 €' } },
] satisfies Sample[];
