import type { TextInputProps } from 'react-native';

/**
 * The toolkit selects a moment after the focus, because a click would set the caret again. On a busy machine that takes
 * in the first keys typed, and the next one wipes them: here a key calls the late selection off.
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
