import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { provideDevice } from '../../device';
import { SteerableDevice } from '../../device/browser/steerable-device';
import { AuthService } from '../../services/auth.service';
import { DialogService } from '../../services/dialog.service';
import { HandOverService } from '../../services/hand-over.service';
import { SsoService } from '../../services/sso.service';
import { CommercialSupportsPage } from './commercial-supports.page';

const group = (...names: string[]) => ({
  listDocumentation: names.map((name) => ({ name, documentCode: `https://velmora.example/${name.length}` })),
});
const supports = {
  documentos: [group('Guía  del hogar', 'Tarifas'), group(), group('Resumen')],
  urls: [group('Web del producto')],
};

describe('Commercial supports', () => {
  const openWithToken = vi.fn();
  const downloadFile = vi.fn(async () => true);

  /** Opens the screen on that device with that record. */
  function open(kind: 'iphone' | 'android-phone', record?: object) {
    TestBed.configureTestingModule({
      providers: [
        provideDevice(),
        provideTranslateService(),
        { provide: AuthService, useValue: { userLabel: '(AGT0001)' } },
        { provide: HandOverService, useValue: { get: () => record } },
        { provide: DialogService, useValue: { downloadFile } },
        { provide: SsoService, useValue: { openWithToken } },
      ],
    });
    TestBed.inject(SteerableDevice).set({ kind });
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

  beforeEach(() => {
    localStorage.clear();
    openWithToken.mockClear();
    downloadFile.mockClear();
  });

  it('lists the documents of all groups, or the web pages', () => {
    const { rows, choose } = open('iphone', supports);
    const names = () => rows().map((row) => row.textContent!.trim());
    expect(names()).toEqual(['Guía  del hogar', 'Tarifas', 'Resumen']);
    choose('urls');
    expect(names()).toEqual(['Web del producto']);
  });

  it.each([undefined, { documentos: null }])('is empty with the record %o', (record) => {
    expect(open('iphone', record).rows()).toEqual([]);
  });

  it.each([
    ['android-phone', 'documents', ['https://velmora.example/15', false, 'Guía__del_hogar']],
    ['android-phone', 'urls', ['https://velmora.example/16']],
    ['iphone', 'documents', ['https://velmora.example/15']],
  ] as const)('opens on %s the first of the %s with %o', async (kind, segment, link) => {
    const { rows, choose } = open(kind, supports);
    choose(segment);
    rows()[0].click();
    await vi.waitFor(() => expect(openWithToken.mock.calls).toEqual([link]));
    expect(downloadFile).toHaveBeenCalledTimes(link.length > 1 ? 1 : 0);
  });
});
