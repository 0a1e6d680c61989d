import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import type { AlertButton, AlertOptions } from '@ionic/core';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { Phone } from '../../device';
import { DialogService } from './dialog.service';

const { default: texts } = await import('../../../assets/i18n/es.json');

const dial = vi.fn(async () => undefined);
type Shown = Omit<AlertOptions, 'buttons'> & { buttons: AlertButton[] };

let shown: Shown[];
let dialogs: DialogService;

beforeEach(() => {
  shown = [];
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  const create = async (options: Shown) => {
    shown.push(options);
    return { present: async () => undefined };
  };
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService({ lang: 'es' }),
      { provide: AlertController, useValue: { create } },
      { provide: Phone, useValue: { dial } },
    ],
  });
  TestBed.inject(TranslateService).setTranslation('es', texts);
  dialogs = TestBed.inject(DialogService);
});

afterEach(() => vi.restoreAllMocks());

async function latest(): Promise<Shown> {
  await vi.waitFor(() => expect(shown).not.toHaveLength(0), { interval: 1 });
  return shown.pop()!;
}

const questions: ((dialogs: DialogService) => Promise<boolean>)[] = [
  (dialogs) => dialogs.showBiometricDialog(true),
  (dialogs) => dialogs.showBiometricDialog(false),
  (dialogs) => dialogs.genericBiometricAuthFail(),
  (dialogs) => dialogs.expiredVersion(),
  (dialogs) => dialogs.showNotificationsDialog(),
  (dialogs) => dialogs.showCloseReport(),
  (dialogs) => dialogs.saveDataDialog(),
  (dialogs) => dialogs.newClientDialog(),
  (dialogs) => dialogs.gdpr(),
  (dialogs) => dialogs.confirmDeleteNote(),
  (dialogs) => dialogs.confirmDeleteDocument(),
  (dialogs) => dialogs.badWordsDialog(),
];

const notices: ((dialogs: DialogService) => Promise<true | void>)[] = [
  (dialogs) => dialogs.showNoSecureDialog(),
  (dialogs) => dialogs.showErrorAddDocumentation(),
  (dialogs) => dialogs.functionalityInProgress(),
  (dialogs) => dialogs.userPassError(),
  (dialogs) => dialogs.reportRefused('Fuera de plazo'),
  (dialogs) => dialogs.downloadFile(),
  (dialogs) => dialogs.notFoundCCPP(),
  (dialogs) => dialogs.biometricDataError(),
  (dialogs) => dialogs.openUrlError(),
  (dialogs) => dialogs.genericError(''),
  (dialogs) => dialogs.genericError('NOTIFICATIONS'),
  (dialogs) => dialogs.genericAddDocumentationError('TYPE_FILE'),
  (dialogs) => dialogs.invalidForm(),
  (dialogs) => dialogs.invalidAddress(),
  (dialogs) => dialogs.offlineError(),
  (dialogs) => dialogs.fingerPrintError(),
  (dialogs) => dialogs.agentCodeNotValid(),
  (dialogs) => dialogs.agentCodeNotFound(),
  (dialogs) => dialogs.agentCodeMissing(),
  (dialogs) => dialogs.errorBBDD(),
  (dialogs) => dialogs.errorUnsubscribedCient(),
  (dialogs) => dialogs.showUserDoesNotHaveAllowedOperation(),
  (dialogs) => dialogs.showUserDoesNotHaveX8FCANOOperation(),
];

it('every ready dialog has all its texts and settles with its buttons only', async () => {
  const cases = [
    ...questions.flatMap((open) => [
      { open, count: 2, pressed: 0, answers: [true] },
      { open, count: 2, pressed: 1, answers: [false] },
    ]),
    ...notices.map((open) => ({ open, count: 1, pressed: 0, answers: [true, undefined] })),
  ];
  for (const { open, count, pressed, answers } of cases) {
    const answer = open(dialogs);
    const { header, message, buttons, backdropDismiss } = await latest();
    for (const text of [header, message, ...buttons.map((button) => button.text)]) {
      expect(text, String(open)).not.toMatch(/^(DIALOGS|COMMON)\b|^$/);
    }
    expect(backdropDismiss).toBe(false);
    expect(buttons).toHaveLength(count);
    void buttons[pressed].handler!(undefined);
    expect(answers, String(open)).toContain(await answer);
  }
});

it('nobody waits for ever for a dialog that can not be shown', async () => {
  vi.spyOn(TestBed.inject(AlertController), 'create').mockRejectedValue(new Error('Not loaded'));
  await expect(dialogs.offlineError()).rejects.toThrow();
  await expect(dialogs.gdpr()).rejects.toThrow();
});

it('an error without a message of its own has the general one', async () => {
  void dialogs.genericError('');
  expect(await latest()).toMatchObject({
    header: 'ERROR',
    message: 'Parece que no es posible realizar la operación solicitada',
    id: 'DIALOGS_ALERTS_SERVER_ERROR_',
  });
});

it('a finished text stands for a key, and what is put into a text is no markup', async () => {
  void dialogs.showInfo({
    headerKey: 'Notas de {{name}}',
    headerValues: { name: 'Ana' },
    messageKey: 'DIALOGS.ALERTS.ERROR_URL',
    cssClass: 'dialog',
    buttons: [],
  });
  expect((await latest()).header).toBe('Notas de {{name}}');

  TestBed.inject(TranslateService).set('HELLO', '<b>Hola</b>, {{name}}', 'es');
  const options = { headerKey: 'HELLO', messageKey: 'HELLO', cssClass: 'dialog', buttons: [] };
  void dialogs.showInfo({ ...options, messageValues: { name: '<img src=x onerror=alert(1)>' } });
  expect((await latest()).message).toBe('<b>Hola</b>, &#60;img src=x onerror=alert(1)&#62;');
});

it.each([
  ['an emergency phone', () => dialogs.openEmergencyPhones('POLICE'), /Policía.*>091</, '091'],
  ['a number', () => dialogs.callPhone('600 1<2'), /número\?.*>600 1&#60;2</, '600 1<2'],
])('the dialog for %s dials it', async (_, open, message, number) => {
  await open();
  const dialog = await latest();
  expect(dialog.message).toMatch(message);
  void dialog.buttons[0].handler!(undefined);
  expect(dial).toHaveBeenLastCalledWith(number);
});
