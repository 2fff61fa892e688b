/** Runs in the page before the app: keeps book of the timers, frames and observers that are running. */
// The tour's watcher is put in first, so that the book gets the app's functions and not the watcher's wrappers.
import '../../tour/watcher';

type Act = (...values: unknown[]) => void;

/** By the browser's id, in words that are the same each time the same code starts one. */
const timers = new Map<number, string>();
const frames = new Map<number, string>();
const observed = new Map<object, Set<Element>>();
const players = new Set<HTMLMediaElement>();
let marked = new WeakSet<Act>();

const sketchLength = 160;
const sketch = (code: unknown) => String(code).slice(0, sketchLength);

function keepTimers(): void {
  const { setTimeout: later, clearTimeout: forget, setInterval: repeat } = window;
  window.setTimeout = ((act: Act, delay?: number, ...values: unknown[]) => {
    const id = later(() => {
      timers.delete(id);
      act(...values);
    }, delay) as unknown as number;
    timers.set(id, `timer of ${delay} ms ${sketch(act)}`);
    return id;
  }) as typeof window.setTimeout;
  window.setInterval = ((act: Act, delay?: number, ...values: unknown[]) => {
    const id = repeat(act, delay, ...values) as unknown as number;
    timers.set(id, `interval of ${delay} ms ${sketch(act)}`);
    return id;
  }) as typeof window.setInterval;
  // In a browser either of the two ends timeouts and intervals alike.
  window.clearTimeout = window.clearInterval = (id) => {
    timers.delete(id as number);
    forget(id as number);
  };
}

function keepFrames(): void {
  const { requestAnimationFrame: nextFrame, cancelAnimationFrame: cancel } = window;
  window.requestAnimationFrame = (act) => {
    const id = nextFrame((time) => {
      frames.delete(id);
      act(time);
    });
    frames.set(id, `animation frame ${sketch(act)}`);
    return id;
  };
  window.cancelAnimationFrame = (id) => {
    frames.delete(id as number);
    cancel(id);
  };
}

function keepObservers(): void {
  for (const { prototype } of [ResizeObserver, IntersectionObserver, MutationObserver]) {
    const methods = prototype as unknown as Record<string, ((element: Element, options?: object) => void) | undefined>;
    const note = (name: string, write: (observer: object, element: Element) => unknown) => {
      const method = methods[name];
      if (!method) return;
      methods[name] = function (this: object, element, options) {
        write(this, element);
        method.call(this, element, options);
      };
    };
    note('observe', (observer, element) => observed.set(observer, (observed.get(observer) ?? new Set()).add(element)));
    note('unobserve', (observer, element) => observed.get(observer)?.delete(element));
    note('disconnect', (observer) => observed.delete(observer));
  }
}

function keepPlayers(): void {
  const { play } = HTMLMediaElement.prototype;
  HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
    players.add(this);
    return play.call(this);
  };
}

/** Only the browser's tools can list listeners: they hand their function in. */
type ListListeners = (target: EventTarget) => Record<string, { listener: unknown }[]>;

function listeners(list: ListListeners): string[] {
  const lasting = { window, document, body: document.body, viewport: visualViewport! };
  return Object.entries(lasting).flatMap(([name, target]) =>
    Object.entries(list(target)).flatMap(([event, found]) =>
      found.map(({ listener }) => `listener for ${event} on ${name} ${sketch(listener)}`),
    ),
  );
}

/** An observer that watches a part of an open scene is still in use, and does not count. */
const observers = () =>
  [...observed].flatMap(([observer, elements]) =>
    [...elements]
      .filter((element) => !element.isConnected || !element.closest?.('#root *'))
      .map((element) => `${observer.constructor.name} of ${element.nodeName}`),
  );

const ledger = {
  running: (list: ListListeners): string[] => [
    ...timers.values(),
    ...frames.values(),
    ...observers(),
    ...listeners(list),
    ...[...players].filter(({ paused }) => !paused).map(() => 'sound'),
    ...(window.host.phone.isScanning ? ['Bluetooth scan'] : []),
  ],
  mark: (functions: Act[]) => void (marked = new WeakSet(functions)),
  /** Counts those of the functions that are marked, by their code. */
  countMarked(functions: Act[]): Record<string, number> {
    const counts = new Map<string, number>();
    for (const one of functions) {
      if (typeof one !== 'function' || !marked.has(one)) continue;
      const code = `function ${Function.prototype.toString.call(one).slice(0, sketchLength)}`;
      counts.set(code, (counts.get(code) ?? 0) + 1);
    }
    marked = new WeakSet();
    return Object.fromEntries(counts);
  },
};

declare global {
  interface Window {
    ledger: typeof ledger;
  }
}

if (window.parent === window) {
  window.ledger = ledger;
  keepTimers();
  keepFrames();
  keepObservers();
  keepPlayers();
}
