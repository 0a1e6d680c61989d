import type { Sample } from '../../showcase/samples.ts';

const properties = {
  cardTitle: 'Su vivienda',
  cardSubtitle: '¿Dónde está?',
  cardText: 'Calle Mayor, 12, Alcalá de Henares',
  icon: 'f09-edit-r',
  padding: true,
};
const taps = [{ on: 'button', raises: 'checkEvent' }];

export default [
  { title: 'A question', properties, taps },
  {
    title: 'Two questions, and a long title',
    properties: {
      ...properties,
      cardTitle: 'La vivienda que quiere asegurar junto con los garajes y los trasteros de la finca',
      cardSubtitle2: '¿Quién vive en ella?',
      cardText2: 'Ana Pérez y su familia, de lunes a viernes, y los fines de semana también sus padres',
    },
    taps,
  },
] satisfies Sample[];
