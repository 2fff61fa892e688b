/** The popups of the payroll service's look. */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type TextStyle } from 'react-native';
import { YellowBigButton } from '#/ui/buttons/buttonKit';
import { fontFamily } from '#/ui/constants';
import { HighlightText } from '#/ui/text/HighlightText';
import { fontWeight, Palette } from '#/ui/theme';
import { BaseModal } from './BaseModal';

interface BasicModalProps {
  isVisible: boolean;
  /** Called when the popup has gone. */
  onModalHide?: () => void;
  children?: ReactNode;
  accessibilityLabel?: string;
}

/**
 * Children arrive through the spread too. As the spread comes first, a caller cannot replace the
 * backdrop colour, the frame or the content padding that are set after it.
 */
export default function BasicModal(properties: BasicModalProps) {
  return (
    <BaseModal
      {...properties}
      backdropColor={Palette.blackZorvelTwo}
      style={styles.frame}
      contentStyle={styles.content}
    />
  );
}

interface TitleProps {
  title?: string;
  /** In place of the title. */
  CustomTitle?: ReactElement;
}

/**
 * The custom element wins when both are given; null and undefined fall through to the plain title.
 */
function TitleBlock({ title, CustomTitle }: TitleProps) {
  return <View style={styles.titleBlock}>{CustomTitle ?? <Text style={styles.title}>{title}</Text>}</View>;
}

/**
 * Children are left out because the popup builds its own from the title and the button.
 */
interface OneButtonTitleModalProps extends Omit<BasicModalProps, 'children'>, TitleProps {
  btnText: string;
  onPress?: () => void;
}

/**
 * The spread follows the label, so an accessibilityLabel from the caller wins over the title. An
 * empty title is passed on as undefined, so a popup that relies on CustomTitle gets its label from
 * the caller. A press only runs onPress; hiding is left to the owner of isVisible.
 */
export function OneButtonTitleModal({ title = '', CustomTitle, btnText, onPress, ...modal }: OneButtonTitleModalProps) {
  return (
    <BasicModal accessibilityLabel={title || undefined} {...modal}>
      <TitleBlock title={title} CustomTitle={CustomTitle} />
      <YellowBigButton text={btnText} onPress={onPress} />
    </BasicModal>
  );
}

/**
 * There is no CustomTitle here, so the title is required and becomes the label as it stands.
 */
interface OneButtonInfoModalProps extends Omit<BasicModalProps, 'children'> {
  title: string;
  description: string;
  /** The look of the description's words between "{{" and "}}". */
  descHighlight?: StyleProp<TextStyle>;
  btnText: string;
  onPress?: () => void;
}

/**
 * The title stands in its own Text with a top margin of 15 instead of in a TitleBlock, and the
 * space above the button comes from the description's bottom margin of 30.
 */
export function OneButtonInfoModal({
  title,
  description,
  descHighlight,
  btnText,
  onPress,
  ...modal
}: OneButtonInfoModalProps) {
  return (
    <BasicModal accessibilityLabel={title} {...modal}>
      <Text style={[styles.title, styles.infoTitle]}>{title}</Text>
      <HighlightText text={description} style={styles.description} highlightStyle={descHighlight} />
      <YellowBigButton text={btnText} onPress={onPress} />
    </BasicModal>
  );
}

/**
 * The two button texts are fixed in the component, so a caller supplies only their handlers.
 */
interface BlueTwoButtonTitleModalProps extends Omit<BasicModalProps, 'children'>, TitleProps {
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
}

export function BlueTwoButtonTitleModal({
  title = '',
  CustomTitle,
  onPressConfirm,
  onPressCancel,
  ...modal
}: BlueTwoButtonTitleModalProps) {
  return (
    <BasicModal accessibilityLabel={title || undefined} {...modal}>
      <TitleBlock title={title} CustomTitle={CustomTitle} />
      <View style={styles.buttons}>
        <HalfButton text="확인" color={Palette.deepSkyBlue} onPress={onPressConfirm} />
        <HalfButton text="취소" color="#B8BABF" onPress={onPressCancel} />
      </View>
    </BasicModal>
  );
}

/**
 * Equal flex gives both buttons the same width: in a row of 300 points the gap of 20 leaves 280,
 * so each takes 140.
 */
function HalfButton({ text, color, onPress }: { text: string; color: string; onPress?: () => void }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.halfButton, { backgroundColor: color }]}
    >
      <Text style={styles.halfButtonText}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { padding: 30 },
  content: { paddingHorizontal: 26, paddingVertical: 30 },
  titleBlock: { marginTop: 10, marginBottom: 30 },
  title: {
    fontFamily: fontFamily.semiBold,
    fontWeight: fontWeight('600'),
    fontSize: 20,
    lineHeight: 30,
    color: Palette.black,
    textAlign: 'center',
  },
  infoTitle: { marginTop: 15 },
  description: {
    marginTop: 16,
    marginBottom: 30,
    fontFamily: fontFamily.regular,
    fontSize: 16,
    lineHeight: 24,
    color: Palette.black,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 20 },
  halfButton: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  halfButtonText: { fontFamily: fontFamily.medium, fontSize: 16, color: Palette.white },
});
