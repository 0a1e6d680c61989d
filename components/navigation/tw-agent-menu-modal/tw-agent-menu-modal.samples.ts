import type { Sample } from '../../showcase/samples.ts';

export const agentMenu = {
  agentInfo: { name: 'Carmen', surname: 'Navarro', description: 'Oficina de Alcalá de Henares' },
  agentMenuItems: [
    { title: 'Mi ficha', image: 'f24-find-agent-r' },
    { title: 'Mis avisos', image: 'md-notifications-outline', imageType: 'iconName' },
    { title: 'Mi firma', image: './assets/img/icons/f09-edit-r.svg', imageType: 'fullPath' },
  ],
};

const shared = { call: 'create', style: 'display: block; height: 420px' };

export default [
  {
    ...shared,
    title: 'As high as its content',
    properties: { agentMenu, targetElement: '@frame' },
    taps: [{ on: '.item', raises: 'agentMenuItemClick' }],
  },
  {
    ...shared,
    title: 'Of full height, with a picture',
    properties: {
      agentMenu: {
        ...agentMenu,
        agentInfo: {
          image: './assets/img/icons/agent-example.svg',
          name: 'María de los Desamparados',
          surname: 'Fernández de la Vega y Gutiérrez',
          description: 'Responsable de la oficina de Alcalá de Henares desde 2019',
        },
        openWithFullHeight: true,
      },
      targetElement: '@frame',
    },
  },
] satisfies Sample[];
