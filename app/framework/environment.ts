import { environmentFor } from './environment-for';

/** In the browser the back end answers on the page's own origin. */
export const environment = environmentFor(`${location.origin}/`);
