import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { provideDevice } from '../../device';
import { AuthService } from '../../services/session/auth.service';
import { HandOverService } from '../../services/screens/hand-over.service';
import { SsoService } from '../../services/links/sso.service';
import { CommercialSupportsPage } from './commercial-supports.page';

const group = (...names: string[]) => ({
  listDocumentation: names.map((name) => ({ name, documentCode: `https://velmora.example/${name.length}` })),
});
const supports = {
  documentos: [group('Guía  del hogar', 'Tarifas'), group(), group('Resumen')],
  urls: [group('Web del producto')],
};

describe('Commercial supports', () => {
  const ssoService = { openDocument: vi.fn(), openWithToken: vi.fn() };

  /** Opens the screen with that record. */
  function open(record?: object) {
    TestBed.configureTestingModule({
      providers: [
        provideDevice(),
        provideTranslateService(),
        { provide: AuthService, useValue: { userLabel: '(AGT0001)' } },
        { provide: HandOverService, useValue: { get: () => record } },
        { provide: SsoService, useValue: ssoService },
      ],
    });
    const screen = TestBed.createComponent(CommercialSupportsPage);
    screen.detectChanges();
    const element = screen.nativeElement as HTMLElement;
    const rows = () => [...element.querySelectorAll<HTMLElement>('ion-item')];
    const choose = (value: string) => {
      const segment = element.querySelector('ion-segment')!;
      segment.dispatchEvent(new CustomEvent('ionChange', { detail: { value } }));
      screen.detectChanges();
    };
    return { rows, choose };
  }

  beforeEach(() => vi.clearAllMocks());

  it('lists the documents of all groups, or the web pages', () => {
    const { rows, choose } = open(supports);
    const names = () => rows().map((row) => row.textContent.trim());
    expect(names()).toEqual(['Guía  del hogar', 'Tarifas', 'Resumen']);
    choose('urls');
    expect(names()).toEqual(['Web del producto']);
  });

  it.each([undefined, { documentos: null }])('is empty with the record %o', (record) => {
    expect(open(record).rows()).toEqual([]);
  });

  it.each([
    ['documents', 'openDocument', ['https://velmora.example/15', 'Guía  del hogar']],
    ['urls', 'openWithToken', ['https://velmora.example/16']],
  ] as const)('opens the first of the %s with %s', (segment, opens, link) => {
    const { rows, choose } = open(supports);
    choose(segment);
    rows()[0].click();
    expect(ssoService[opens].mock.calls).toEqual([link]);
  });
});
