import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { FileMimeType } from '../../core/enumerations';
import { firstGiven, given } from '../../core/given';
import { Icon, IconButton, ownLabel } from '../../core/icon';

const icons = new Map<string, string>([
  [FileMimeType.pdf, 'pdf'],
  [FileMimeType.pdfMobile, 'pdf'],
  [FileMimeType.word, 'word'],
  [FileMimeType.word2013, 'word'],
  [FileMimeType.wordMobile, 'word'],
  [FileMimeType.wordMobileBis, 'word'],
  [FileMimeType.audio, 'musical-notes-symbols'],
  [FileMimeType.audioMobile, 'musical-notes-symbols'],
  [FileMimeType.excel, 'excel'],
  [FileMimeType.excel2013, 'excel'],
  [FileMimeType.excelMobile, 'excel'],
  [FileMimeType.androidApp, 'apk'],
  [FileMimeType.androidAppFromMobile, 'apk'],
]);

/** A file that the user has attached: a picture of it, or its name with the icon of its type. */
@Component({ tag: 'tw-upload-file', styleUrl: 'tw-upload-file.css', shadow: true })
export class TwUploadFile {
  /** The address of a picture of the file. */
  @Prop() imageToSet: string;
  /** One of `FileMimeType`. */
  @Prop() typeFile: string;
  @Prop() fileName: string;
  @Prop() xIcon: string;
  @Prop() padding: boolean;
  /** Whether a picture of the file is shown; what the page sets is not used. */
  @Prop({ mutable: true }) imageShow: boolean;

  /** A tap on the picture or on the icon of the file's type. */
  @Event() update: EventEmitter<MouseEvent>;
  @Event() delete: EventEmitter<MouseEvent>;

  componentWillRender(): void {
    this.imageShow = given(this.imageToSet);
  }

  private readonly tapped = (event: MouseEvent): void => {
    this.update.emit(event);
  };

  render() {
    const name = firstGiven(this.fileName);
    return (
      <div class={{ chip: true, padding: this.padding }}>
        {this.imageShow ? (
          <button type="button" class="file" onClick={this.tapped}>
            <img class="picture" src={this.imageToSet} alt={name} />
          </button>
        ) : (
          <div class="file document">
            <IconButton
              class="type touch-target"
              name={icons.get(this.typeFile) ?? 'other'}
              label={name}
              onClick={this.tapped}
            />
            <span class="name">{name}</span>
          </div>
        )}
        <button
          type="button"
          class="delete touch-target"
          aria-label={`${ownLabel('Eliminar', 'Delete')} ${name}`}
          onClick={(event) => this.delete.emit(event)}
        >
          <Icon name={firstGiven(this.xIcon, 'close')} />
        </button>
      </div>
    );
  }
}
