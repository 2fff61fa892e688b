import type { TextInputProps } from 'react-native';

/**
 * react-native-web selects the text a moment after the focus, because a click would set the caret again. On a busy
 * machine the first keys may come before that, and the next one would replace them. So a key cancels the late
 * selection.
 */
export function selectOnFocus(onFocus: TextInputProps['onFocus']): TextInputProps {
  return {
    onFocus(event) {
      onFocus?.(event);
      const field = event.target as unknown as HTMLInputElement;
      field.select();
      const late = setTimeout(() => document.activeElement === field && field.select());
      for (const name of ['keydown', 'input']) field.addEventListener(name, () => clearTimeout(late), { once: true });
    },
  };
}
