import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '#/platform/KeyboardAwareScrollView';
import { Screen, type ScreenProps } from './Screen';

interface FormScreenProps extends Omit<ScreenProps, 'tabBar'> {
  /** Stays in sight below the fields, most often a `BottomButton`. */
  footer?: ReactNode;
  /** Around the fields, in place of the usual margins. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Neither bounce nor scroll bar. */
  isRigid?: boolean;
}

/** The frame of every screen with fields: they scroll, and the keyboard covers neither them nor the footer. */
export function FormScreen({
  footer,
  contentStyle = styles.form,
  isRigid = false,
  children,
  ...screen
}: FormScreenProps) {
  return (
    <Screen {...screen}>
      <KeyboardAvoidingView style={styles.fill}>
        <KeyboardAwareScrollView
          keyboardShouldPersistTaps="handled"
          bounces={!isRigid}
          showsVerticalScrollIndicator={!isRigid}
          contentContainerStyle={contentStyle}
        >
          {children}
        </KeyboardAwareScrollView>
        {footer}
      </KeyboardAvoidingView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { padding: 20, paddingBottom: 40 },
});
