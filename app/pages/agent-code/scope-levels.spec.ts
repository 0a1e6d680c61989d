import type { AgentScope } from '../../services/session/agent-code.records';
import {
  areaFilter,
  type ChosenLevels,
  fitLevels,
  type LevelKey,
  mediatorCodeIn,
  mediatorTexts,
  NOTHING_CHOSEN,
  scopesWithin,
} from './scope-levels';

const scopes = [
  scope('02', '0210', '304'),
  scope('01', '0110', '301', '01234'),
  scope('01', '0110', '302', '05678'),
  scope('01', '0125', '303', '00200'),
];

function scope(territory: string, branchOffice: string, commercial: string, mediator = ''): AgentScope {
  return {
    codigoCompanyia: 'Q',
    codigoDivision: `D${territory}`,
    codigoTerritorial: territory,
    nombreTerritorial: `T-${territory}`,
    codigoSucursal: branchOffice,
    nombreSucursal: 'B',
    codigoCentro: `C${commercial}`,
    codigoComercial: commercial,
    nombreComercial: 'P',
    codigoMediador: mediator,
    nombreMediador: `M-${mediator}`,
    esAPC: false,
  };
}

/** Picks rows one after the other, as the selects report them, and gives what the levels then show. */
function pick(from: readonly AgentScope[], ...rows: [LevelKey, string][]) {
  const nothing = { territory: NOTHING_CHOSEN, branchOffice: NOTHING_CHOSEN, commercial: NOTHING_CHOSEN };
  let levels = fitLevels(from, {
    chosen: nothing,
    options: { territory: [], branchOffice: [], commercial: [] },
  });
  for (const [key, code] of rows) {
    levels = fitLevels(from, { ...levels, chosen: { ...levels.chosen, [key]: code } }, key, code);
  }
  const { chosen, options } = levels;
  return {
    chosen: [chosen.territory, chosen.branchOffice, chosen.commercial],
    offered: [options.territory, options.branchOffice, options.commercial].map((list) =>
      list.map(({ id }) => id).join(' '),
    ),
  };
}

const all = [' 01 02', ' 0110 0125 0210', ' 301 302 303 304'];

it.each<[string, [LevelKey, string][], string[], string[]]>([
  ['nothing', [], [NOTHING_CHOSEN, NOTHING_CHOSEN, NOTHING_CHOSEN], all],
  [
    'a territory with several branch offices',
    [['territory', '01']],
    ['01', NOTHING_CHOSEN, NOTHING_CHOSEN],
    [all[0], ' 0110 0125', ' 301 302 303'],
  ],
  [
    'a territory with a single commercial',
    [['territory', '02']],
    ['02', '0210-B', '304-P'],
    [all[0], ' 0210', ' 304'],
  ],
  ['a commercial first', [['commercial', '303']], ['01-T-01', '0125-B', '303'], all],
  [
    'another territory afterwards',
    [
      ['commercial', '304'],
      ['territory', '01'],
    ],
    ['01', NOTHING_CHOSEN, NOTHING_CHOSEN],
    [all[0], ' 0110 0125', ' 301 302 303'],
  ],
  [
    'no territory any more',
    [
      ['commercial', '303'],
      ['territory', ''],
    ],
    ['', NOTHING_CHOSEN, NOTHING_CHOSEN],
    all,
  ],
  [
    'no branch office within a territory',
    [
      ['territory', '01'],
      ['branchOffice', ''],
    ],
    ['01', '', NOTHING_CHOSEN],
    [all[0], ' 0110 0125', ' 301 302 303'],
  ],
])('picking %s fits the other levels', (_, rows, chosen, offered) => {
  expect(pick(scopes, ...rows)).toEqual({ chosen, offered });
});

it('a level with a single row is chosen from the start, one without any never is', () => {
  expect(pick(scopes.slice(0, 1)).chosen).toEqual(['02-T-02', '0210-B', '304-P']);
  expect(pick([]).chosen).toEqual([NOTHING_CHOSEN, NOTHING_CHOSEN, NOTHING_CHOSEN]);
});

it.each<[ChosenLevels, string[], object | undefined]>([
  [
    { territory: NOTHING_CHOSEN, branchOffice: NOTHING_CHOSEN, commercial: '' },
    ['-M-', '00200-M-00200', '01234-M-01234', '05678-M-05678'],
    undefined,
  ],
  [
    { territory: '01', branchOffice: '', commercial: NOTHING_CHOSEN },
    ['00200-M-00200', '01234-M-01234', '05678-M-05678'],
    undefined,
  ],
  [
    { territory: '01-T-01', branchOffice: '0110', commercial: '' },
    ['01234-M-01234', '05678-M-05678'],
    { codigoTerritorial: '01', codigoSucursal: '0110', codigoDivision: 'D01' },
  ],
  [
    { territory: '01-T-01', branchOffice: '0110-B', commercial: '302' },
    ['05678-M-05678'],
    {
      codigoTerritorial: '01',
      codigoSucursal: '0110',
      codigoDivision: 'D01',
      codigoCentro: 'C302',
      codigoComercial: '302',
    },
  ],
])('%o gives an area its mediators, or the search for them', (chosen, mediators, filter) => {
  expect(mediatorTexts(scopesWithin(scopes, chosen))).toEqual(mediators);
  expect(areaFilter(scopes, chosen)).toEqual(filter);
});

it.each([
  ['01234-Ferrer 2000', '01234'],
  [' 0 12\t34 ', '01234'],
  ['123456', '12345'],
  ['1234', undefined],
  ['', undefined],
])('"%s" holds the code %s', (text, code) => {
  expect(mediatorCodeIn(text)).toBe(code);
});
