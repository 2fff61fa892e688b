import { useEffect, type RefObject } from 'react';
import type { ScrollView } from 'react-native';
import { loseNextClick } from '#/platform/loseNextClick';

/** So far, as a share of a slide, the mouse must pull to turn to the next one. */
const enoughToTurn = 0.15;

/** Lets the mouse pull a sideways list along, which browsers leave to fingers. */
export function useMouseDrag(scroller: RefObject<ScrollView | null>, itemWidth: number): void {
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    const goTo = (x: number) => scroller.current?.scrollTo({ x, animated: true });
    const stop = new AbortController();
    element.addEventListener('mousedown', (press) => pull(element, press, itemWidth, goTo), { signal: stop.signal });
    element.addEventListener('dragstart', (event) => event.preventDefault(), { signal: stop.signal });
    return () => stop.abort();
  }, [scroller, itemWidth]);
}

function pull(element: HTMLElement, press: MouseEvent, itemWidth: number, goTo: (x: number) => void): void {
  const start = element.scrollLeft;
  const end = new AbortController();
  let hasMoved = false;

  function move(event: MouseEvent) {
    const distance = event.clientX - press.clientX;
    if (!hasMoved && Math.abs(distance) < 5) return;
    hasMoved = true;
    // The list snaps again once it is let go.
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start - distance;
  }
  function letGo(event: MouseEvent) {
    end.abort();
    if (!hasMoved) return;
    loseNextClick(element);
    const turned = (press.clientX - event.clientX) / itemWidth;
    const slides = Math.abs(turned) < enoughToTurn ? 0 : Math.sign(turned) * Math.max(1, Math.round(Math.abs(turned)));
    goTo((Math.round(start / itemWidth) + slides) * itemWidth);
    setTimeout(() => (element.style.scrollSnapType = ''), 500);
  }

  window.addEventListener('mousemove', move, { signal: end.signal });
  window.addEventListener('mouseup', letGo, { signal: end.signal });
}
