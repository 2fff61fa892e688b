import { useEffect, useEffectEvent, useRef } from 'react';
import type { SliderProps } from './Slider';

export type { SliderProps };

/** The browser's own slider: the library's form of it cannot be moved with the keyboard and has no value to read out. */
export function Slider({ maximum, value, color, accessibilityLabel, onChange, onRelease }: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const chosen = useRef(0);
  const release = useEffectEvent(() => onRelease(chosen.current));
  useEffect(() => {
    // React reports every movement as a change; the browser's own event of that name comes on release.
    const stop = new AbortController();
    input.current?.addEventListener('change', () => release(), { signal: stop.signal });
    return () => stop.abort();
  }, []);
  return (
    <input
      ref={input}
      type="range"
      aria-label={accessibilityLabel}
      min={0}
      max={maximum}
      step="any"
      value={value}
      onChange={({ target }) => onChange((chosen.current = target.valueAsNumber))}
      style={{ margin: 0, height: 32, accentColor: color }}
    />
  );
}
