/*
 * Shows one picture inside a bordered box of a given height, with a round badge on its corner that
 * calls onRemove. The picture's proportions are known only after loading, so it may be fitted a
 * second time then.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface ShownStampProps {
  uri: string;
  /** Of the square box around it. */
  side: number;
  onRemove: () => void;
}

/** The picture, fitted by its longer side, with the badge that removes it. */
export function ShownStamp({ uri, side, onRemove }: ShownStampProps) {
  // Starts as lying, so the width is fixed first. With side 350 the longer side is 310, and a
  // picture of 200 by 400 switches to height 310 once loaded. A square one stays fitted by width.
  const [isUpright, setIsUpright] = useState(false);
  const longerSide = side - 40;
  return (
    <View style={[styles.box, { height: side }]}>
      <View>
        <AutoHeightImage
          source={{ uri }}
          accessibilityLabel="전자서명 이미지"
          {...(isUpright ? { height: longerSide } : { width: longerSide })}
          defaultHeight={longerSide}
          onLoad={({ source }) => setIsUpright(source.height > source.width)}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="전자서명 이미지 제거"
          hitSlop={12}
          onPress={onRemove}
          style={styles.badge}
        >
          <View style={styles.bar} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

/**
 * Radius 10 is half of the badge's 20, which makes it a circle, hanging 6 over the corner.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: expenseColors.grey },
  badge: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Palette.noticeRed,
  },
  bar: { width: 10, height: 2, backgroundColor: Palette.white },
});
