import type { AgentScope, UserType } from '../../app/services/session/agent-code.records.ts';
import type { PermissionOperation } from '../../app/services/session/sign-in.records.ts';

export interface User {
  code: string;
  type: UserType;
  name: string;
  scopes: AgentScope[];
  permissions: PermissionOperation[];
}

export const SAMPLE_PASSWORD = 'Agente2026';

/** The mediators of the company, each with its place in the sales network. */
export const mediators: AgentScope[] = [
  mediator(
    '01',
    'Cataluña',
    '0110',
    'Barcelona Eixample',
    '301',
    'Marta Vidal Serra',
    '01234',
    'Lucía Ferrer Molina',
  ),
  mediator(
    '01',
    'Cataluña',
    '0110',
    'Barcelona Eixample',
    '301',
    'Marta Vidal Serra',
    '05678',
    'Ferrer y Asociados',
    true,
  ),
  mediator(
    '01',
    'Cataluña',
    '0110',
    'Barcelona Eixample',
    '302',
    'Jordi Puig Roca',
    '02245',
    'Montserrat Soler Pla',
  ),
  mediator('01', 'Cataluña', '0125', 'Girona', '303', 'Pau Casals Mir', '03310', 'Assegurances Onyar'),
  mediator(
    '02',
    'Madrid',
    '0210',
    'Madrid Chamberí',
    '304',
    'Rocío Herranz Gil',
    '04321',
    'Javier Ortega Ruiz',
  ),
  mediator(
    '02',
    'Madrid',
    '0210',
    'Madrid Chamberí',
    '304',
    'Rocío Herranz Gil',
    '04400',
    'Mediación Castellana',
    true,
  ),
  mediator(
    '02',
    'Madrid',
    '0235',
    'Alcalá de Henares',
    '305',
    'Diego Pardo León',
    '06120',
    'Beatriz Campos Vega',
  ),
  mediator(
    '03',
    'Andalucía',
    '0310',
    'Sevilla Nervión',
    '306',
    'Carmen Reyes Luna',
    '07777',
    'Oficina Sevilla Nervión',
  ),
  mediator(
    '03',
    'Andalucía',
    '0310',
    'Sevilla Nervión',
    '306',
    'Carmen Reyes Luna',
    '07810',
    'Manuel Jiménez Rubio',
  ),
  mediator(
    '03',
    'Andalucía',
    '0340',
    'Málaga Centro',
    '307',
    'Álvaro Peña Cano',
    '08055',
    'Costa Mediadores',
    true,
  ),
];

const everything: PermissionOperation[] = ['X8KAPDOW', 'CLI00018', 'X8KROBIN', 'X8FCANO'];

export const users: User[] = [
  {
    code: 'AGT0001',
    type: 'AG',
    name: 'Lucía Ferrer Molina',
    scopes: scopesOf('01234', '05678'),
    permissions: everything,
  },
  {
    code: 'AGT0002',
    type: 'AG',
    name: 'Javier Ortega Ruiz',
    scopes: scopesOf('04321'),
    permissions: everything,
  },
  { code: 'EMP0001', type: 'EI', name: 'Elena Prats Domènech', scopes: areas(), permissions: everything },
  { code: 'EMP0002', type: 'EM', name: 'Sergio Lozano Díaz', scopes: areas(), permissions: ['X8KAPDOW'] },
  {
    code: 'OFI0001',
    type: 'CO',
    name: 'Oficina Sevilla Nervión',
    scopes: scopesOf('07777'),
    permissions: everything,
  },
  { code: 'NOP0001', type: 'AG', name: 'Raquel Nieto Sanz', scopes: scopesOf('02245'), permissions: [] },
];

function mediator(
  codigoTerritorial: string,
  nombreTerritorial: string,
  codigoSucursal: string,
  nombreSucursal: string,
  codigoComercial: string,
  nombreComercial: string,
  codigoMediador: string,
  nombreMediador: string,
  esAPC = false,
): AgentScope {
  return {
    codigoCompanyia: 'Q',
    codigoDivision: '1',
    codigoTerritorial,
    nombreTerritorial,
    codigoSucursal,
    nombreSucursal,
    codigoCentro: `${codigoSucursal}C`,
    codigoComercial,
    nombreComercial,
    codigoMediador,
    nombreMediador,
    esAPC,
  };
}

function scopesOf(...codes: string[]): AgentScope[] {
  return mediators.filter(({ codigoMediador }) => codigoMediador !== null && codes.includes(codigoMediador));
}

/** The scopes of staff: every commercial's area once, without its mediators. */
function areas(): AgentScope[] {
  const byCommercial = new Map(mediators.map((scope) => [scope.codigoComercial, scope]));
  return [...byCommercial.values()].map((scope) => ({
    ...scope,
    codigoMediador: null,
    nombreMediador: null,
    esAPC: false,
  }));
}
