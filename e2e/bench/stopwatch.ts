/** Runs in the page before the app: times taken there hold nothing of the test's own connection to the browser. */
interface Sighting {
  at: number;
  /** When the user last pressed or typed before it. */
  inputAt: number;
}

const sightings = new Map<string, Sighting | undefined>();
let inputAt = 0;

performance.setResourceTimingBufferSize(100_000);
for (const event of ['pointerup', 'keydown', 'input']) {
  addEventListener(event, ({ timeStamp }) => (inputAt = timeStamp), { capture: true });
}

new MutationObserver((changes) => {
  // A scene on the way may show the same words.
  if (window.watcher && window.host && !window.watcher.isAtAim()) return;
  const changed = changes.flatMap(({ type, target, addedNodes }) =>
    type === 'childList' ? [...addedNodes] : [target],
  );
  for (const [text, sighting] of sightings) {
    if (sighting || !changed.some((node) => node.textContent?.includes(text))) continue;
    // Laying it out is part of the wait.
    document.body.getBoundingClientRect();
    sightings.set(text, { at: performance.now(), inputAt });
  }
}).observe(document, { subtree: true, childList: true, characterData: true });

const loads = () => performance.getEntriesByType('resource') as PerformanceResourceTiming[];

/**
 * A reply is there when the browser hands its text to the app. Until then the browser itself is copying and decoding the
 * body, for longer the longer it is, in an empty page too.
 */
const replies: { address: string; askedAt: number; at: number }[] = [];
const readText = Response.prototype.text;
Response.prototype.text = async function (this: Response) {
  const askedAt = performance.now();
  const text = await readText.call(this);
  replies.push({ address: this.url, askedAt, at: performance.now() });
  return text;
};

const stopwatch = {
  /** Notes when this text is next put on the screen. */
  lookFor: (text: string) => void sightings.set(text, undefined),
  sighting: (text: string) => sightings.get(text),
  /** The last reply before that moment, of the calls whose address fits the pattern. */
  reply: (pattern: string, before: number) =>
    replies.findLast(({ address, at }) => new RegExp(pattern).test(address) && at <= before),
  scriptsBefore: (moment: number) =>
    loads().flatMap(({ name, startTime }) => (/_expo.*\.js$/.test(name) && startTime < moment ? name : [])),
  /** From the next press or key to the frame that shows its effect. */
  nextAnswer: () =>
    new Promise<number>((resolve) => {
      const end = () => resolve(performance.now() - inputAt);
      const hear = () => requestAnimationFrame(() => setTimeout(end));
      for (const event of ['pointerup', 'input']) addEventListener(event, hear, { once: true, capture: true });
    }),
  scrollToEnd() {
    const lists = [...document.querySelectorAll('#root div')].filter(
      (one) => one.scrollHeight > one.clientHeight && /auto|scroll/.test(getComputedStyle(one).overflowY),
    );
    for (const list of lists) if (!list.closest('[inert]')) list.scrollTop = list.scrollHeight;
  },
};

declare global {
  interface Window {
    stopwatch: typeof stopwatch;
  }
}

window.stopwatch = stopwatch;

export {};
