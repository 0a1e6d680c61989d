import type { UserType } from '../../services/session/agent-code.records';

/** Opens a report outside the app, not a tab. */
export const PERFORMANCE = 'main/home/performance';

const items = [
  { icon: 'tab-menu02-home', text: 'MAIN.HOME.BOTTOM_MENU.HOME', destination: 'main/home/tasks' },
  {
    icon: 'tab-menu01-appointment',
    text: 'MAIN.HOME.BOTTOM_MENU.SCHEDULE',
    destination: 'main/home/schedule',
  },
  {
    icon: 'tab-menu03-portfolio',
    text: 'MAIN.HOME.BOTTOM_MENU.PORTFOLIO',
    destination: 'main/home/portfolio',
  },
  { icon: 'tab-menu03-performance', text: 'MAIN.HOME.BOTTOM_MENU.PERFORMANCE', destination: PERFORMANCE },
];

/** The tabs, the open one highlighted; offices have no objectives. The texts are translation keys. */
export function bottomNavigationItems(userType: UserType | null, openUrl: string) {
  return items
    .filter(({ destination }) => destination !== PERFORMANCE || userType !== 'CO')
    .map((item) => ({ ...item, highlighted: openUrl.startsWith(`/${item.destination}`) }));
}
