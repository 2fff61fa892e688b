/** Runs in the page before the app: times are taken there, where the road to the browser adds nothing to them. */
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

/** The browser's own note of a reply's end can be later than the moment at which the app had its text. */
const handedOver: { name: string; responseEnd: number }[] = [];
const readText = Response.prototype.text;
Response.prototype.text = async function (this: Response) {
  const text = await readText.call(this);
  handedOver.push({ name: this.url, responseEnd: performance.now() });
  return text;
};

const stopwatch = {
  /** Notes when this text is next put on the screen. */
  lookFor: (text: string) => void sightings.set(text, undefined),
  sighting: (text: string) => sightings.get(text),
  /** When the last reply before that moment had come, of the calls whose address fits the pattern. */
  replyAt(pattern: string, before: number): number | undefined {
    const lastOf = (replies: { name: string; responseEnd: number }[]) =>
      replies.findLast(({ name, responseEnd }) => new RegExp(pattern).test(name) && responseEnd <= before)?.responseEnd;
    const moments = [lastOf(loads()), lastOf(handedOver)].filter((moment) => moment !== undefined);
    return moments.length > 0 ? Math.min(...moments) : undefined;
  },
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
