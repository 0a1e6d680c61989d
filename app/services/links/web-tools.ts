import { environment } from '../../framework/environment';

/** The insurer's tools on the web, by their path; one that ends with "=" or "/" goes on with the agent code. */
const paths = {
  'projects-management': 'uwr_commonWeb/?om=dab9647.16632605c3e.-7fe8',
  'financial-planner': 'lif_advisorDesignWeb/?om=7d0e3a38.16632605291.-7ff1',
  claims: 'cla_commercialWeb/mvc/myClaims?mediatorCode=',
  tarjeta_visita: 'webapps/agentCard/#/home/',
  portal: 'arq_corvanetPortalFormWeb/MediadorExPortal.po?initWithOpenMenu=true&mediatorCode=',
} as const;

export type WebTool = keyof typeof paths;

export function isWebTool(name: string): name is WebTool {
  return name in paths;
}

/** The address for `openWithToken` of `SsoService`. */
export function webToolAddress(tool: WebTool, agentCode: string): string {
  const path = paths[tool];
  return `${environment.host}${path}${/[=/]$/.test(path) ? agentCode : ''}`;
}
