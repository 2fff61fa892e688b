import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { verificationKind, type CodeRequest } from '#/api/clients/verification';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { Input, type InputHandle } from '#/ui/inputs/Input';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { codeLength, useVerification } from './useVerification';

declare module '#/core/scenes' {
  interface SceneRefresh {
    verificatiedType: number;
  }
  interface SceneProps {
    /** After success the scene below is refreshed with `verificatiedType`, the `sendType`. */
    certificationPopUp: {
      /** Where the code went: 1 to the telephone, 2 by e-mail. */
      sendType: number;
      /** The request that had the code sent. */
      bodyParmasForRetry: CodeRequest;
      app_type: number;
    };
  }
}

/** Takes the code that was sent to a telephone number or an e-mail address. */
export function CertificationPopUpScreen({
  sendType,
  bodyParmasForRetry = {},
  app_type,
}: SceneProps['certificationPopUp']) {
  const verification = useVerification({ sendType, bodyParmasForRetry, app_type });
  const isPhone = sendType === verificationKind.phone;
  const isEmail = sendType === verificationKind.email;
  return (
    <Screen style={styles.screen}>
      <Text style={styles.target}>
        {isPhone && `+${bodyParmasForRetry.phone ?? ''}`}
        {isEmail && bodyParmasForRetry.email}
      </Text>
      <Text style={styles.notice}>{isPhone ? strings.mobileCodeSent : isEmail && strings.emailCodeSent}</Text>
      <CodeField code={verification.code} onType={verification.typeCode} onLeave={verification.clearCode} />
      <Text style={styles.warning}>{verification.remainingTime}</Text>
      {verification.isWrong && (
        <Text accessibilityRole="alert" style={styles.warning}>
          {strings.wrongCodeText}
        </Text>
      )}
      {verification.mayResend && (
        <View style={styles.resend}>
          <FilledButton
            buttonText={strings.resendVerficationCode}
            bgColor={Palette.deepSkyBlue}
            activeBgColor={Palette.deepSkyBlue}
            disable={verification.isSending}
            onPress={verification.resend}
          />
        </View>
      )}
      <LoadingOverlay visible={verification.isChecking} />
    </Screen>
  );
}

interface CodeFieldProps {
  code: string;
  /** Answers whether the keyboard can go. */
  onType: (digits: string) => boolean;
  /** The keyboard has gone, or the user is elsewhere. */
  onLeave: () => void;
}

/**
 * A box for each digit, over an invisible field that takes them. Until the field has the focus, taps go through the
 * boxes to it. The order of the two never changes: on phones a field that is moved to another layer loses the focus.
 */
function CodeField({ code, onType, onLeave }: CodeFieldProps) {
  const input = useRef<InputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  const leave = () => input.current?.textInput?.blur();

  // Android's back key takes the keyboard away and leaves the focus.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', leave);
    return () => subscription.remove();
  }, []);

  return (
    <View style={styles.code}>
      <View style={StyleSheet.absoluteFill}>
        <Input
          ref={input}
          value={code}
          accessibilityLabel={strings.inputCertificationCode}
          autoFocus
          autoComplete="one-time-code"
          keyboardType="number-pad"
          caretHidden
          selectTextOnFocus={false}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            setIsFocused(false);
            onLeave();
          }}
          onChangeText={(digits) => {
            if (isFocused && onType(digits)) leave();
          }}
          customStyle={styles.field}
          propStyle={styles.invisible}
        />
      </View>
      <View collapsable={false} style={[styles.boxes, !isFocused && styles.untouchable]}>
        {Array.from({ length: codeLength }, (_, place) => (
          <View key={place} style={[styles.box, place === code.length && styles.nextBox]}>
            <Text style={styles.digit}>{code[place]}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 40 },
  target: {
    maxWidth: '100%',
    fontFamily,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: fontWeight('600'),
    color: Palette.dark,
    textAlign: 'center',
  },
  notice: { marginTop: 8, fontFamily, fontSize: 14, lineHeight: 20, color: Palette.gray6, textAlign: 'center' },
  code: { width: 248, maxWidth: '100%', height: 56, marginVertical: 28 },
  field: { height: 56 },
  invisible: { color: 'transparent' },
  boxes: { flexDirection: 'row', justifyContent: 'space-between' },
  untouchable: { pointerEvents: 'none' },
  box: {
    width: 50,
    height: 56,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  nextBox: { borderBottomColor: '#333333' },
  digit: { fontFamily, fontSize: 28, lineHeight: 36, color: Palette.dark, textAlign: 'center' },
  warning: { marginBottom: 4, fontFamily, fontSize: 14, lineHeight: 22, color: Palette.noticeRed, textAlign: 'center' },
  resend: { alignSelf: 'stretch', marginTop: 24 },
});
