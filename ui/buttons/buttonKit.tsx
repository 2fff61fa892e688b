/** Ready-made full-width text buttons in the app's colours. */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { fontFamily } from '#/ui/constants';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * `btnStyle` lies over a base box that is 56 high and centres its content, so a height given there
 * replaces the 56.
 */
interface KitPressableProps {
  disabled?: boolean;
  onPress?: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pressable box that shows no press. */
export default function KitPressable({ disabled, onPress, btnStyle, children }: KitPressableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, btnStyle]}
    >
      {children}
    </Pressable>
  );
}

interface TextButtonProps extends Omit<KitPressableProps, 'children'> {
  text: string;
  bold?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * An empty text shows the word TextButton instead. `textStyle` comes after `bold`, so a fontWeight
 * in it wins over the flag.
 */
function KitTextButton({ text, textStyle, bold = false, ...others }: TextButtonProps) {
  return (
    <KitPressable {...others}>
      <Text style={[styles.text, bold && styles.bold, textStyle]}>{text || 'TextButton'}</Text>
    </KitPressable>
  );
}

/**
 * Unlike KitTextButton it leaves an empty text empty and has no `bold`: its users below set the
 * weight through `textStyle`.
 */
export function ZorvelBigButton({ disabled, onPress, text, btnStyle, textStyle }: Omit<TextButtonProps, 'bold'>) {
  return (
    <KitPressable disabled={disabled} onPress={onPress} btnStyle={btnStyle}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </KitPressable>
  );
}

/**
 * Leaves out both style props, so the buttons built on it keep their fixed look.
 */
type KitButtonProps = Pick<TextButtonProps, 'text' | 'onPress' | 'disabled' | 'bold'>;

/**
 * The grey styles stand last in their arrays because the later style wins; put before blue and
 * white they would have no effect. While enabled, the `&&` yields a falsy value, which React
 * Native skips.
 */
export function BlueBigButton(properties: KitButtonProps) {
  // Read here for the styles but left in `properties`, so that the spread still hands it on and
  // presses are blocked.
  const { disabled } = properties;
  return (
    <KitTextButton
      {...properties}
      btnStyle={[styles.blue, disabled && styles.greyBox]}
      textStyle={[styles.whiteText, disabled && styles.greyText]}
    />
  );
}

/** Looks the same while disabled. */
export function BlueH50Button(properties: KitButtonProps) {
  return <KitTextButton {...properties} btnStyle={[styles.blue, styles.high50]} textStyle={styles.whiteText} />;
}

/** Looks the same while disabled. */
export function WhiteH50Button(properties: KitButtonProps) {
  return <KitTextButton {...properties} btnStyle={[styles.white, styles.high50]} textStyle={styles.blueText} />;
}

/**
 * As wide as the portrait screen less 80: 280 on a screen of 360. `disabled` is taken out of the
 * props here, so it has to be passed on by name, or the button would turn grey and still accept
 * presses.
 */
export function LeadButton({ disabled = false, ...others }: KitButtonProps) {
  return (
    <KitTextButton
      {...others}
      disabled={disabled}
      btnStyle={[styles.blue, styles.lead, disabled && styles.greyBox]}
      textStyle={[styles.whiteText, disabled && styles.greyText]}
    />
  );
}

/**
 * The fill is the same deepSkyBlue as in BlueBigButton; the difference lies in the label, which is
 * larger and of medium weight. While disabled, the label is black at an opacity of 0.2 rather than
 * grey.
 */
export function PurpleBigButton({ disabled = false, text, onPress }: Omit<KitButtonProps, 'bold'>) {
  return (
    <ZorvelBigButton
      disabled={disabled}
      text={text}
      onPress={onPress}
      btnStyle={[styles.blue, disabled && styles.greyBox]}
      textStyle={[styles.bigText, disabled ? styles.faintText : styles.whiteText]}
    />
  );
}

/**
 * Takes no `disabled`, so it can be pressed at any time. `bigText` sets no colour, which leaves
 * the label in the black of the base text.
 */
export function YellowBigButton({ text, onPress }: Pick<KitButtonProps, 'text' | 'onPress'>) {
  return <ZorvelBigButton text={text} onPress={onPress} btnStyle={styles.lemon} textStyle={styles.bigText} />;
}

interface PrevAndNextButtonViewProps {
  prevText?: string;
  nextText?: string;
  prevDisable?: boolean;
  nextDisable?: boolean;
  prevAction?: () => void;
  nextAction?: () => void;
}

/** A row with the way back and the way on. Only the way on shows when it is disabled. */
export function PrevAndNextButtonView({
  prevText = '이전',
  nextText = '다음',
  prevDisable = false,
  nextDisable = false,
  prevAction,
  nextAction,
}: PrevAndNextButtonViewProps) {
  // Both buttons have flex 1 and share what the gap of 20 leaves: a row 360 wide gives 170 to
  // each. The way back keeps one colour whether or not it can be pressed.
  return (
    <View style={styles.row}>
      <RowButton text={prevText} disabled={prevDisable} onPress={prevAction} color="#738eab" />
      <RowButton
        text={nextText}
        disabled={nextDisable}
        onPress={nextAction}
        color={nextDisable ? Palette.whiteGrey : Palette.deepSkyBlue}
      />
    </View>
  );
}

/**
 * The fill is the caller's choice: RowButton does not turn grey by itself when disabled.
 */
interface RowButtonProps extends Pick<KitButtonProps, 'text' | 'disabled' | 'onPress'> {
  color: string;
}

/**
 * Fades while pressed, unlike the buttons above that are built on KitPressable.
 */
function RowButton({ text, disabled, onPress, color }: RowButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.rowButton, { backgroundColor: color }]}
    >
      <Text style={styles.rowText}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * Which of two clashing styles wins depends on their order in the arrays above, not on their order
 * here. `high50` and `lead` must follow the base box there to replace its height of 56.
 */
const styles = StyleSheet.create({
  box: { height: 56, alignItems: 'center', justifyContent: 'center' },
  high50: { height: 50, borderRadius: 5 },
  lead: { height: 50, borderRadius: 8, width: DEVICE_SCREEN.PORTRAIT.width - 80 },
  blue: { backgroundColor: Palette.deepSkyBlue },
  white: { backgroundColor: Palette.white, borderWidth: 1, borderStyle: 'solid', borderColor: Palette.deepSkyBlue },
  lemon: { backgroundColor: Palette.lemonSub },
  greyBox: { backgroundColor: Palette.whiteGrey },
  text: {
    textAlign: 'center',
    fontFamily: fontFamily.regular,
    fontSize: 16,
    fontWeight: 'normal',
    letterSpacing: 0,
    color: Palette.black,
  },
  bold: { fontWeight: 'bold' },
  bigText: { fontFamily: fontFamily.medium, fontSize: 18, fontWeight: '500', lineHeight: 21 },
  whiteText: { color: Palette.white },
  blueText: { color: Palette.deepSkyBlue },
  greyText: { color: '#b8babf' },
  faintText: { color: Palette.black, opacity: 0.2 },
  row: {
    flexDirection: 'row',
    gap: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Palette.border,
  },
  rowButton: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  rowText: {
    textAlign: 'center',
    fontFamily: nanumSquare.bold,
    fontSize: 16,
    lineHeight: 30,
    color: Palette.white,
  },
});
