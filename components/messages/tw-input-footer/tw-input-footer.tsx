import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { IconButton, iconPath, ownLabel } from '../../core/icon';
import { testPlatform } from '../../core/platform';

const fileTypes =
  'application/msword, application/vnd.ms-excel, application/vnd.ms-powerpoint, text/plain, application/pdf, image/*, video/*';

/**
 * Where a chat message is written, below a preview of the link that it holds. The page sends it, finds its links, takes
 * pictures and records; to have a file chosen, it clicks on `#chat-file-upload-input` in the shadow root.
 */
@Component({
  tag: 'tw-input-footer',
  styleUrls: ['../../core/measured.css', 'tw-input-footer.css'],
  shadow: true,
})
export class TwInputFooter {
  @Prop() placeholderInputValue = '';
  /** The camera takes the place of the send icon while there is no text. */
  @Prop() showIconPhoto = false;
  /** With the upload icon, as the page's last row; otherwise it floats over the end of what it stands in. */
  @Prop() isFooter = true;
  /** Nothing can be written or tapped before. */
  @Prop() activeInput = false;
  /** A longer text isn't sent. */
  @Prop() maxChars = 80;
  /** Enter begins a new line, otherwise it sends. */
  @Prop() isNativeApp = true;
  @Prop() uploadSvg = iconPath('upload-circle-g.svg');
  @Prop() photoSvg = iconPath('g57-photo-r.svg');
  /** "ios-mic" while it is touched. */
  @Prop({ mutable: true }) micIcon = 'ios-mic-outline';
  /** Offers the microphone on touch screens, while there is no text. */
  @Prop() micActive: boolean;
  @Prop() sendMessageSvg = iconPath('g72-agency-Al-line-r.svg');
  @Prop({ mutable: true }) userMessage = '';
  /** The text area has the focus from the start. */
  @Prop() onFocus: boolean;
  @Prop() titlePreview = '';
  @Prop() url = '';
  @Prop() imgPreview = '';
  /** "show" or "hide". */
  @Prop({ mutable: true }) animationShowPreviewLink: string;

  @Event() eventMessage: EventEmitter<string>;
  @Event() eventShowFile: EventEmitter<void>;
  /** The event by which the file input tells of the chosen files. */
  @Event() eventPostFile: EventEmitter<globalThis.Event>;
  @Event() eventTakePicture: EventEmitter<void>;
  /** The text, whenever it changes. */
  @Event() eventShowPreview: EventEmitter<string>;
  @Event() eventMic: EventEmitter<MouseEvent>;
  @Event() eventMicStarted: EventEmitter<void>;
  @Event() eventMicEnded: EventEmitter<void>;

  private field: HTMLTextAreaElement;

  componentDidLoad(): void {
    if (this.onFocus) this.field.focus();
  }

  /** At every draw: the page may hand back what couldn't be sent before the field was drawn without it. */
  private holdField(field: HTMLTextAreaElement | undefined): void {
    if (!field) return;
    this.field = field;
    const text = this.userMessage ?? '';
    if (field.value !== text) field.value = text;
  }

  private readonly changed = (): void => {
    this.userMessage = this.field.value;
    this.eventShowPreview.emit(this.userMessage);
  };

  private readonly send = (): void => {
    const text = this.field.value;
    if (text.length > this.maxChars) return;
    this.eventMessage.emit(text);
    // At once, or the next letter would still be added to what was sent.
    this.field.value = '';
    this.changed();
  };

  private readonly keyPressed = (event: KeyboardEvent): void => {
    if (event.key !== 'Enter' || event.isComposing || this.isNativeApp) return;
    event.preventDefault();
    if (!event.repeat) this.send();
  };

  private readonly micTouched = (): void => {
    this.micIcon = 'ios-mic';
    this.eventMicStarted.emit();
  };

  private readonly micLeft = (): void => {
    this.micIcon = 'ios-mic-outline';
    this.eventMicEnded.emit();
  };

  /** A tap on an icon leaves the focus where it is, so that the keyboard stays for the next message. */
  private readonly keepFocus = (event: MouseEvent): void => {
    if (event.target !== this.field) event.preventDefault();
  };

  /** It stays in the page while text hides it: dictated text takes it from under the finger, whose end must be heard. */
  private renderMic(isShown: boolean) {
    return (
      <button
        type="button"
        class="mic touch-target"
        hidden={!isShown}
        // A finger that strays while the user speaks scrolls nothing.
        data-touch="none"
        aria-label={ownLabel('Grabar un mensaje', 'Record a message')}
        onTouchStart={this.micTouched}
        onTouchEnd={this.micLeft}
        onTouchCancel={this.micLeft}
        onClick={(event) => this.eventMic.emit(event)}
      >
        <tw-ionicon
          name={this.micIcon === 'ios-mic-outline' ? 'tw-i-mic-outline' : 'tw-i-mic'}
          color="var(--corvanta, #c5281c)"
          size="2.2rem"
        />
      </button>
    );
  }

  /** How the row looks; while no preview was ever shown or hidden, a footer has no look of its own. */
  private look(): string {
    if (!this.activeInput) return 'inactive';
    if (this.isFooter && this.animationShowPreviewLink === 'hide') return 'footer';
    return this.animationShowPreviewLink === 'show' ? 'with-preview' : '';
  }

  render() {
    const isEmpty = !given(this.userMessage);
    const isMobile = testPlatform('mobile');
    const hasMic = isMobile && !!this.micActive && isEmpty;
    const hasCamera = this.showIconPhoto && isEmpty;
    return (
      <div class={`composer ${this.look()} ${this.activeInput && !this.isFooter ? 'overlay' : ''}`}>
        <tw-preview-link
          componentText={this.titlePreview}
          url={this.url}
          img={this.imgPreview}
          previewAnimationStatus={this.animationShowPreviewLink ?? 'hide'}
          onEventClosePreview={() => (this.animationShowPreviewLink = 'hide')}
        />
        <fieldset role="none" disabled={!this.activeInput} onMouseDown={this.keepFocus}>
          {this.isFooter && (
            <IconButton
              class="upload touch-target"
              name={this.uploadSvg}
              kind="fullPath"
              size="2.4rem"
              label={ownLabel('Adjuntar un archivo', 'Attach a file')}
              onClick={() => this.eventShowFile.emit()}
            />
          )}
          <textarea
            ref={(field) => this.holdField(field)}
            rows={2}
            autocorrect="on"
            placeholder={this.placeholderInputValue}
            aria-label={given(this.placeholderInputValue) ? undefined : ownLabel('Mensaje', 'Message')}
            onInput={this.changed}
            onKeyDown={this.keyPressed}
          />
          {isMobile && this.renderMic(hasMic)}
          {hasMic && hasCamera && <span class="divider" />}
          <input
            type="file"
            id="chat-file-upload-input"
            accept={fileTypes}
            hidden
            // The same file may be chosen again.
            onClick={({ target }) => ((target as HTMLInputElement).value = '')}
            onChange={(event) => this.eventPostFile.emit(event)}
          />
          <IconButton
            class="camera-or-send touch-target"
            name={hasCamera ? this.photoSvg : this.sendMessageSvg}
            kind="fullPath"
            size="2.4rem"
            label={hasCamera ? ownLabel('Hacer una foto', 'Take a picture') : ownLabel('Enviar', 'Send')}
            onClick={hasCamera ? () => this.eventTakePicture.emit() : this.send}
          />
        </fieldset>
      </div>
    );
  }
}
