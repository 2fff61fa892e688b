import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { SliderProps } from './Slider';

export type { SliderProps };

/**
 * The browser's own slider: the library's version for browsers cannot be moved with the keyboard and has no value to
 * read out.
 */
export function Slider(slider: SliderProps) {
  const { minimum = 0, maximum, value, thumb } = slider;
  if (!thumb) return <RangeInput {...slider} />;
  // Only a style sheet could give the browser's slider a picture. So the slider lies, invisible, over the picture.
  const share = (value - minimum) / (maximum - minimum);
  const place = {
    width: thumb.size,
    height: thumb.size,
    left: `${100 * share}%`,
    marginLeft: -share * thumb.size,
  } as const;
  return (
    <View style={styles.frame}>
      <Image source={thumb.image} style={[styles.thumb, place]} />
      <View style={styles.unseen}>
        <RangeInput {...slider} />
      </View>
    </View>
  );
}

function RangeInput({
  minimum = 0,
  maximum,
  step,
  value,
  color,
  accessibilityLabel,
  onChange,
  onRelease,
}: SliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const chosen = useRef(0);
  const release = useEffectEvent(() => onRelease?.(chosen.current));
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
      min={minimum}
      max={maximum}
      step={step ?? 'any'}
      value={value}
      onChange={({ target }) => onChange((chosen.current = target.valueAsNumber))}
      style={{ margin: 0, height: 32, accentColor: color }}
    />
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'center' },
  thumb: { position: 'absolute' },
  unseen: { opacity: 0 },
});
