/** Runs in the page before the app: notes, through the hook that React offers its tools, what each update has drawn. */
interface Fiber {
  memoizedProps: unknown;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

type Properties = Record<string, unknown>;

const performedWork = 1;

/** The properties of each component that was drawn, once for each time. */
const drawn: Properties[] = [];

function visit(first: Fiber | null): void {
  for (let fiber = first; fiber; fiber = fiber.sibling) {
    if (fiber.flags & performedWork) drawn.push(Object(fiber.memoizedProps) as Properties);
    if (fiber.child !== fiber.alternate?.child) visit(fiber.child);
  }
}

declare global {
  interface Window {
    drawn: Properties[];
  }
}

window.drawn = drawn;
Reflect.set(window, '__REACT_DEVTOOLS_GLOBAL_HOOK__', {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => visit(root.current),
});

export {};
