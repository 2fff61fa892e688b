/*
 * Lays an editor for the base amount over the chart it belongs to. Two nearly opaque panels cover
 * the parent above and below a framed band, and the chart's base line stays visible through the
 * band. The typed amount, the saving and the closing belong to the baseLine passed in, so the
 * component keeps no state. The three pieces are placed from one number, depth, and must go on
 * sharing it to meet without a gap.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { AmountInput } from '#/ui/inputs/AmountInput';
import { nanumSquare, Palette } from '#/ui/theme';
import { ExpenseHomeCardStyles as cardStyles } from './ExpenseHomeCardStyles';
import type { BaseLine } from './useBaseLine';

interface BaseLineEditorProps {
  /**
   * The parent creates it with useBaseLine. Its close may be absent, and then no close button is
   * drawn.
   */
  baseLine: BaseLine;
  /** What the owner is asked to set. */
  subject: string;
  /** The distance from the top of the covered area down to the chart's base line. */
  depth: number;
}

/**
 * Used both to place the panels and as the height of the band's style, so the two stay in step.
 */
const bandHeight = 26;

/** Covers its parent but for a band in which the chart's base line shows. */
export function BaseLineEditor({ baseLine, subject, depth }: BaseLineEditorProps) {
  // Centres the band on the base line. With a depth of 100 the upper panel is 87 high, the band
  // runs from 87 to 113, and the lower panel starts at 113 and reaches the parent's bottom.
  const bandTop = depth - bandHeight / 2;
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[cardStyles.settingTopOpacity, styles.upper, { height: bandTop }]}>
        <Text style={styles.explanation}>
          {`고객님의 ${subject}을 설정해주세요.\n`}
          <Text style={styles.stressed}>설정한 기준액</Text>을 중심으로, 그래프가 생성됩니다.
        </Text>
        <Svg width={12} height={8}>
          <Path d="M0 0h12L6 8Z" fill={Palette.deepSkyBlue} />
        </Svg>
      </View>
      <View style={[styles.band, { top: bandTop }]} />
      <View style={[cardStyles.settingBottomOpacity, styles.lower, { top: bandTop + bandHeight }]}>
        <AmountInput
          accessibilityLabel={subject}
          amount={baseLine.amount}
          onChangeAmount={baseLine.setAmount}
          placeholder="기준액수 입력(예시 : 230,000,000)"
          placeholderTextColor={Palette.deepSkyBlue}
          style={styles.field}
        />
        <TouchableOpacity accessibilityRole="button" onPress={() => void baseLine.save()} style={styles.save}>
          <Text style={styles.saveText}>저장하기</Text>
        </TouchableOpacity>
      </View>
      {baseLine.close && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={strings.close}
          onPress={baseLine.close}
          style={styles.close}
        >
          <Image source={ImageAssets.btn_navi_closed} tintColor={Palette.black} style={styles.closeIcon} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Below the band the lower panel needs 128: a padding of 20, the field of 44, a gap of 20 and the
 * button of 44. The card's height while editing has to leave that much. The close button is
 * absolute and rendered last, so it lies on top of the upper panel.
 */
const styles = StyleSheet.create({
  upper: { alignItems: 'center', justifyContent: 'flex-end', gap: 6, paddingBottom: 2 },
  explanation: {
    textAlign: 'center',
    fontFamily: nanumSquare.regular,
    fontSize: 13,
    lineHeight: 19,
    color: Palette.black,
  },
  stressed: { fontFamily: nanumSquare.bold, color: Palette.deepSkyBlue, textDecorationLine: 'underline' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: bandHeight,
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
  },
  lower: { gap: 20, paddingHorizontal: 20, paddingTop: 20 },
  field: {
    height: 44,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    textAlign: 'center',
    fontFamily: nanumSquare.bold,
    fontSize: 14,
    color: Palette.deepSkyBlue,
  },
  save: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  saveText: { fontFamily: nanumSquare.bold, fontSize: 15, color: Palette.white },
  close: { position: 'absolute', top: 0, right: 0 },
  closeIcon: { width: 40, height: 40 },
});
