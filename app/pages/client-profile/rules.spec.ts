import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { environment } from '../../framework/environment';
import type { CardListModel } from '../../services/clients/card-list';
import type { ClientAddress, CustomerData } from '../../services/clients/client-data.records';
import type {
  ClaimRow,
  ClaimsResponse,
  CurrentCustomerBusiness,
  CustomerBusinessAmount,
  PolicyRow,
} from '../../services/clients/client-profile.records';
import {
  claimsOpenedLastMonth,
  getAddress,
  getNPS,
  getPhone,
  getRanking,
  isExpired,
  loadTimeLine,
} from './client-facts';
import { PolicyAndClaimLists } from './policy-and-claim-lists';

const { default: texts } = await import('../../../assets/i18n/es.json');
const { host } = environment;

describe('the cards of a client', () => {
  let lists: PolicyAndClaimLists;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideHttpClient(), provideTranslateService({ lang: 'es' })],
    });
    TestBed.inject(TranslateService).setTranslation('es', texts);
    lists = TestBed.inject(PolicyAndClaimLists);
  });

  const cardsOf = ({ segments }: CardListModel) =>
    Object.values(segments).map(({ generalCard }) => generalCard);
  const written = (lines: { tag: string; text: string }[]) => lines.map(({ tag, text }) => `${tag}: ${text}`);

  const policy = {
    cluster: '03',
    polizyNumber: 'Q1',
    antiquity: 3,
    tomador: true,
    insuredRisk: 'Vivienda',
    yearlyFee: '268,90',
    effectiveDate: '01/03/2024',
    dueDate: '01/03/2027',
    cancellationDate: null,
    urlCorvanetPoliciesCurrentDate: 'policy?number=Q1',
  };
  const claim = {
    ramoGroup: '01',
    ramo: 'U0',
    claimNumber: '2026U01',
    causeCode: '014',
    causeDesc: 'Colisión',
    cost: 684.5,
    dateAperture: '05-12-2026',
    dateClosed: '26-12-2026',
    urlTracking: 'tracking',
    urlCorvanet: 'claim',
  };

  it('shows a policy in force, and under "Anuladas" each other, also one that tells nothing of it', () => {
    const download = vi.fn();
    const { cancellationDate, ...unclear } = policy;
    const rows = [policy, { ...policy, cancellationDate: '02/03/2026' }, unclear] as PolicyRow[];
    const model = lists.loadUnifiedPoliceList({ rows, numHolderPolicies: 1 }, download);
    const [inForce, cancelled] = cardsOf(model);
    expect(cancellationDate).toBeNull();
    expect(cancelled).toHaveLength(2);
    expect(inForce).toMatchObject([
      {
        icon: 'a74-house-r.svg',
        title: 'Hogar',
        titleId: 'Q1',
        chips: [{ color: 'white', text: '3 años' }],
        link: `${host}policy?number=Q1`,
      },
    ]);
    expect(written(inForce[0].lineData)).toEqual([
      'Riesgo: Vivienda',
      'Prima: 268,90\u00a0€',
      'Fecha efecto: 01.03.2024',
      'Vencimiento: 01.03.2027',
    ]);
    inForce[0].clickDownloadFile!();
    expect(download).toHaveBeenCalledWith(policy);
  });

  it.each([null, undefined, ''])('never shows a value or link that is %j', (nothing) => {
    const names = [...Object.keys(policy), ...Object.keys(claim)];
    const row = { ...Object.fromEntries(names.map((name) => [name, nothing])), tomador: true };
    const business = { rows: [{ ...row, cancellationDate: null }] } as unknown as CurrentCustomerBusiness;
    const list = { codeError: 0, listClaims: [row as unknown as ClaimRow] };
    const all = [
      lists.loadUnifiedPoliceList(business, vi.fn()),
      lists.loadUnifiedClaimsList({ clientClaimsOpened: list, clientClaimsClosed: list }),
    ].flatMap((model) => cardsOf(model).flat());
    expect(all).toHaveLength(3);
    for (const card of all) {
      expect(card).toMatchObject({ icon: '', title: '', titleId: '', chips: [], lineData: [], link: '' });
      expect(card.buttonLink || card.cardClick).toBe(true);
    }
  });

  it('tells why and when a claim was closed only once it is', () => {
    const list = { codeError: 0, listClaims: [claim as ClaimRow] };
    const model = lists.loadUnifiedClaimsList({ clientClaimsOpened: list, clientClaimsClosed: list });
    const [[opened], [closed]] = cardsOf(model) as [[never], [never]];
    const common = ['Coste: 684.5\u00a0€', 'Fecha apertura: 05.12.2026'];
    expect(written(opened['lineData'])).toEqual(common);
    expect(written(closed['lineData'])).toEqual(['Causa: Colisión', ...common, 'Fecha cierre: 26.12.2026']);
    expect(closed).toMatchObject({ buttonLink: `${host}tracking`, link: `${host}claim`, cardClick: false });
  });

  it.each([
    ['U0', 'Autos'],
    ['06', 'ASISTENCIA SANITARIA'],
    ['A0', 'PERSONALES'],
    ['1H', 'MULTIRRIESGOS PARTICULARES'],
    ['ZZ', 'NO ASIGNADO'],
    ['T0', 'DIVERSOS EMPRESAS'],
    ['u0', 'u0'],
    ['U01', 'U01'],
  ])('calls a claim of the branch "%s" "%s"', (ramo, title) => {
    const list = { codeError: 0, listClaims: [{ ...claim, ramo } as ClaimRow] };
    const model = lists.loadUnifiedClaimsList({ clientClaimsOpened: list, clientClaimsClosed: list });
    expect(cardsOf(model)[0][0].title).toBe(title);
  });

  it('tells an empty list from one that could not be loaded', () => {
    const voids = ({ segments }: CardListModel) => Object.values(segments).map(({ pageVoid }) => pageVoid);
    const none = { codeError: 0, listClaims: [] };
    const failure = 'Parece que no es posible realizar la operación solicitada';
    expect(voids(lists.loadUnifiedClaimsList(null))).toEqual([failure, failure]);
    expect(voids(lists.loadUnifiedPoliceList(null, vi.fn()))).toEqual([failure, failure]);
    expect(
      voids(lists.loadUnifiedClaimsList({ clientClaimsOpened: none, clientClaimsClosed: none })),
    ).toEqual(['No existen siniestros abiertos', 'No existen siniestros cerrados']);
  });
});

describe('the facts about a client', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 4, 12, 8) }));
  afterEach(() => vi.useRealTimers());

  it('puts the newest of the history first, and a visit of last night still in progress', () => {
    const dates = ['2026-05-10T10:00', '2026-05-11T07:00', '2026-05-13T10:00', '2026-05-11T23:00', '', null];
    const history = loadTimeLine(dates.map((itemDate) => ({ itemDate: itemDate!, itemText: 'Visita' })));
    expect(history.map(({ date, status }) => `${date} ${status}`)).toEqual([
      '13.05.2026 1',
      '11.05.2026 1',
      '11.05.2026 2',
      '10.05.2026 2',
    ]);
  });

  it('counts the claims opened in the last 30 days', () => {
    const days = ['12-05-2026', '13-04-2026', '12-04-2026', '', null];
    const listClaims = days.map((dateAperture) => ({ dateAperture }) as ClaimRow);
    expect(claimsOpenedLastMonth({ clientClaimsOpened: { listClaims } } as ClaimsResponse)).toBe(2);
  });

  it.each([
    ['2026-05-12', true],
    ['2026-05-13', false],
    ['', false],
  ])('takes %s for a day that has come: %s', (day, isPast) => expect(isExpired(day)).toBe(isPast));

  it.each([
    [0, 'red', 0],
    [6.99, 'red', 6.99],
    [7, 'orange', 7],
    [10, 'green', 10],
    [11, 'gray', null],
    [null, 'gray', null],
  ])('colours the score %s %s', (value, color, score) => {
    const business = { likelihoodrecommend: { value } } as CustomerBusinessAmount;
    expect(getNPS(business)).toEqual({ color, score });
  });

  it('finds the way to get in touch', () => {
    expect(getPhone({ cellphone1: '  ', telephone1: ' 93 412 ' } as CustomerData)).toBe('93 412');
    expect(getPhone({} as CustomerData)).toBe('');
    const [main, other] = [{ adressCode: '00' }, { adressCode: '01' }] as ClientAddress[];
    const hidden = { adressCode: '00', geoIconHidden: true } as ClientAddress;
    expect(getAddress([other])).toBe(other);
    expect(getAddress([other, hidden, main])).toBe(main);
    expect(getAddress([other, other])).toBeUndefined();
    expect(getAddress([hidden])).toBeUndefined();
  });

  it('ranks a client among the others, if there are any', () => {
    const rank = (rankingPosition: number, rankingTotal: number) =>
      getRanking({ rankingPosition, rankingTotal } as CustomerBusinessAmount);
    expect([rank(3, 120), rank(0, 0), getRanking(null)]).toEqual(['3/120', 'NA', 'NA']);
  });
});
