import { numberOf } from '#/core/serverValues';
import { LIMIT_WRONG_PASSWORD_COUNT } from './passcodeStatus';

const wrongPasscode = 3000;
const suspended = 1319;

/** The count is that of wrong tries in a row; a suspension may come without it. */
export type RefusedLogin = { kind: 'wrong'; wrongCount: number } | { kind: 'suspended'; wrongCount?: number };

/** Nothing for any other failure, of which the user has been told already. */
export function refusedLogin(reason: unknown): RefusedLogin | undefined {
  if (typeof reason !== 'object' || reason === null) return undefined;
  const { return_code: code, data } = reason as { return_code?: unknown; data?: unknown };
  const wrongCount = numberOf(data);
  if (code === wrongPasscode) return { kind: 'wrong', wrongCount };
  if (code !== suspended && wrongCount < LIMIT_WRONG_PASSWORD_COUNT) return undefined;
  return { kind: 'suspended', wrongCount: wrongCount || undefined };
}

export const countSuffix = (count = 0) => (count > 0 ? `(${count}/${LIMIT_WRONG_PASSWORD_COUNT})` : '');
