import { environmentFor } from './environment-for';

/** The insurer's back end, as phones reach it. */
export const environment = environmentFor('https://agentes.velmora.example/');
