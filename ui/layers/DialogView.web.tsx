/*
 * Draws a modal dialog for browsers that takes the focus on mounting, is named by its label or
 * else its own content, and passes on Escape pressed within it.
 */
import { useEffect, useId, useRef } from 'react';
import { View } from 'react-native';
import type { DialogViewProps } from './DialogView';

/**
 * Widened to `object`, the key handler is not checked against the props of `View`.
 */
const browserProperties = (properties: object) => properties;
// The box has the focus only so that the next key reaches what is in it.
const noFrame = { outlineStyle: 'none' as 'solid' };

export function DialogView({ onEscape, accessibilityLabel, style, ...others }: DialogViewProps) {
  const view = useRef<View>(null);
  const id = useId();
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    // A field inside that has already taken the focus keeps it.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  }, []);
  return (
    <View
      {...others}
      ref={view}
      id={id}
      role="dialog"
      aria-modal
      aria-label={accessibilityLabel}
      aria-labelledby={accessibilityLabel ? undefined : id}
      tabIndex={-1}
      style={[style, noFrame]}
      {...browserProperties({
        onKeyDown: (event: { key: string }) => {
          if (event.key === 'Escape') onEscape?.();
        },
      })}
    />
  );
}
