import { h, type FunctionalComponent, type VNode } from '@stencil/core';

interface Step {
  /** "done" colours the dot and the line that leads there, "big" is a larger dot, "current" is where the process is. */
  look: Record<string, boolean | undefined>;
  /** How far the line that leads there is coloured, in percent. */
  filled?: number;
  /** What the dot holds. */
  content?: VNode | false;
}

/** One for each step, or nothing where it has none. */
type Texts = (VNode | false | null | undefined)[];

/**
 * The steps of a process as a row of dots, joined by lines. Texts stand above and below their dots, each in its own part
 * of the row. Where the window hasn't room for them, the row scrolls.
 */
export const Stepper: FunctionalComponent<{
  steps: Step[];
  /** What those hear who don't see the dots, such as "2/5". */
  label: string;
  above?: Texts;
  below?: Texts;
}> = ({ steps, label, above = [], below = [] }) => {
  const texts = Math.max(above.filter(Boolean).length, below.filter(Boolean).length);
  return (
    <div class="stepper">
      <div class="stepper-rows" style={{ '--texts': String(texts) }}>
        <StepTexts texts={above} />
        <div class="dots" role={steps.some(({ content }) => content) ? 'group' : 'img'} aria-label={label}>
          {steps.map(({ look, filled = look['done'] ? 100 : 0, content }) => (
            <span
              class={{ ...look, step: true }}
              style={{ '--filled': `${filled}%` }}
              ref={look['current'] ? show : undefined}
            >
              <span class="dot">{content}</span>
            </span>
          ))}
        </div>
        <StepTexts texts={below} />
      </div>
    </div>
  );
};

/** Scrolls to a step that has become the current one, as soon as its row can be seen. */
function show(step: HTMLElement | undefined): void {
  const row = step?.closest('.stepper');
  if (row) waiting.observe(row);
}

const waiting = new ResizeObserver((entries) => {
  for (const { target: row } of entries) {
    const step = row.querySelector<HTMLElement>('.current');
    if (!step || !row.clientWidth) continue;
    row.scrollLeft = step.offsetLeft + step.offsetWidth - row.clientWidth / 2;
    waiting.unobserve(row);
  }
});

/** All have equal parts of the row, as far as each keeps the part that it would have if every step had a text. */
const StepTexts: FunctionalComponent<{ texts: Texts }> = ({ texts }) => {
  const shown = texts.flatMap((text, step) => (text ? { text, step } : []));
  const starts = shown.map(({ step }, index) => {
    const equal = (index / shown.length) * texts.length;
    return Math.min(step, Math.max((shown[index - 1]?.step ?? -1) + 1, equal)) / texts.length;
  });
  return (
    <div class="texts">
      {shown.map(({ text, step }, index) => {
        const place = step / (texts.length - 1) || 0;
        const start = starts[index];
        const width = (starts[index + 1] ?? 1) - start;
        const dot = `calc(${(100 * (place - start)) / width}cqw + ${0.5 - place} * var(--dot-size))`;
        return (
          <div
            class={{ 'at-start': place === 0, 'at-end': place === 1 }}
            style={{ width: `${100 * width}%`, '--dot': dot }}
          >
            {text}
          </div>
        );
      })}
    </div>
  );
};

export interface StepperStep {
  /** "active" for the current step, "compiled" for one that is done. */
  status?: string;
  id?: string | number;
  text?: string;
  topText?: string;
  bottomText?: string;
  /** How far the process has come on its way to this step, in percent. */
  progress?: number;
}

/** The step that the page marks, or else the first that isn't done, or else the last. */
export function currentStep(steps: StepperStep[]): number {
  const current =
    steps.find(({ status }) => status === 'active') ??
    steps.find(({ status }) => status !== 'compiled') ??
    steps.at(-1);
  return steps.findIndex((step) => step === current);
}

/** The background that a wizard names by its `colorBg`. */
export const wizardColour = (name: string | undefined): string =>
  name === 'transparent' ? name : name === 'grey' ? '#EBEBEB' : '#FFFFFF';
