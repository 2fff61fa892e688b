/** The ways in which a back end can treat a call. A test asks for one in a header of the call. */
export const modes = ['answered', 'refused', 'dropped', 'odd', 'bare'] as const;
export type Mode = (typeof modes)[number];

export const modeHeader = 'x-played-mode';

export const refusal = { success: false, return_code: 400, return_message: '요청을 처리할 수 없습니다.' };

const envelope = ['success', 'return_code', 'return_message'];

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function mapMembers(record: object, change: (value: unknown, name: string) => unknown): object {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]));
}

/** Keeps the shape, with null for every text, number and flag. A list gets a null and hollow rows before its real ones. */
function odd(value: unknown): unknown {
  if (isRecord(value)) return mapMembers(value, odd);
  if (!Array.isArray(value)) return null;
  const [first] = value as unknown[];
  const hollowRows = isRecord(first) ? [odd(first), mapMembers(first, () => null), {}] : [];
  return [null, ...hollowRows, ...(value as unknown[])];
}

/** A successful reply as the mode has it: `odd` has holes all through it, `bare` nothing but null beside its envelope. */
export function spoil(reply: unknown, mode: Mode): unknown {
  if ((mode !== 'odd' && mode !== 'bare') || typeof reply !== 'object' || reply === null) return reply;
  if (Array.isArray(reply)) return mode === 'odd' ? odd(reply) : [];
  return mapMembers(reply, (value, name) => {
    if (envelope.includes(name)) return value;
    return mode === 'odd' ? odd(value) : null;
  });
}
