import { Image, StyleSheet, Text, View } from 'react-native';
import type { TwoWayInfo } from '#/api/clients/payrollTax';
import type { SceneProps } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { StepScreen } from '../../frame/StepScreen';
import { useSimpleVerify } from './useSimpleVerify';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `TwoWayInfo` names the filing that waits for the owner. Only the national return has it. */
    simpleVerify: Partial<TwoWayInfo> & {
      payrollId: number;
      processValue: number;
      /** The name of the app in which the owner proves who they are. */
      simpleAuthType: string;
      /** The step's status, which tells the national return from the local one. */
      nowStatus: number;
      yyyyMm: string;
      /** The local return was found under way, and needs no check after opening. */
      isProcessWetax?: boolean;
    };
  }
}

/** Finishes a return once the owner has authenticated in an outside app. */
export function SimpleVerifyScreen(filing: SceneProps['simpleVerify']) {
  const { isBusy, confirm } = useSimpleVerify(filing);
  return (
    <StepScreen title="간편인증" isBusy={isBusy} button={{ text: '인증 완료', onPress: confirm }}>
      <View style={styles.middle}>
        <Image source={ImageAssets.simpleAuthCheckCircle} style={styles.picture} />
        <Text style={styles.instruction}>
          <Text style={styles.blue}>{`{${filing.simpleAuthType}}`}</Text>
          {' 앱에서 인증 후,\n아래 '}
          <Text style={styles.blue}>[인증 완료]</Text>
          {' 버튼을 눌러주세요.'}
        </Text>
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  picture: { width: 100, height: 100 },
  instruction: { ...Typography.subtitle1, lineHeight: 28, textAlign: 'center', color: Palette.black },
  blue: { color: Palette.deepSkyBlue },
});
