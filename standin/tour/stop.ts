/** What it takes to visit a stop of the tour, in plain values that the back ends, a page and a test can share. */
import type { SceneKey } from '#/core/scenes';
import type { PlayedPhone } from '#/platform/browserHost';

export type StopName = SceneKey | `${SceneKey}:${string}`;

/** A text presses what has that name or shows that text; a record types into the field of that name or placeholder. */
export type Step = string | { type: string; into: string };

/** One scene on the way: the steps are taken, and then it is opened unless they have done so. */
export interface Leg<Properties> {
  key: SceneKey;
  steps: Step[];
  /** Missing when the steps open the scene. */
  properties?: Properties;
  inside: Step[];
}

export interface Plan<Properties = object> {
  key: SceneKey;
  user: string;
  country: string;
  store: Record<string, string>;
  phone?: Partial<PlayedPhone>;
  /** As the list of workplaces shows it. */
  workplaceName?: string;
  /** The last one is the stop's own. */
  legs: Leg<Properties>[];
  shows: string;
  isSideways: boolean;
}

export interface CallbackCall {
  /** The property's name. */
  name: string;
  values: unknown[];
}

function pack(this: Record<string, unknown>, name: string, value: unknown): unknown {
  const original = this[name];
  if (original instanceof Date) return { $date: original.getTime() };
  if (typeof value !== 'function') return value;
  const result = (value as () => unknown)();
  return result instanceof Promise ? { $callback: true, isAsync: true } : { $callback: true, result };
}

/** The plan as it can be sent to a page. */
export function packPlan(plan: Plan): Plan<string> {
  const legs = plan.legs.map((leg) => ({ ...leg, properties: leg.properties && JSON.stringify(leg.properties, pack) }));
  return { ...plan, legs };
}

interface Packed {
  $date?: number;
  $callback?: true;
  isAsync?: true;
  result?: unknown;
}

export function unpackProperties(packed: string, onCall: (call: CallbackCall) => void): Record<string, unknown> {
  return JSON.parse(packed, (name, value: Packed | null) => {
    if (value?.$date !== undefined) return new Date(value.$date);
    if (!value?.$callback) return value;
    return (...values: unknown[]) => {
      onCall({ name, values });
      return value.isAsync ? Promise.resolve() : value.result;
    };
  }) as Record<string, unknown>;
}
