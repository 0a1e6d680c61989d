import { DeviceError } from '../device-error';
import { type FileInfo, Files } from '../files';
import { calling } from './plugin';

export class NativeFiles extends Files {
  protected readonly core = () => import('@capacitor/core');
  protected readonly filesystem = () => import('@capacitor/filesystem');
  protected readonly transfer = () => import('@capacitor/file-transfer');
  protected readonly opener = () => import('@capacitor-community/file-opener');
  protected readonly picker = () => import('@capawesome/capacitor-file-picker');

  async download(url: string, name: string): Promise<string> {
    const [{ Directory, Filesystem }, { FileTransfer }] = await Promise.all([
      this.filesystem(),
      this.transfer(),
    ]);
    // A name from outside must not lead out of the folder.
    const path = `Download/${name.replaceAll('/', '_')}`;
    const { uri } = await calling(Filesystem.getUri({ directory: Directory.ExternalStorage, path }));
    await calling(FileTransfer.downloadFile({ url, path: uri }));
    return uri;
  }

  async open(file: string, type: string): Promise<void> {
    const { FileOpener } = await this.opener();
    await calling(FileOpener.open({ filePath: file, contentType: type }));
  }

  async read(file: string): Promise<Blob> {
    const { Capacitor } = await this.core();
    const answer = await calling(fetch(Capacitor.convertFileSrc(file)));
    if (!answer.ok) throw new DeviceError('FAILED', `There is no file ${file}`);
    const blob = await answer.blob();
    // Android tells the type of a chosen picture from its bytes, but doesn't know those of a PDF document.
    return blob.type ? blob : new Blob([blob], { type: 'application/pdf' });
  }

  async getInfo(file: string): Promise<FileInfo> {
    const { Filesystem } = await this.filesystem();
    const { name, size } = await calling(Filesystem.stat({ path: file }));
    return { name, size };
  }

  async choosePdf(): Promise<string> {
    const { FilePicker } = await this.picker();
    const { files } = await calling(FilePicker.pickFiles({ types: ['application/pdf'], limit: 1 }));
    if (!files[0]?.path) throw new DeviceError('CANCELLED', 'Nothing was chosen');
    return files[0].path;
  }
}
