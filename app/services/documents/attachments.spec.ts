import { TestBed } from '@angular/core/testing';
import { firstValueFrom, toArray } from 'rxjs';
import { provideDevice } from '../../device';
import { SteerableDevice } from '../../device/browser/steerable-device';
import { CameraService } from './camera.service';
import { DocumentPicker } from './document-picker';
import { FileService } from './file.service';

describe('What an agent attaches', () => {
  const picture = new File([new Uint8Array([0xff, 0xd8, 0xff, 0xe0])], 'fachada.jpg', { type: 'image/jpeg' });
  const pictureAsText = 'data:image/jpeg;base64,/9j/4A==';
  const contract = new File(['%PDF-1.7'], 'contrato.pdf', { type: 'application/pdf' });
  let device: SteerableDevice;

  beforeEach(() => {
    localStorage.clear();
    Object.assign(window, { device: undefined });
    // jsdom names no files by URL.
    let files = 0;
    URL.createObjectURL = () => `blob:${++files}`;
    TestBed.configureTestingModule({ providers: [provideDevice()] });
    device = TestBed.inject(SteerableDevice);
  });

  it('a picture is read once, whether it comes by its URL or as a file', async () => {
    const fileService = TestBed.inject(FileService);
    device.answerWith(picture);
    const url = await TestBed.inject(CameraService).getPicture();
    expect(await fileService.getFileInfo(url)).toEqual({ name: 'fachada.jpg', size: 4 });
    for (const source of [url, picture])
      expect(await firstValueFrom(fileService.getBase64(source).pipe(toArray()))).toEqual([pictureAsText]);
  });

  it('a file that is not there fails', async () => {
    const fileService = TestBed.inject(FileService);
    await expect(fileService.getFileInfo('blob:gone')).rejects.toMatchObject({ code: 'FAILED' });
    await expect(firstValueFrom(fileService.getBase64('blob:gone'))).rejects.toMatchObject({
      code: 'FAILED',
    });
  });

  it.each(['android-tablet', 'iphone', null] as const)(
    'a document can be chosen on %s, and giving up is told from a failure',
    async (kind) => {
      device.set({ kind });
      const picker = TestBed.inject(DocumentPicker);
      device.answerWith(contract);
      expect(await TestBed.inject(FileService).getFileInfo(await picker.getFile())).toMatchObject({
        name: 'contrato.pdf',
      });
      device.answerWith(null);
      await expect(picker.getFile()).rejects.toMatchObject({ code: 'CANCELLED' });
    },
  );
});
