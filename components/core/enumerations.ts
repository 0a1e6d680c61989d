/** One slot of an hour list, `hour` as hh:mm. */
export class HourEntry {
  readonly hour: string;
  selected: boolean;

  constructor(hour: string, selected: boolean) {
    this.hour = hour;
    this.selected = selected;
  }
}

/** The types by which a file gets its icon; files picked on a phone bring their extension instead. */
export const FileMimeType = {
  pdf: 'application/pdf',
  pdfMobile: '.pdf',
  word: 'application/msword',
  word2013: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  wordMobile: '.docx',
  wordMobileBis: '.doc',
  excel: 'application/vnd.ms-excel',
  excelMobile: '.xlsx',
  excel2013: '.xls',
  androidApp: 'application/vnd.android.package-archive',
  androidAppFromMobile: '.apk',
  audio: 'audio/mp3',
  audioMobile: '.mp3',
} as const;

export const StatusColor = { RED: 'red', ORANGE: 'orange', GREEN: 'green', GREY: 'grey' } as const;

/** The status letters of a trip's points; "a" and "A" are two different ones. */
export const TripMarkerCode = { TRIPSTART: 'd', ORANGE: 'F', YELLOW: 'M', GREEN: 'A', TRIPEND: 'a' } as const;

export const StepStatus = { Blocked: 0, Progress: 1, Completed: 2 } as const;

export const ActivationStatus = { Active: 0, Disabled: 1 } as const;
