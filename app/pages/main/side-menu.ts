/** One entry of the side menu. */
export interface MenuOption {
  /** A route, or the name of a web tool or of another app; only the way out has none. */
  url?: string;
  /** Translation key. */
  label: string;
  dividerBelow?: boolean;
  logout?: boolean;
  badge?: string;
}

const businessCard: MenuOption = { url: 'tarjeta_visita', label: 'MAIN.MENU_OPTIONS.TARJETA_VISITA' };

export function homeMenuOptions(hasBusinessCard: boolean): MenuOption[] {
  return [
    { url: '/main/home', label: 'MAIN.MENU_OPTIONS.HOME', dividerBelow: true },
    { url: '/main/home/see-all/true', label: 'MAIN.MENU_OPTIONS.OPERATIONS_RELEASED' },
    { url: 'financial-planner', label: 'MAIN.MENU_OPTIONS.FINANCIAL_PLANNER' },
    { url: 'projects-management', label: 'MAIN.MENU_OPTIONS.PROJECTS_MANAGEMENT' },
    { url: '/main/settings', label: 'MAIN.MENU_OPTIONS.SETTINGS' },
    { url: 'claims', label: 'MAIN.MENU_OPTIONS.CLAIMS' },
    { url: 'ovex', label: 'MAIN.MENU_OPTIONS.OVEX' },
    ...(hasBusinessCard ? [businessCard] : []),
    { url: 'quillorapp', label: 'MAIN.MENU_OPTIONS.QUILLORAPP' },
    { label: 'MAIN.MENU_OPTIONS.LOGOUT', logout: true },
  ];
}
