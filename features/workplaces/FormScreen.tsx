/*
 * Frames a form with a titled header, a scrolling middle and one button at the bottom, all within
 * the safe area. The fields, their values and the action of the button stay with the caller.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isIOS } from '#/platform/device';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Palette } from '#/ui/theme';
import { BottomButton } from './BottomButton';

interface FormScreenProps {
  title: string;
  buttonText: string;
  onPressButton: () => void;
  children: ReactNode;
}

/** A form that fills the screen, below a header that closes it and above the button that sends it. */
export function FormScreen({ title, buttonText, onPressButton, children }: FormScreenProps) {
  // The button stands outside the ScrollView, so it does not scroll away, but inside the
  // KeyboardAvoidingView, whose padding lifts it above the keyboard on iOS. With "handled", a tap
  // on a button among the children works at once instead of only closing the keyboard.
  return (
    <SafeAreaView style={styles.screen}>
      <CloseTitleHeader title={title} />
      <KeyboardAvoidingView behavior={isIOS ? 'padding' : undefined} style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          {children}
        </ScrollView>
        <BottomButton text={buttonText} onPress={onPressButton} />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.white },
  fill: { flex: 1 },
  form: { padding: 20, paddingBottom: 40 },
});
