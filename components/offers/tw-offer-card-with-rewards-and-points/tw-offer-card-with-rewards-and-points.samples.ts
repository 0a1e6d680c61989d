import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';

export default [
  {
    title: 'With points',
    wide: true,
    properties: {
      leftImage: `${icons}/f44-loyalty.svg`,
      isBadgeActive: true,
      badgeText: 'Nueva',
      colorBadge: '#3c3c43',
      topText: 'PROGRAMA DE FIDELIDAD',
      componentText: 'Recomiende el seguro a un amigo',
      rewardText: '30 €',
      description: 'Para usted y para su amigo',
      expirationDate: 'Hasta el 31/12/2027',
      pointLabel: '+250',
      pointImage: `${icons}/full-star.svg`,
      isLinkPresent: true,
      linkText: 'Recomendar',
      linkIcon: 'ios-arrow-forward',
      isBoxShadowOnHoverPresent: true,
    },
    taps: [
      { on: '.title', raises: 'cardEvent' },
      { on: '.badge', raises: 'linkEvent' },
      { on: 'tw-link-with-icon .text', raises: 'linkEvent' },
    ],
  },
] satisfies Sample[];
