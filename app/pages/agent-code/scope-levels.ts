import type { AgentScope, ScopeFilterRequest } from '../../services/session/agent-code.records';
import type { ScopeOption } from '../../shared/select-search/select-search.component';

/** The sales network from the top down. */
export const scopeLevels = [
  {
    key: 'territory',
    code: 'codigoTerritorial',
    name: 'nombreTerritorial',
    label: 'AGENT_CODE.STEPPERS.SCOPES.LABELS.TERRITORY',
  },
  {
    key: 'branchOffice',
    code: 'codigoSucursal',
    name: 'nombreSucursal',
    label: 'AGENT_CODE.STEPPERS.SCOPES.LABELS.BRANCH_OFFICE',
  },
  {
    key: 'commercial',
    code: 'codigoComercial',
    name: 'nombreComercial',
    label: 'AGENT_CODE.STEPPERS.SCOPES.LABELS.COMMERCIAL',
  },
] as const;

type ScopeLevel = (typeof scopeLevels)[number];
export type LevelKey = ScopeLevel['key'];

/**
 * What is chosen at each level: `NOTHING_CHOSEN`, the code alone of a row that the user picked, code and name of a row that
 * followed from another choice, or an empty text after the user picked "Selección".
 */
export type ChosenLevels = Record<LevelKey, string>;
export type LevelOptions = Record<LevelKey, readonly ScopeOption[]>;

const noRow: ScopeOption = { name: 'Selección', id: '' };
export const NOTHING_CHOSEN = textOf(noRow);

function textOf({ id, name }: ScopeOption): string {
  return `${id}-${name}`;
}

/** Empty when nothing is chosen. */
export function codeOf(text: string): string {
  return text.split('-', 1)[0];
}

/** Fits all levels to the row picked at one of them; at the start none was picked. */
export function fitLevels(
  scopes: readonly AgentScope[],
  before: { chosen: ChosenLevels; options: LevelOptions },
  picked?: LevelKey,
  code = '',
): { chosen: ChosenLevels; options: LevelOptions } {
  const chosen = { ...before.chosen };
  const options = { ...before.options };
  const pickedIndex = scopeLevels.findIndex(({ key }) => key === picked);
  const within = scopesWithin(scopes, chosen, scopeLevels.slice(0, pickedIndex + 1));

  scopeLevels.forEach((level, index) => {
    const { key } = level;
    if (index === pickedIndex) return;
    const isBelow = index > pickedIndex;
    if (isBelow) options[key] = optionsAt(level, within);
    else if (code && within[0]) chosen[key] = textOf(rowAt(level, within[0]));
    // "Selección" undoes nothing above it.
    else if (codeOf(chosen[key])) return;

    const [, first, second] = options[key];
    const isOffered = options[key].some((row) => textOf(row) === chosen[key]);
    if (first && !second) chosen[key] = textOf(first);
    else if (!isOffered || (isBelow && !code)) chosen[key] = NOTHING_CHOSEN;
  });
  return { chosen, options };
}

function scopesOf(scopes: readonly AgentScope[], level: ScopeLevel, code: string): readonly AgentScope[] {
  return scopes.filter((scope) => scope[level.code] === code);
}

function rowAt(level: ScopeLevel, scope: AgentScope): ScopeOption {
  return { name: scope[level.name] ?? '', id: scope[level.code] };
}

function optionsAt(level: ScopeLevel, scopes: readonly AgentScope[]): ScopeOption[] {
  const rows = [noRow, ...scopes.map((scope) => rowAt(level, scope))];
  return [...new Map(rows.map((row) => [textOf(row), row])).values()].sort((a, b) => inTextOrder(a.id, b.id));
}

function inTextOrder(a: string, b: string): number {
  return a < b ? -1 : Number(a > b);
}

/** The scopes of the lowest level at which something is chosen. */
export function scopesWithin(
  scopes: readonly AgentScope[],
  chosen: ChosenLevels,
  levels: readonly ScopeLevel[] = scopeLevels,
): readonly AgentScope[] {
  const lowest = levels.findLast(({ key }) => codeOf(chosen[key]));
  return lowest ? scopesOf(scopes, lowest, codeOf(chosen[lowest.key])) : scopes;
}

/** What to search the mediators of an area by; undefined until its branch office is chosen. */
export function areaFilter(
  scopes: readonly AgentScope[],
  chosen: ChosenLevels,
): Omit<ScopeFilterRequest, 'codigoCompanyia'> | undefined {
  const [territory, branchOffice, commercial] = scopeLevels.map(({ key }) => codeOf(chosen[key]));
  if (!territory || !branchOffice) return undefined;
  return {
    codigoTerritorial: territory,
    codigoSucursal: branchOffice,
    codigoDivision: scopes.find((scope) => scope.codigoTerritorial === territory)?.codigoDivision,
    ...(commercial && {
      codigoCentro: scopes.find((scope) => scope.codigoComercial === commercial)?.codigoCentro,
      codigoComercial: commercial,
    }),
  };
}

/** The mediators to choose from, as code and name. */
export function mediatorTexts(scopes: readonly AgentScope[]): string[] {
  return scopes
    .map(({ codigoMediador, nombreMediador }) => `${codigoMediador ?? ''}-${nombreMediador ?? ''}`)
    .sort();
}

/** The first five digits in a row; blanks between them don't count. */
export function mediatorCodeIn(text: string): string | undefined {
  return /\d{5}/.exec(text.replace(/\s/g, ''))?.[0];
}
