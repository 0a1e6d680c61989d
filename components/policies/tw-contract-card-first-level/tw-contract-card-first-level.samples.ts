import type { Sample } from '../../showcase/samples.ts';

const policy = {
  padding: true,
  icon: 'a74-house-r',
  numberPolicy: 'HOG-0012345678',
  componentText: 'Hogar, calle Mayor 12',
  iconRight: 'ios-arrow-forward',
  badgeActive: true,
  badgetitle: 'En vigor',
  colorbadge: '#3c3c43',
  text: 'Pago anual, ',
  details: '248,50 €',
  text1: 'Desde el ',
  date1: '01/01/2027',
  text2: 'Hasta el',
  date2: '31/12/2027',
};

export default [
  {
    title: 'With a quick action',
    properties: { ...policy, quickAction: true, quickActionTitle: 'Renovar', notificationText: 'Renovada' },
    taps: [
      { on: '.title', raises: 'cardEvent' },
      { on: '.icon', raises: 'selectedIcon' },
      { on: '.badge', raises: 'selectedBadge' },
      { on: '.arrow', raises: 'selectedArrow' },
      { on: '.foot button', raises: 'selectedQuickAction' },
    ],
  },
  {
    title: 'Large, with two actions',
    wide: true,
    properties: {
      ...policy,
      isLarge: true,
      notificationText: 'Tiene un recibo sin pagar',
      isNotificationPositive: false,
      ctaConfiguration: {
        buttons: [
          {
            linkWithIcon: { active: true, text: 'Ver la póliza', icon: 'ios-arrow-forward' },
            primaryButton: { active: false, text: '' },
          },
          { primaryButton: { active: true, text: 'Pagar' } },
        ],
      },
    },
    taps: [{ on: '.rows button', raises: 'selectedPrimary' }],
  },
  {
    title: 'Not in force yet, with a tooltip and a link',
    properties: {
      ...policy,
      isGhost: true,
      isTooltipPresent: true,
      tooltipText: 'Empieza el 1 de enero',
      iconOne: 'g54-info-outline-r',
      iconTwo: 'g54-info-outline-r',
      quickAction: true,
      quickActionTitle: 'Adelantar el inicio',
      isActionLinkWithIcon: true,
      quickActionIcon: 'ios-arrow-forward',
    },
    taps: [{ on: '.tooltip-icon', raises: 'onTap' }],
  },
] satisfies Sample[];
