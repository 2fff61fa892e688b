/** Runs in the page before the app: knows what the app still waits for, and reads what stands on the screen. */
import { modeHeader, type Mode } from '../../standin/replyModes';

/** Longer timers are clocks, polls and toasts, which nobody waits for. */
const shortTimer = 600;
/** After this long without a call, what still moves is taken for something that always does. */
const endlessMotion = 2000;

const { setTimeout: later, clearTimeout: forget, requestAnimationFrame: nextFrame, cancelAnimationFrame } = window;
const { fetch: send } = window;

const timers = new Set<number>();
const frames = new Set<number>();
let loads = 0;
let lastLoadAt = 0;
let aim: { key: string; mode: Mode } | undefined;
let hasArrived = false;
/** How many timers in a row have led to the one that is running. */
let timerDepth = 0;
let movesForEver = false;

/** Gives a promise of its own, so that a rejection which the app leaves unhandled still counts as such. */
function watchLoad<Result>(load: Promise<Result>): Promise<Result> {
  const end = () => {
    loads--;
    lastLoadAt = performance.now();
  };
  loads++;
  load.then(end, end);
  return load.then((result) => result);
}

/** The app's own reading is watched: a copy of a long body would cost the page more than all the app does with it. */
function watchReading<Name extends string>(reader: Record<Name, () => Promise<unknown>>, ...names: Name[]): void {
  for (const name of names) {
    const read = reader[name];
    reader[name] = function (this: unknown) {
      return watchLoad(read.call(this));
    };
  }
}

function isAtAim(): boolean {
  hasArrived ||= aim !== undefined && window.host.scenes().includes(aim.key);
  return hasArrived;
}

function watch(): void {
  window.fetch = (address, options) => {
    const headers = new Headers(options?.headers);
    const isMarked = !(address instanceof Request) && isAtAim();
    if (isMarked) headers.set(modeHeader, aim!.mode);
    return watchLoad(send(address, isMarked ? { ...options, headers } : options));
  };
  watchReading(Response.prototype, 'text', 'json', 'blob', 'arrayBuffer');
  watchReading(ReadableStreamDefaultReader.prototype, 'read');
  window.setTimeout = ((act: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) => {
    const depth = timerDepth + 1;
    const id = later(() => {
      timers.delete(id);
      timerDepth = depth;
      try {
        act(...values);
      } finally {
        timerDepth = 0;
      }
    }, delay) as unknown as number;
    // One that keeps setting itself again is a poll too.
    if (delay <= shortTimer && depth < 4) timers.add(id);
    return id;
  }) as typeof window.setTimeout;
  window.clearTimeout = (id) => {
    timers.delete(id as number);
    forget(id as number);
  };
  window.requestAnimationFrame = (act) => {
    const id = nextFrame((time) => {
      frames.delete(id);
      act(time);
    });
    frames.add(id);
    return id;
  };
  window.cancelAnimationFrame = (id) => {
    frames.delete(id as number);
    cancelAnimationFrame(id);
  };
  new MutationObserver((changes) => {
    if (window.host) isAtAim();
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(node instanceof HTMLScriptElement) || !node.src || !node.async) continue;
      void watchLoad(new Promise((end) => ['load', 'error'].forEach((event) => node.addEventListener(event, end))));
    }
  }).observe(document, { childList: true, subtree: true });
}

const idle = () => new Promise((resolve) => nextFrame(() => requestIdleCallback(resolve, { timeout: 500 })));

/** Settles when no call, script, short timer or animation has been under way for two idle moments in a row. */
async function untilQuiet(): Promise<boolean> {
  const start = performance.now();
  for (let calm = 0; calm < 2;) {
    await idle();
    const now = performance.now();
    if (now - start > 30_000) return false;
    const isMoving = timers.size + frames.size > 0;
    const waited = now - Math.max(start, lastLoadAt);
    const isWorthWaiting = isMoving && waited < (movesForEver ? shortTimer : endlessMotion);
    movesForEver = isMoving && (movesForEver || waited >= endlessMotion);
    calm = loads > 0 || isWorthWaiting ? 0 : calm + 1;
  }
  return true;
}

const isShown = (element: Element) => element.checkVisibility() && !element.closest('[inert]');
const shown = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].filter(isShown);

/** What the user can read, or have read out, on the top scene and above it. */
function texts(): string[] {
  const own = (element: Element) =>
    [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
  return [
    ...shown('body *').flatMap((element) => (own(element) ? [element.textContent] : [])),
    ...shown('[aria-label]').map((element) => element.ariaLabel ?? ''),
    ...(shown('input, textarea') as HTMLInputElement[]).flatMap(({ value, placeholder }) => [value, placeholder]),
  ];
}

const watcher = {
  /** From the moment this scene opens, all calls ask the back ends for that mode. */
  aimAt(key: string, mode: Mode) {
    aim = { key, mode };
    hasArrived = false;
  },
  isAtAim,
  untilQuiet,
  texts,
  hasVeil: () => shown('[role=progressbar][aria-live]').length > 0,
  /** A bar or ring that shows a value is no spinner. */
  hasSpinner: () => shown('[role=progressbar]:not([aria-valuenow]):not([aria-valuetext])').length > 0,
  hasPictures: () => [...document.images].every(({ complete }) => complete) && document.fonts.status === 'loaded',
};

declare global {
  interface Window {
    watcher: typeof watcher;
  }
}

if (window.parent === window) {
  window.watcher = watcher;
  watch();
}
