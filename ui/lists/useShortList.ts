import { useRef } from 'react';
import { Platform, type LayoutChangeEvent } from 'react-native';

/**
 * The properties of a list that may be too short to be scrolled. Such a list never reports its end, so it asks for more
 * when the user tries to move it. `onResize` is called when the height of its content has changed.
 */
export function useShortList(askForMore: () => unknown, onResize: (isShort: boolean) => void) {
  const heights = useRef({ frame: 0, content: Infinity });
  const isShort = () => heights.current.content <= heights.current.frame;

  function noticeAttempt() {
    if (isShort()) askForMore();
  }

  return {
    onTouchMove: noticeAttempt,
    ...(Platform.OS === 'web' && { onWheel: noticeAttempt }),
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      heights.current.frame = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      // Browsers measure a hidden list as 0.
      if (height === 0 || height === heights.current.content) return;
      heights.current.content = height;
      onResize(isShort());
    },
  };
}
