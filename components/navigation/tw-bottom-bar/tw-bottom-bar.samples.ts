import type { Sample } from '../../showcase/samples.ts';
import { agentMenu } from '../tw-agent-menu-modal/tw-agent-menu-modal.samples.ts';
import { moreMenu } from '../tw-more-menu-modal/tw-more-menu-modal.samples.ts';

const barButtons = [
  { label: 'Inicio', image: 'md-home', imageType: 'iconName' },
  { label: 'Agenda', image: 'md-calendar', imageType: 'iconName', selectedImage: 'calendar-diary-r.png' },
  { buttonType: 'agent', image: 'CN', imageType: 'initials' },
  { label: 'Clientes', image: 'md-people', imageType: 'iconName' },
  { buttonType: 'more', label: 'Más', image: 'md-menu', imageType: 'iconName' },
];

/** At the foot of its frame, as of a page. */
const style = 'display: block; margin: 0 -16px -16px; padding-top: 600px';

export default [
  {
    title: 'Two menus',
    properties: { barButtons, agentMenu, moreMenu, modalTargetElement: '@frame' },
    style,
    taps: [
      {
        on: '.button:nth-child(2)',
        raises: 'barButtonSelected',
        detail: { index: 1, barButton: barButtons[1] },
      },
      { on: '.button.agent', raises: 'agentModalStatusChange', detail: { open: true } },
      { on: '.button:last-child', raises: 'agentModalStatusChange', detail: { open: false } },
      { on: '.button:last-child', raises: 'moreModalStatusChange', detail: { open: false } },
    ],
  },
  {
    title: 'Red, with menus of full height',
    properties: {
      barButtons: barButtons.map((button) => ({
        ...button,
        selectedImage: undefined,
        ...(button.buttonType === 'agent' && { image: 'agent-example', imageType: 'imageName' }),
      })),
      agentMenu: { ...agentMenu, openWithFullHeight: true },
      moreMenu: { ...moreMenu, openFirstLevelWithFullHeight: true },
      colorTheme: 'red',
      modalTargetElement: '@frame',
    },
    style,
  },
] satisfies Sample[];
