import type { Sample } from '../../showcase/samples.ts';

const taps = [{ on: 'canvas', raises: 'dataClick' }];

export default [
  {
    title: 'The baskets of an investment',
    properties: {
      labelsX: ['2024', '2029', '2034', '2039'],
      fixedRent: [10_000, 11_200, 12_500, 14_000],
      balancedBasket: [10_000, 12_900, 16_300, 21_000],
      aggressiveBasket: [10_000, 14_800, 21_700, 32_000],
      textLegend1: 'Renta fija',
      textLegend2: 'Cesta equilibrada',
      textLegend3: 'Cesta agresiva',
      selectedPalette: 'red',
      unit: '€',
      showCompactNumber: true,
    },
    taps,
  },
  {
    title: 'Six areas',
    properties: {
      labelsX: ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun'],
      dataArray: ['Auto', 'Hogar', 'Vida', 'Salud', 'Decesos', 'Comercio'].map((textLegend, index) => ({
        textLegend,
        items: [4, 6, 5, 8, 9, 11].map((value) => value * (index + 1)),
      })),
      padding: true,
    },
  },
] satisfies Sample[];
