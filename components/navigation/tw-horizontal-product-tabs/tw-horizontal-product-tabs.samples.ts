import type { Sample } from '../../showcase/samples.ts';

const tab = (iconName: string, labelName?: string, counter = 0) => ({
  iconName,
  labelName,
  divider: true,
  notificationCounter: { on: counter > 0, counter },
  notificationIcon: { on: false, icon: '' },
});

const style = 'background: #3c3c43';

export default [
  {
    title: 'With labels, one of them too long',
    properties: {
      iconsTab: [
        tab('f03-report-damage-w.svg', 'Siniestros', 12),
        tab('b02-health-insurance-w.svg', 'Salud familiar'),
        tab('b04-life-insurance-w.svg', 'Vida'),
        {
          ...tab('f14-my-coverage-w.svg', 'Hogar'),
          notificationIcon: { on: true, icon: 'assets/img/icons/green-tick.svg' },
        },
      ],
    },
    style,
    taps: [{ on: '.tab:nth-child(2)', raises: 'indexIconActive', detail: 1 }],
  },
  {
    title: 'Pictures only',
    properties: { iconsTab: [tab('f24-find-agent-w.svg'), tab('g12-phone-w.svg'), tab('f11-search-w.svg')] },
    style,
  },
] satisfies Sample[];
