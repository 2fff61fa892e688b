import { lazy, Suspense } from 'react';
import type { ZoomAreaProps } from './ZoomingArea';

/** The code of the gestures is large, so it comes with the first picture that can be zoomed. */
const ZoomingArea = lazy(async () => ({ default: (await import('./ZoomingArea')).ZoomingArea }));

/** Fills its place. What it holds can be zoomed with two fingers, a double tap or a mouse wheel, and then moved about. */
export function ZoomArea(properties: ZoomAreaProps) {
  return (
    <Suspense>
      <ZoomingArea {...properties} />
    </Suspense>
  );
}
