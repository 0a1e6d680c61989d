/** What a form control reports: the value names the emitter's field, and the event is called `tw…` after it. */
export const ControlEventKind = {
  CHANGE: 'change',
  FOCUS: 'focus',
  BLUR: 'blur',
  /** The one event that keeps its plain name. */
  UPDATE: 'update',
  KEY_DOWN: 'keyDown',
  KEY_UP: 'keyUp',
  KEY_PRESS: 'keyPress',
  CLICK: 'click',
  INPUT: 'input',
  SLIDE_CHANGE: 'slideChange',
} as const;

export type ControlEventKind = (typeof ControlEventKind)[keyof typeof ControlEventKind];
