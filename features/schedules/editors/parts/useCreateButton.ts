import { useState } from 'react';

/** Whether the create button shows its choices. It folds when nothing is selected any more. */
export function useCreateButton(selectCell: number) {
  const [craBtnSpread, setSpread] = useState(false);
  if (selectCell === 0 && craBtnSpread) setSpread(false);
  return { craBtnSpread, toggleEditorBtn: () => setSpread(!craBtnSpread) };
}
