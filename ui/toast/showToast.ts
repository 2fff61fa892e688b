import { showPlatformToast } from '#/platform/toast';

let draw: ((message: string) => void) | undefined;

/** The app's root draws toasts where the platform has none. */
export function drawToastsWith(drawToast: (message: string) => void): () => void {
  draw = drawToast;
  return () => {
    draw = undefined;
  };
}

/** A short line that confirms something and goes by itself. A position may be given and changes nothing. */
export function showToast(message: string, _position?: unknown): void {
  if (showPlatformToast) showPlatformToast(message);
  else draw?.(message);
}
