import type { Sample } from '../../showcase/samples.ts';

const point = (latitude: number, longitude: number, status: string) => ({ latitude, longitude, status });

const tripMapItems = [
  point(40.4069, -3.6892, 'd'),
  point(40.4095, -3.6925, 'A'),
  point(40.4138, -3.6933, ''),
  point(40.4154, -3.6941, 'M'),
  point(40.4191, -3.6931, 'F'),
  point(40.4232, -3.6905, 'A'),
  point(40.4253, -3.6871, 'a'),
];

export default [
  { title: 'A trip across the town', properties: { tripMapItems }, style: 'height: 240px' },
  { title: 'Before the trip has come', properties: { tripMapItems: [] }, style: 'height: 240px' },
] satisfies Sample[];
