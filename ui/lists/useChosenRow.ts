import { useState } from 'react';

/**
 * The one row of a list that the user has chosen. It is kept by its id, so that no search or reload makes another row
 * the chosen one; `chosen` is nothing while that row is not among those shown.
 */
export function useChosenRow<Row, Id>(rows: readonly Row[], idOf: (row: Row) => Id) {
  const [chosenId, setChosenId] = useState<Id>();
  const isChosen = (row: Row) => chosenId !== undefined && idOf(row) === chosenId;
  return {
    chosen: rows.find(isChosen),
    chosenId,
    isChosen,
    /** Without a row nothing is chosen. */
    choose: (row?: Row) => setChosenId(row === undefined ? undefined : idOf(row)),
  };
}
