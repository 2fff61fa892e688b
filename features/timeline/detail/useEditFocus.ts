import { useEffect, useRef } from 'react';
import type { FlatList, TextInput } from 'react-native';
import type { TimeLineComment } from '#/domain/posts/timeLinePost';
import { isIOS } from '#/platform/device';

const focusDelay = 100;
/** Until the keyboard has risen. */
const scrollDelay = 500;

/** Brings the caret into the comment that is being edited, and on iOS that comment above the keyboard. */
export function useEditFocus(editedIndex: number) {
  const listRef = useRef<FlatList<TimeLineComment>>(null);
  const editFieldRef = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const index = useRef(editedIndex);
  useEffect(() => {
    index.current = editedIndex;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  function scrollToEdited(): void {
    if (index.current >= 0) listRef.current?.scrollToIndex({ index: index.current, viewOffset: 130 });
  }

  function focusEditField(): void {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (!editFieldRef.current) return;
      editFieldRef.current.focus();
      if (isIOS) timer.current = setTimeout(scrollToEdited, scrollDelay);
    }, focusDelay);
  }

  return { listRef, editFieldRef, focusEditField };
}
