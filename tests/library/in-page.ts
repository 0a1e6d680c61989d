/** What the sweep runs in the page: each function is sent there alone, so none may use anything around it. */
declare global {
  interface Window {
    /** What the library has started: timers, and listeners on what outlives a tag; each with its delay. */
    running: Map<string, number>;
    /** The elements below one, those in shadow roots too. */
    deep(root: ParentNode): Element[];
    /** Resolves once nothing is left to draw or to move. */
    atRest(): Promise<void>;
    raised: unknown[];
  }
}

/** Keeps count of what the library starts, tells when all is at rest, and lets no tap lead away. */
export function watch(): void {
  const running = (window.running = new Map<string, number>());
  const ofLibrary = () => new Error().stack?.includes('/showcase/library/');

  for (const [start, stop] of [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
  ] as const) {
    const [original, clear] = [window[start].bind(window) as typeof setTimeout, window[stop].bind(window)];
    const name = (id: unknown) => `${start} ${id}`;
    Object.assign(window, {
      [start]: (handler: () => void, delay = 0, ...rest: []) => {
        const id = original(
          () => {
            if (start === 'setTimeout') running.delete(name(id));
            handler();
          },
          delay,
          ...rest,
        );
        if (ofLibrary()) running.set(name(id), start === 'setTimeout' ? delay : Infinity);
        return id;
      },
      [stop]: (id: number) => {
        running.delete(name(id));
        clear(id);
      },
    });
  }

  const listeners: unknown[] = [];
  const name = (type: string, listener: unknown) => {
    if (!listeners.includes(listener)) listeners.push(listener);
    return `${type} listener ${listeners.indexOf(listener)}`;
  };
  for (const target of [window, document]) {
    const [add, remove] = [target.addEventListener.bind(target), target.removeEventListener.bind(target)];
    Object.assign(target, {
      addEventListener: (type: string, listener: () => void, options?: object) => {
        // Without a listener the call only asks what the browser can do.
        if (listener && ofLibrary()) running.set(name(type, listener), Infinity);
        add(type, listener, options);
      },
      removeEventListener: (type: string, listener: () => void, options?: object) => {
        running.delete(name(type, listener));
        remove(type, listener, options);
      },
    });
  }

  window.deep = (root) =>
    [...root.querySelectorAll(':not(style)')].flatMap((element) => [
      element,
      ...(element.shadowRoot ? window.deep(element.shadowRoot) : []),
    ]);
  const isComing = (element: Element): boolean =>
    element instanceof HTMLImageElement
      ? !element.complete
      : element.ariaBusy === 'true' ||
        (element.localName.includes('-') && !element.classList.contains('hydrated'));
  const endMotion = (root: Document | ShadowRoot): void => {
    for (const animation of root.getAnimations()) {
      if (animation.effect?.getComputedTiming().endTime !== Infinity) animation.finish();
    }
  };
  window.atRest = async () => {
    const limit = performance.now() + 10_000;
    let look = '';
    for (let calmFrames = 0; calmFrames < 2; calmFrames++) {
      if (performance.now() > limit) throw new Error('The tag never comes to rest.');
      await new Promise(requestAnimationFrame);
      const elements = window.deep(document);
      new Set(elements.map((element) => element.getRootNode() as Document)).forEach(endMotion);
      const next = elements.map((element) => ['class', 'style'].map((name) => element.getAttribute(name)));
      // A clock goes on for ever, a second or a little less at a time.
      const isTimed = [...running.values()].some((delay) => delay < 900);
      if (String(next) !== look || isTimed || elements.some(isComing)) calmFrames = -1;
      look = String(next);
    }
  };

  // A script that an address brings along still runs.
  navigation.addEventListener('navigate', (event) => {
    if (event.info !== 'sweep') event.preventDefault();
  });
  window.open = (address = '') => {
    location.assign(address);
    return null;
  };
  const openHere = (event: Event) => {
    for (const part of event.composedPath()) if (part instanceof HTMLAnchorElement) part.target = '';
  };
  document.addEventListener('click', openHere, { capture: true });
}

export async function findFaults() {
  const { axe } = window as unknown as { axe: typeof import('axe-core') };
  const frames = [...document.querySelectorAll('.frame')];
  const frameOf = (element: Element | undefined): number => {
    const frame = element?.closest('.frame');
    if (frame || !element) return frames.indexOf(frame as Element);
    return frameOf((element.getRootNode() as ShadowRoot).host);
  };
  const { violations } = await axe.run('main', {
    resultTypes: ['violations'],
    elementRef: true,
    // The samples of a tag are alike.
    rules: { 'landmark-unique': { enabled: false } },
  });
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ element, html }) => ({ frame: frameOf(element), id, help, html })),
  );
}

/** The samples that fit into a block, but stand out of their place once it is a grid. */
export function findTooWide(): number[] {
  const frames = [...document.querySelectorAll<HTMLElement>('.frame')];
  const widths = () => frames.map((frame) => frame.firstElementChild?.getBoundingClientRect().width ?? 0);
  const layOut = (display: string) => frames.forEach(({ style }) => (style.display = display));

  const inBlock = widths();
  layOut('grid');
  const inGrid = widths();
  layOut('');
  return [...frames.keys()].filter(
    (index) => inGrid[index] > Math.max(inBlock[index], frames[index].clientWidth) + 1,
  );
}

export function listen(element: Element, event: string): void {
  const raised: unknown[] = (window.raised = []);
  element.addEventListener(event, ({ detail }: CustomEventInit) => {
    raised.push(detail instanceof Event ? 'the tap' : detail);
  });
}

export async function removeAndReturn() {
  const main = document.querySelector('main') as HTMLElement;
  const section = main.firstElementChild as HTMLElement;
  const drawing = () =>
    window.deep(section).map((element) => `${element.localName} ${element.getAttribute('class')}`);

  await window.atRest();
  const before = drawing();
  section.remove();
  await new Promise(requestAnimationFrame);
  const left = [...window.running.keys()];
  main.append(section);
  await window.atRest();
  main.prepend(section);
  await window.atRest();
  return { left, before, after: drawing() };
}

export async function drawBare({ tag, names }: { tag: string; names: string[] }): Promise<void> {
  const none = Object.fromEntries(names.map((name) => [name, null]));
  const waiting = Object.assign(document.createElement(tag), none);
  document.querySelector('main')?.append(document.createElement(tag), waiting);
  await window.atRest();
}

interface Attack {
  tag: string;
  properties: [name: string, kind: string][];
  /** The properties of each sample. */
  given: Record<string, unknown>[];
}

/**
 * Gives the tag texts that run where they are taken for markup or for a link, and that ask for a picture where they
 * leave the `url(…)` they are put into; then taps whatever can be tapped. Answers the properties that let one through.
 */
export async function attack({ tag, properties, given }: Attack): Promise<string[]> {
  const main = document.querySelector('main') as HTMLElement;
  const attacked: Record<string, unknown> = Object.assign(window, { attacked: {} }).attacked;

  // Besides the samples: all texts at once, and the first sample with each text that none of them names.
  const values = (kinds: string[], value: (kind: string) => unknown) =>
    Object.fromEntries(
      properties.filter(([, kind]) => kinds.includes(kind)).map(([name, kind]) => [name, value(kind)]),
    );
  const texts = values(['text', 'any', 'object'], (kind) => (kind === 'object' ? Array(12).fill('') : ''));
  const unnamed = Object.entries(texts).filter(([name]) => !given.some((sample) => name in sample));
  const added: typeof given = [
    texts,
    { ...texts, ...values(['boolean'], () => true) },
    ...unnamed.map(([name, value]) => ({ ...given[0], [name]: value })),
  ];
  const elements = [
    ...[...document.querySelectorAll('.frame')].map((frame) => frame.querySelector(tag)),
    ...added.map(() => main.appendChild(document.createElement(tag))),
  ];

  const poison = (value: unknown, text: string): unknown => {
    if (typeof value === 'string') return value === '@frame' ? main : text;
    if (Array.isArray(value)) return value.map((inner) => poison(inner, text));
    if (value === null || typeof value !== 'object') return value;
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, poison(inner, text)]));
  };
  for (const quote of ['', '"', "'"]) {
    for (const [index, properties] of [...given, ...added].entries()) {
      for (const [name, value] of Object.entries(properties)) {
        const script = `attacked.${name}=1`;
        const text = `JavaScript:${script}//<img/src/onerror=${script}>${quote}),url(${quote}/attacked.${name}`;
        Object.assign(elements[index] ?? {}, { [name]: poison(value, text) });
      }
    }
    await window.atRest();
    for (const element of window.deep(main)) {
      const [, ...pictures] = getComputedStyle(element).backgroundImage.split(
        `url("${location.origin}/attacked.`,
      );
      for (const picture of pictures) attacked[picture.slice(0, picture.indexOf('"'))] = 1;
    }
  }

  for (const element of window.deep(document.body)) {
    if (element instanceof HTMLElement && element.matches('a, button')) element.click();
  }
  await window.atRest();
  return Object.keys(attacked);
}
