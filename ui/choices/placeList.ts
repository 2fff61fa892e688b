import { Dimensions, type ViewStyle } from 'react-native';

interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Place {
  frame: ViewStyle;
  list: ViewStyle;
}

const highestList = 320;
const gap = 4;

/** Where a list belongs that opens from a field: on the side with more room, unless it fits below. */
export function placeList({ left, top, width, height }: Box): Place {
  const window = Dimensions.get('window');
  const roomBelow = window.height - top - height - gap;
  const isBelow = roomBelow >= highestList || roomBelow >= top;
  const maxHeight = Math.min(highestList, (isBelow ? roomBelow : top) - 2 * gap);
  // Both places are measured from the top edge: the window height that a phone reports may leave out its navigation
  // bar.
  const frame: ViewStyle = isBelow
    ? { justifyContent: 'flex-start', paddingTop: top + height + gap }
    : { justifyContent: 'flex-end', position: 'absolute', top: 0, left: 0, right: 0, height: top - gap };
  return { frame: { ...frame, paddingLeft: left }, list: { width, maxHeight } };
}
