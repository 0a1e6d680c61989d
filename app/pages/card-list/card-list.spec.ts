import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { provideDevice } from '../../device';
import { AuthService } from '../../services/session/auth.service';
import type { CardListModel, GeneralCard } from '../../services/clients/card-list';
import { HandOverService } from '../../services/screens/hand-over.service';
import { SsoService } from '../../services/links/sso.service';
import { CardListPage } from './card-list.page';

const card: GeneralCard = {
  icon: 'a74-house-r.svg',
  title: 'COMERCIOS/oficinas',
  titleId: 'QE048213401',
  chips: [
    { color: 'white', text: '3 años' },
    { color: 'gold', text: 'Asegurado' },
  ],
  tap: { status: 'TAP', tap: 0 },
  lineData: [{ tag: 'Prima', text: '268,90 €' }],
  cardClick: false,
  buttonLinkText: 'Ver seguimiento siniestro',
  buttonLink: 'https://velmora.example/tracking',
  link: 'https://velmora.example/claim',
  showDownloadButton: true,
  downloadLinkText: 'Descargar',
  downloadLink: null,
  clickDownloadFile: vi.fn(),
};

describe('Card list', () => {
  const openWithToken = vi.fn();

  /** Opens the screen with one segment of these cards behind an empty one. */
  function open(...generalCard: GeneralCard[]) {
    const model: CardListModel = {
      title: 'Siniestros',
      key: 'claims',
      documentation: { url: 'https://velmora.example/guide', linkText: 'Guía' },
      segments: {
        opened: { title: 'Abiertos', pageVoid: 'No existen siniestros abiertos', generalCard: [] },
        closed: { title: 'Cerrados', pageVoid: '', generalCard },
      },
    };
    TestBed.configureTestingModule({
      providers: [
        provideDevice(),
        provideTranslateService(),
        { provide: AuthService, useValue: { userLabel: '(AGT0001)' } },
        { provide: HandOverService, useValue: { get: () => model } },
        { provide: SsoService, useValue: { openWithToken } },
      ],
    });
    const screen = TestBed.createComponent(CardListPage);
    screen.detectChanges();
    const element = screen.nativeElement as HTMLElement;
    const cards = () => element.querySelector('app-cards')!;
    const buttons = () => [...cards().querySelectorAll('button')];
    const showClosed = () => {
      const segment = element.querySelector('ion-segment')!;
      segment.dispatchEvent(new CustomEvent('ionChange', { detail: { value: 'closed' } }));
      screen.detectChanges();
    };
    return { cards, buttons, showClosed };
  }

  beforeEach(() => vi.clearAllMocks());

  it('shows the first segment first, also when it is empty', () => {
    const { cards, showClosed } = open(card);
    expect(cards().textContent).toContain('No existen siniestros abiertos');
    showClosed();
    const shown = cards().textContent.replace(/\s+/g, ' ');
    for (const text of ['Comercios/Oficinas', 'TAP +0%', 'Prima: 268,90 €']) expect(shown).toContain(text);
  });

  it('opens the page behind each part of a card, and leaves the download to who made the card', () => {
    const { buttons, showClosed } = open(card);
    showClosed();
    for (const button of buttons()) button.click();
    expect(openWithToken.mock.calls.flat()).toEqual([card.buttonLink, card.link]);
    expect(card.clickDownloadFile).toHaveBeenCalledOnce();
  });

  it('offers no way on that leads nowhere', () => {
    const { buttons, showClosed } = open({ ...card, link: '', buttonLink: '', showDownloadButton: false });
    showClosed();
    expect(buttons()).toEqual([]);
  });
});
