import { useState } from 'react';
import { ignoreFailure } from '#/core/failures';

/** Settles with the record, or with nothing when the call failed or a newer one for the same record was begun. */
export type LoadRecord<Records> = <Name extends keyof Records>(
  name: Name,
  request: () => Promise<Records[Name]>,
) => Promise<Records[Name] | undefined>;

/**
 * For a screen that is put together from many records, some of which hang on others. Each is shown as it arrives and
 * fails alone, keeping what it was; a record that has never loaded is missing.
 */
export function useRecords<Records extends object>() {
  const [records, setRecords] = useState<Partial<Records>>({});
  const [failed, setFailed] = useState<readonly (keyof Records)[]>([]);
  const [newestTurns] = useState(() => new Map<keyof Records, symbol>());

  /** Takes what a save has answered with; a load that is still under way is then too old to count. */
  function put<Name extends keyof Records>(name: Name, record: Records[Name]): void {
    newestTurns.delete(name);
    setRecords((before) => ({ ...before, [name]: record }));
    setFailed((names) => (names.includes(name) ? names.filter((other) => other !== name) : names));
  }

  const load: LoadRecord<Records> = (name, request) => {
    const turn = Symbol();
    newestTurns.set(name, turn);
    return request().then(
      (record) => {
        if (newestTurns.get(name) !== turn) return undefined;
        put(name, record);
        return record;
      },
      (reason: unknown) => {
        if (newestTurns.get(name) === turn) setFailed((names) => [...names, name]);
        return ignoreFailure(reason);
      },
    );
  };

  return { records, failed, load, put };
}
