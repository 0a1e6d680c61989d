import { inject, Injectable, Injector } from '@angular/core';
import { isActive, Router } from '@angular/router';
import type { AlertOptions } from '@ionic/core';
import { Phone } from '../../device';
import { escapeMarkup } from '../../framework/escape-markup';
import { TranslationService } from '../../framework/translation.service';
import { whenIdle } from '../../framework/when-idle';
import { SessionToken } from '../../http/session-token';
import { oneAtATime } from './one-at-a-time';

/** What fills the placeholders of a text. */
export type TextValues = Record<string, string | number>;

export interface DialogButton {
  /** Already translated. */
  text: string;
  role?: 'cancel';
  cssClass?: string;
  handler?: () => void;
}

/** Every key may also be a finished text. The message may carry markup; its values are escaped. */
export interface DialogOptions {
  headerKey: string;
  headerValues?: TextValues;
  subHeaderKey?: string;
  subHeaderKeyValues?: TextValues;
  messageKey: string;
  messageValues?: TextValues;
  cssClass: string;
  buttons: DialogButton[];
}

/** The last part of a `COMMON.BUTTONS` key. */
type ButtonName =
  'ACCEPT' | 'ALLOW' | 'BACK_NOTE' | 'CALL' | 'CANCEL' | 'CLOSE' | 'EXIT' | 'REFUSE' | 'SAVE' | 'UPDATE';

const ERROR = 'DIALOGS.ALERTS.ERROR';
const WARNING = 'DIALOGS.ALERTS.WARNING';
const ATTENTION = 'DIALOGS.CREATE_TASK.HEADER';

/** For texts that need scrolling on a small phone. */
const LONG = 'dialog long-message';

const EMERGENCY_PHONES = {
  EMERGENCY: '112',
  POLICE: '091',
  '4B': '913626200',
  SERVIRED: '902192100',
  AMERICAN_EXPRESS: '900814500',
  RED6000: '902206000',
} as const;

export type EmergencyPhone = keyof typeof EMERGENCY_PHONES;

/**
 * The app's dialogs. They close through their buttons only. A ready one settles with the button's answer, and fails only
 * when it can't be shown.
 */
@Injectable({ providedIn: 'root' })
export class DialogService {
  private readonly injector = inject(Injector);
  private readonly translationService = inject(TranslationService);
  private readonly phone = inject(Phone);
  private readonly router = inject(Router);
  private readonly session = inject(SessionToken);

  constructor() {
    // Ahead of the first dialog, which may have to say that the network is gone.
    whenIdle()
      .then(() => this.alerts())
      .catch(() => undefined);
  }

  /** Settles once the dialog is on the screen; `closed` runs when it is gone. */
  async showInfo(options: DialogOptions, closed?: (detail: { role?: string }) => void): Promise<void> {
    const { headerKey, subHeaderKey, messageKey } = options;
    await this.present(
      {
        id: messageKey.replaceAll('.', '_'),
        header: this.text(headerKey, options.headerValues),
        subHeader: subHeaderKey && this.text(subHeaderKey, options.subHeaderKeyValues),
        message: this.text(messageKey, options.messageValues && escapeValues(options.messageValues)),
        cssClass: options.cssClass,
        buttons: options.buttons,
      },
      closed,
    );
  }

  showBiometricDialog(isFace: boolean): Promise<boolean> {
    const group = isFace ? 'DIALOGS.FACEID' : 'DIALOGS.FINGERPRINT';
    return this.confirm(`${group}.HEADER`, `${group}.MESSAGE`);
  }

  genericBiometricAuthFail(): Promise<boolean> {
    return this.confirm('DIALOGS.HEADERS.GENERICFAILBIOAUTH', 'DIALOGS.ALERTS.BIOMETRICAUTHERROR');
  }

  expiredVersion(): Promise<boolean> {
    return this.confirm('DIALOGS.HEADERS.EXPIRED_VERSION', 'DIALOGS.ALERTS.EXPIRED_VERSION', {
      buttons: ['UPDATE', 'CLOSE'],
    });
  }

  showNotificationsDialog(): Promise<boolean> {
    return this.settingsOptionDialog('DIALOGS.NOTIFICATIONS.HEADER', 'DIALOGS.NOTIFICATIONS.MESSAGE');
  }

  async showNoSecureDialog(): Promise<void> {
    await this.notify('DIALOGS.NOSECURE.HEADER', 'DIALOGS.NOSECURE.MESSAGE');
  }

  async showErrorAddDocumentation(): Promise<void> {
    await this.notify(ERROR, 'DIALOGS.ALERTS.ERROR_ADD_DOCUMENTATION');
  }

  async functionalityInProgress(): Promise<void> {
    const group = 'DIALOGS.FUNCTIONALITY_IN_PROGRESS';
    await this.notify(`${group}.HEADER`, `${group}.MESSAGE`);
  }

  /** `reason` is the back end's own text. */
  reportRefused(reason: string): Promise<true> {
    return this.notify('OK_KO_MODAL.REPORTRESOLUTION.KO.HEADER', escapeMarkup(reason));
  }

  showCloseReport(): Promise<boolean> {
    return this.confirm('DIALOGS.REPORT.HEADER', 'DIALOGS.REPORT.MESSAGE');
  }

  userPassError(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.USERPASSERROR');
  }

  downloadFile(): Promise<true> {
    return this.notify(WARNING, 'DIALOGS.ALERTS.DOWNLOAD_FILE');
  }

  notFoundCCPP(): Promise<true> {
    return this.notify(WARNING, 'DIALOGS.ALERTS.NOT_FOUND_CCPP');
  }

  biometricDataError(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.BIOMETRICDATAERROR');
  }

  openUrlError(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.ERROR_URL');
  }

  /** The empty code stands for any failure without a message of its own. */
  genericError(code: string): Promise<true> {
    return this.notify(ERROR, `DIALOGS.ALERTS.SERVER_ERROR.${escapeMarkup(code)}`);
  }

  genericAddDocumentationError(code: string): Promise<true> {
    return this.notify(ERROR, `DIALOGS.ALERTS.ADD_DOCUMENTATION_ERROR.${escapeMarkup(code)}`);
  }

  invalidForm(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.INVALID_FORM');
  }

  invalidAddress(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.INVALID_ADDRESS');
  }

  offlineError(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.OFFLINEERROR');
  }

  fingerPrintError(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.FINGERPRINTERROR');
  }

  agentCodeNotValid(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.AGENTCODENOTVALID');
  }

  agentCodeNotFound(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.AGENTCODENOTFOUND');
  }

  agentCodeMissing(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.AGENTCODEMISSING');
  }

  errorBBDD(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.ERROR_BBDD');
  }

  errorUnsubscribedCient(): Promise<true> {
    return this.notify(ERROR, 'DIALOGS.ALERTS.SEARCH_USER_ERROR.UNSUBSCRIBED_CLIENT');
  }

  settingsOptionDialog(headerKey: string, messageKey: string): Promise<boolean> {
    return this.confirm(headerKey, messageKey, { buttons: ['ALLOW', 'REFUSE'] });
  }

  saveDataDialog(): Promise<boolean> {
    return this.confirm(WARNING, 'DIALOGS.ALERTS.DATA_NOT_SAVE', {
      buttons: ['SAVE', 'EXIT'],
      cssClass: LONG,
    });
  }

  newClientDialog(): Promise<boolean> {
    return this.confirm(ATTENTION, 'DIALOGS.CREATE_TASK.MESSAGE', { cssClass: LONG });
  }

  gdpr(): Promise<boolean> {
    return this.confirm('DIALOGS.GDPR.HEADER', 'DIALOGS.GDPR.MESSAGE', { cssClass: LONG });
  }

  confirmDeleteNote(): Promise<boolean> {
    return this.confirm('DIALOGS.DELETE_NOTE.HEADER', 'DIALOGS.DELETE_NOTE.MESSAGE', { cssClass: LONG });
  }

  confirmDeleteDocument(): Promise<boolean> {
    const group = 'DIALOGS.DELETE_DOCUMENT';
    return this.confirm(`${group}.HEADER`, `${group}.MESSAGE`, { cssClass: LONG });
  }

  badWordsDialog(): Promise<boolean> {
    return this.confirm(ATTENTION, 'DIALOGS.CREATE_TASK.BAD_WORDS', {
      buttons: ['ACCEPT', 'BACK_NOTE'],
      cssClass: LONG,
    });
  }

  showUserDoesNotHaveAllowedOperation(): Promise<true> {
    return this.notify(ATTENTION, 'DIALOGS.OPERATIONS.OPERATIONNOTALLOWED');
  }

  showUserDoesNotHaveX8FCANOOperation(): Promise<true> {
    return this.notify(ATTENTION, 'DIALOGS.OPERATIONS.X8FCANO');
  }

  callPhone(number: string): Promise<void> {
    return this.offerCall(this.text('DIALOGS.PHONE.HEADER'), this.text('DIALOGS.PHONE.MESSAGE'), number);
  }

  openEmergencyPhones(key: EmergencyPhone): Promise<void> {
    const name = this.text(`LOGIN.INFORMATION.EMERGENCY_TELEPHONES.${key}`);
    return this.offerCall('Teléfonos de emergencia', name, EMERGENCY_PHONES[key]);
  }

  /** The second half of a double tap comes before the dialog does. */
  private readonly offerCall = oneAtATime((header: string, message: string, number: string) =>
    this.present({
      header,
      message: `<span>${message}</span><span class="number">${escapeMarkup(number)}</span>`,
      cssClass: 'alertCall',
      buttons: [this.button('CALL', () => void this.dial(number)), this.cancelButton('CANCEL')],
    }),
  );

  private async dial(number: string): Promise<void> {
    try {
      console.log('Launched dialer!', await this.phone.dial(number));
    } catch (error) {
      console.log('Error launching dialer', error);
    }
  }

  private confirm(
    headerKey: string,
    messageKey: string,
    look: { buttons?: [ButtonName, ButtonName]; cssClass?: string } = {},
  ): Promise<boolean> {
    const { buttons: [accept, refuse] = ['ACCEPT', 'CANCEL'], cssClass = 'dialog' } = look;
    return new Promise((answer, fail) => {
      const buttons = [
        this.button(accept, () => answer(true)),
        this.cancelButton(refuse, () => answer(false)),
      ];
      this.showInfo({ headerKey, messageKey, cssClass, buttons }).catch(fail);
    });
  }

  private notify(headerKey: string, messageKey: string): Promise<true> {
    return new Promise((answer, fail) => {
      const buttons = [this.button('ACCEPT', () => answer(true))];
      this.showInfo({ headerKey, messageKey, cssClass: 'dialog', buttons }).catch(fail);
    });
  }

  private button(name: ButtonName, handler: () => void): DialogButton {
    return { text: this.text(`COMMON.BUTTONS.${name}`), cssClass: 'confirm', handler };
  }

  private cancelButton(name: ButtonName, handler?: () => void): DialogButton {
    return { text: this.text(`COMMON.BUTTONS.${name}`), role: 'cancel', cssClass: 'cancel', handler };
  }

  private async present(options: AlertOptions, closed?: (detail: { role?: string }) => void): Promise<void> {
    // What the sign-in screen tells stays, whatever becomes of the session.
    const token = isActive('/login', this.router)() ? null : this.session.value;
    // A failed sign-in first ends its session, and with it all dialogs that are open by then.
    await new Promise((resolve) => setTimeout(resolve));
    const alerts = await this.alerts();
    const alert = await alerts.create({ ...options, backdropDismiss: false });
    if (closed) void alert.onDidDismiss().then(closed);
    // The session may have ended meanwhile, and with it the screen that the dialog was for.
    if (token && token !== this.session.value) alert.remove();
    else await alert.present();
  }

  /** Not part of the first load. */
  private async alerts() {
    const { AlertController } = await import('@ionic/angular/alert-controller');
    return this.injector.get(AlertController);
  }

  private text(key: string, values?: TextValues): string {
    return this.translationService.instant(key, values);
  }
}

function escapeValues(values: TextValues): TextValues {
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, escapeMarkup(String(value))]),
  );
}
