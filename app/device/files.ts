export interface FileInfo {
  name: string;
  /** In bytes. */
  size: number;
}

/** Files on the phone, each named by its local URL. */
export abstract class Files {
  /** Saves what `url` answers into the phone's Download folder and gives the URL of the saved file. */
  abstract download(url: string, name: string): Promise<string>;
  /** Opens a file in the app that the phone has for its type. */
  abstract open(file: string, type: string): Promise<void>;
  abstract read(file: string): Promise<Blob>;
  abstract getInfo(file: string): Promise<FileInfo>;
  /** Lets the user choose a PDF document; fails with `CANCELLED` when none is chosen. */
  abstract choosePdf(): Promise<string>;
}
