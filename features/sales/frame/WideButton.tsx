import { StyleSheet } from 'react-native';
import { FButton } from '#/ui/buttons/FButton';
import { Palette } from '#/ui/theme';

interface WideButtonProps {
  text: string;
  onPress: () => void;
  /** Grey, for the way back. */
  isCancel?: boolean;
  disabled?: boolean;
}

/** The button of the module's popups and of the transcript. */
export function WideButton({ text, onPress, isCancel = false, disabled = false }: WideButtonProps) {
  const color = isCancel ? Palette.whiteGrey : Palette.deepSkyBlue;
  return (
    <FButton
      onPress={onPress}
      disable={disabled}
      bgColor={disabled ? disabledColor : color}
      activeBgColor={color}
      style={styles.button}
    >
      <FButton.CommonText style={isCancel && styles.cancelText}>{text}</FButton.CommonText>
    </FButton>
  );
}

/** A tenth of black on white. It is not see-through, because the button draws its colour twice. */
const disabledColor = '#e6e6e6';

const styles = StyleSheet.create({ button: { height: 56 }, cancelText: { color: Palette.black } });
