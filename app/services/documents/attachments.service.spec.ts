import { TestBed } from '@angular/core/testing';
import { Camera, Files } from '../../device';
import { FailureReactions } from '../../http/failure-reactions';
import { AttachmentsService } from './attachments.service';
import { DialogService } from '../overlays/dialog.service';
import { LoadingService } from '../overlays/loading.service';

describe('An attached document', () => {
  const loader = { show: vi.fn(), hide: vi.fn() };
  const genericAddDocumentationError = vi.fn(async () => true);

  /** The phone holds one file, which the user chooses. */
  function phoneWith(file: { size: number; type: string } | null): AttachmentsService {
    const files = {
      choosePdf: async () => 'file:///contrato.pdf',
      getInfo: async () => {
        if (!file) throw new Error('There is no file');
        return { name: 'contrato.pdf', size: file.size };
      },
      read: async () => new Blob(['hola'], { type: file?.type }),
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: Camera, useValue: {} },
        { provide: Files, useValue: files },
        { provide: DialogService, useValue: { genericAddDocumentationError } },
        { provide: LoadingService, useValue: loader },
        { provide: FailureReactions, useValue: {} },
      ],
    });
    return TestBed.inject(AttachmentsService);
  }

  beforeEach(() => vi.clearAllMocks());
  afterEach(() => {
    expect(loader.show).toHaveBeenCalledTimes(1);
    expect(loader.hide).toHaveBeenCalledTimes(1);
  });

  it('may have ten million bytes, and is named after its file', async () => {
    const service = phoneWith({ size: 10_000_000, type: 'application/pdf' });
    const file = await service.openDocumentPicker();
    expect(file).toEqual({ name: 'contrato.pdf', extension: 'pdf', content: btoa('hola') });
  });

  it.each([
    [{ size: 10_000_001, type: 'application/pdf' }, 'LIMIT_EXCEEDED'],
    [{ size: 1, type: 'text/plain' }, 'TYPE_FILE'],
    [null, 'APP_NOT_SUPPORT'],
  ])('%j is refused with %s', async (file, reason) => {
    expect(await phoneWith(file).openDocumentPicker()).toBeUndefined();
    expect(genericAddDocumentationError).toHaveBeenCalledExactlyOnceWith(reason);
  });
});
