import { ports } from '../scripts/ports.js';

/** What the development server leaves to the back end: its operations and controls, the insurer's pages, the showcase. */
export default {
  '^/(/|[a-z]+_|_control|wsgateway|webapps|showcase|library/)': {
    target: `http://127.0.0.1:${ports.backend}`,
  },
};
