import { DeviceError } from '../device-error';
import { type FileInfo, Files } from '../files';
import { calling } from './plugin';

/** The plugin's code for a file that it can't open. */
const FILE_REFUSED = 'OS-PLUG-FLTR-0007';

export class NativeFiles extends Files {
  protected readonly core = () => import('@capacitor/core');
  protected readonly filesystem = () => import('@capacitor/filesystem');
  protected readonly transfer = () => import('@capacitor/file-transfer');
  protected readonly opener = () => import('@capacitor-community/file-opener');
  protected readonly picker = () => import('@capawesome/capacitor-file-picker');

  async download(url: string, name: string): Promise<string> {
    // A name from outside must not lead out of the folder.
    const safeName = name.replaceAll('/', '_');
    try {
      return await this.save(url, safeName);
    } catch (error) {
      // Android lets no app write over what an earlier installation of it has saved.
      const { cause } = error as { cause?: { code?: string } };
      if (cause?.code !== FILE_REFUSED) throw error;
      const now = new Date().toISOString().slice(0, 19).replace(/\D/g, '');
      return this.save(url, safeName.replace(/(\.\w+)?$/, `_${now}$1`));
    }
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
    // Android tells a type only by the ending of the address, and that of a chosen document may have none.
    const isPdf = !blob.type && (await blob.slice(0, 1024).text()).includes('%PDF-');
    return isPdf ? new Blob([blob], { type: 'application/pdf' }) : blob;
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

  private async save(url: string, name: string): Promise<string> {
    const [{ Directory, Filesystem }, { FileTransfer }] = await Promise.all([
      this.filesystem(),
      this.transfer(),
    ]);
    const { uri } = await calling(
      Filesystem.getUri({ directory: Directory.ExternalStorage, path: `Download/${name}` }),
    );
    await calling(FileTransfer.downloadFile({ url, path: uri }));
    return uri;
  }
}
