import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { FButton } from '#/ui/buttons/FButton';
import { buttonHeight } from '#/ui/theme';

interface MainButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Leads on from a page of the set-up: blue, and grey while something is missing. */
export function MainButton({ text, onPress, disabled = false, style }: MainButtonProps) {
  return (
    <FButton
      rounded
      // With it the text fills the width of the button, and a long one can wrap.
      isIcon
      color={disabled ? 'gray' : 'blue'}
      disable={disabled}
      onPress={onPress}
      style={styles.body}
      containerStyle={style}
    >
      <FButton.CommonText>{text}</FButton.CommonText>
    </FButton>
  );
}

const styles = StyleSheet.create({ body: { minHeight: buttonHeight, paddingHorizontal: 8, paddingVertical: 4 } });
