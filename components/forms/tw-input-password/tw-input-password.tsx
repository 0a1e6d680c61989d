import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { ControlEventKind } from '../../core/control-events';
import { formControl, textControl } from '../../core/form-control';
import { firstGiven, given } from '../../core/given';
import { Icon, iconPath, ownLabel } from '../../core/icon';

export interface PasswordStrength {
  /** The word that is shown. */
  text: string;
  /** 1 weak, 2 good, 3 strong. */
  strenght: number;
}

/** A rule that the password has to meet. */
export interface PasswordRule {
  /** It isn't met yet. */
  status: boolean;
  message: string;
}

const levels = ['', 'weak', 'good', 'strong'];

/**
 * A password that can be shown, with its strength and the rules for it. It judges nothing: the page passes in how strong
 * the password is and which rules it meets.
 */
@Component({
  tag: 'tw-input-password',
  styleUrls: ['../../core/form-control.css', 'tw-input-password.css'],
  shadow: true,
})
export class TwInputPassword extends Mixin(textControl, formControl) {
  @Prop() label = '';
  @Prop() placeholder = '';
  @Prop() disabled = false;
  @Prop({ mutable: true }) ngModelVar = '';
  @Prop() padding = false;
  @Prop() passwordStrenght: PasswordStrength = { text: 'Strong', strenght: 3 };
  @Prop() strengthLabel = 'Password Strength: ';
  @Prop() validatorItemList: PasswordRule[] = [];
  @Prop() isValidatorBlockPresent = true;
  @Prop() isPasswordStrengthBlockPresent = true;
  /** The file of the icon while the password is shown. */
  @Prop() hideTextIconPath = 'eye-red-barred.svg';
  /** The file of the icon while it is hidden. */
  @Prop() showTextIconPath = 'eye-red.svg';

  @State() showText = false;
  /** The password as it was when the user last entered or changed it. */
  @State() modelNgsubtr = '';

  @Event() update: EventEmitter<string>;
  @Event() showEvent: EventEmitter<MouseEvent>;
  /** The page has passed in other rules. */
  @Event() validatorUpdate: EventEmitter<{ text: string; validatorErrors: PasswordRule[] }>;
  @Event({ eventName: 'twChange' }) change: EventEmitter<string>;

  private field: HTMLInputElement;

  @Watch('validatorItemList')
  rulesChanged(validatorErrors: PasswordRule[]): void {
    this.validatorUpdate.emit({ text: this.ngModelVar, validatorErrors });
  }

  private readonly typed = (): void => {
    const { value } = this.field;
    this.ngModelVar = this.modelNgsubtr = value;
    this.update.emit(value);
    this.onEvent(ControlEventKind.INPUT, value);
  };

  private readonly fieldEntered = (): void => {
    this.modelNgsubtr = this.field.value;
    this.entered();
  };

  private readonly fieldLeft = (): void => {
    if (!given(this.modelNgsubtr)) this.showText = false;
    this.left();
  };

  private readonly eyeTapped = (event: MouseEvent): void => {
    if (!this.touched) return;
    this.showText = !this.showText;
    this.showEvent.emit(event);
  };

  private report(kind: ControlEventKind): void {
    this.onEvent(kind, this.field.value);
  }

  private renderField() {
    return (
      <div class="field-row">
        <input
          id="field"
          ref={(field) => (this.field = field as HTMLInputElement)}
          type={this.showText ? 'text' : 'password'}
          // A password that is shown is still none of the keyboard's words.
          autocapitalize="none"
          autocorrect="off"
          spellcheck="false"
          placeholder={this.placeholder}
          disabled={this.disabled}
          value={this.ngModelVar ?? ''}
          onInput={this.typed}
          onFocus={this.fieldEntered}
          onBlur={this.fieldLeft}
          onChange={() => this.report(ControlEventKind.CHANGE)}
          onKeyDown={() => this.report(ControlEventKind.KEY_DOWN)}
          onKeyUp={() => this.report(ControlEventKind.KEY_UP)}
          onKeyPress={() => this.report(ControlEventKind.KEY_PRESS)}
        />
        <button
          type="button"
          class={{ eye: true, pale: !given(this.modelNgsubtr) }}
          aria-label={ownLabel('Mostrar la contraseña', 'Show the password')}
          aria-pressed={String(this.showText)}
          // The keyboard stays up.
          onMouseDown={(event) => event.preventDefault()}
          onClick={this.eyeTapped}
        >
          <Icon name={this.showText ? this.hideTextIconPath : this.showTextIconPath} />
        </button>
      </div>
    );
  }

  private renderStrength() {
    const { text, strenght = 0 } = this.passwordStrenght ?? {};
    const level = given(this.modelNgsubtr) ? firstGiven(levels[strenght]) : '';
    return (
      <p class="strength">
        {this.strengthLabel}
        <span class={level}>{text}</span>
      </p>
    );
  }

  private renderRules(rules: PasswordRule[]) {
    return (
      <ul>
        {rules.map(({ status, message }) => (
          <li class={{ rule: true, met: !status }}>
            <img src={iconPath(status ? 'check_unread.svg' : 'check_read.svg')} alt={status ? '' : '✓'} />
            <span>{message}</span>
          </li>
        ))}
      </ul>
    );
  }

  render() {
    const rules = this.validatorItemList ?? [];
    return (
      <fieldset role="none" disabled={this.disabled} class={{ control: true, padding: this.padding }}>
        {given(this.label) && (
          <label class="label" htmlFor="field">
            {this.label}
          </label>
        )}
        {this.renderField()}
        {this.isPasswordStrengthBlockPresent && rules.length > 0 && this.renderStrength()}
        {this.isValidatorBlockPresent && rules.length > 0 && this.renderRules(rules)}
      </fieldset>
    );
  }
}
