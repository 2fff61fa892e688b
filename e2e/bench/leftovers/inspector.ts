/** Looks into a running page with the browser's tools. */
import type { CDPSession } from 'playwright-core';

/** How many there are of each thing. */
export type Counts = Record<string, number>;

/** What there is more of than before, and by how many. */
export function surplus(before: Counts, after: Counts): Counts {
  const known = new Map(Object.entries(before));
  const changes = Object.entries(after).map(([thing, count]) => [thing, count - (known.get(thing) ?? 0)] as const);
  return Object.fromEntries(changes.filter(([, change]) => change > 0));
}

/** Timers, frames, observers, the page's listeners, sound and scans. */
export async function running(session: CDPSession): Promise<Counts> {
  const { result, exceptionDetails } = await session.send('Runtime.evaluate', {
    expression: 'ledger.running(getEventListeners)',
    includeCommandLineAPI: true,
    returnByValue: true,
  });
  if (exceptionDetails) throw new Error(`The ledger cannot be read: ${result.description}`);
  const counts: Counts = {};
  for (const thing of result.value as string[]) counts[thing] = (counts[thing] ?? 0) + 1;
  return counts;
}

/** Several times, because what the page's nodes held is only freed by the collection after theirs. */
async function collectGarbage(session: CDPSession): Promise<void> {
  for (let count = 0; count < 3; count++) await session.send('HeapProfiler.collectGarbage');
}

/** Hands the ledger all functions that garbage collection leaves. */
async function withLivingFunctions(session: CDPSession, method: 'mark' | 'countMarked'): Promise<unknown> {
  const objectGroup = 'census';
  const { result: prototype } = await session.send('Runtime.evaluate', {
    expression: 'Function.prototype',
    objectGroup,
  });
  const { objects } = await session.send('Runtime.queryObjects', {
    prototypeObjectId: prototype.objectId!,
    objectGroup,
  });
  const { result, exceptionDetails } = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: `function () { return ledger.${method}(this); }`,
    returnByValue: true,
  });
  await session.send('Runtime.releaseObjectGroup', { objectGroup });
  if (exceptionDetails) throw new Error(`The functions cannot be counted: ${result.description}`);
  return result.value;
}

/**
 * The functions that outlive `renew`, which makes all that is on the screen anew. A forgotten listener is among them,
 * whichever list, store or library holds it.
 */
export async function lastingFunctions(session: CDPSession, renew: () => Promise<void>): Promise<Counts> {
  await withLivingFunctions(session, 'mark');
  await renew();
  await collectGarbage(session);
  return (await withLivingFunctions(session, 'countMarked')) as Counts;
}

interface HeapSnapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** The engine compiles more of the scripts the longer they run, and the browser keeps its own records there. */
const notObjects = ['code', 'native', 'synthetic'];

async function sizeOfObjects(session: CDPSession): Promise<number> {
  let text = '';
  const add = ({ chunk }: { chunk: string }) => void (text += chunk);
  session.on('HeapProfiler.addHeapSnapshotChunk', add);
  await session.send('HeapProfiler.takeHeapSnapshot');
  session.off('HeapProfiler.addHeapSnapshotChunk', add);

  const { snapshot, nodes } = JSON.parse(text) as HeapSnapshot;
  const {
    node_fields: fields,
    node_types: [types],
  } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!notObjects.includes(types[nodes[node + type]!]!)) bytes += nodes[node + size]!;
  }
  return bytes / 1024;
}

export interface Memory {
  /** What the scripts' objects take, in KB. */
  heap: number;
  /** Also those that are in no page any more. */
  nodes: number;
}

export async function memory(session: CDPSession): Promise<Memory> {
  await collectGarbage(session);
  const { nodes } = await session.send('Memory.getDOMCounters');
  return { heap: await sizeOfObjects(session), nodes };
}
