import { AppState } from 'react-native';

/** Calls back each time the app comes to the front again. Returns the way to stop. */
export function listenToReturn(onReturn: () => void): () => void {
  let wasAway = false;
  const subscription = AppState.addEventListener('change', (state) => {
    const isBack = wasAway && state === 'active';
    wasAway = state !== 'active';
    if (isBack) onReturn();
  });
  return () => subscription.remove();
}
