/*
 * Lays out a login screen from the caller's texts and picture: an id field, a masked password
 * field, an error line and the submit button. It holds no state of its own. Values, error and
 * completeness are read from the login object, edits go back through login.change, and submitting
 * is left to onSubmit.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View, type ImageRequireSource } from 'react-native';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { nanumSquare, Palette } from '#/ui/theme';
import { LinkButton } from './LinkButton';
import { LoginField, type FieldTexts } from './LoginField';
import type { Login } from './useLogin';

interface LoginFormProps {
  title: string;
  illustration: ImageRequireSource;
  idField: FieldTexts;
  /**
   * Falls back to the usual password texts when left out.
   */
  passwordField?: FieldTexts;
  buttonText: string;
  /**
   * An empty errorText means no error. Any other text marks the password field and appears below
   * the fields as an alert.
   */
  login: Login;
  isBusy: boolean;
  onSubmit: () => unknown;
  /** The screen's popups. */
  children?: ReactNode;
}

/**
 * Kept outside the component, so the default is one object for all renders.
 */
const usualPasswordField = { title: '비밀번호', placeholder: '비밀번호 입력' };

/** The whole screen that asks for the login of an outside service. */
export function LoginForm({
  title,
  illustration,
  idField,
  passwordField = usualPasswordField,
  buttonText,
  login,
  isBusy,
  onSubmit,
  children,
}: LoginFormProps) {
  const { width } = useWindowDimensions();
  // The picture is 40 narrower than the window, 350 of 390. The button stays disabled until
  // login.isWhole.
  return (
    <FormScreen header={<CloseTitleHeader title={title} />} isBusy={isBusy}>
      <AutoHeightImage source={illustration} width={width - 40} defaultHeight={120} />
      <View style={styles.fields}>
        <LoginField {...idField} value={login.id} onChangeText={(id) => login.change({ id })} />
        <LoginField
          {...passwordField}
          isSecret
          hasError={login.errorText !== ''}
          value={login.password}
          onChangeText={(password) => login.change({ password })}
        />
      </View>
      {login.errorText !== '' && (
        <Text accessibilityRole="alert" style={styles.error}>
          {login.errorText}
        </Text>
      )}
      <LinkButton text={buttonText} height={55} disabled={!login.isWhole} onPress={onSubmit} style={styles.button} />
      {children}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  fields: { marginTop: 60, marginBottom: 10, gap: 20 },
  error: { fontFamily: nanumSquare.regular, fontSize: 14, color: Palette.paleRed },
  button: { marginTop: 20 },
});
