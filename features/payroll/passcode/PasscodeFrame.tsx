import type { ReactNode } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useBackKey, useIsOnTop, useOwnScene } from '#/core/ownScene';
import { leaveForLastTab } from '#/domain/tabBar/leaveForLastTab';
import { useOrientation } from '#/ui/layout/useOrientation';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Palette } from '#/ui/theme';
import { NavBarCloseButton } from '../frame/NavBarButtons';

interface PasscodeFrameProps {
  isBusy: boolean;
  children: ReactNode;
}

/** Upright, and open at the bottom: the keypad keeps itself clear of the phone's own bar. */
export function PasscodeFrame({ ground, isBusy, children }: PasscodeFrameProps & { ground: string }) {
  useOrientation('portrait');
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.frame, { backgroundColor: ground }]}>
      {children}
      <LoadingOverlay visible={isBusy} />
    </SafeAreaView>
  );
}

/**
 * The blue door in front of the payroll tab. The back key leads to where the owner came from; an iPhone has none, and
 * gets a button for it.
 */
export function ServiceDoor({ isBusy, children }: PasscodeFrameProps) {
  const scene = useOwnScene();
  const isOnTop = useIsOnTop();
  const leave = () => void leaveForLastTab(scene);
  useBackKey(() => {
    leave();
    return true;
  });
  return (
    <PasscodeFrame ground={Palette.deepSkyBlue} isBusy={isBusy}>
      {isOnTop && <StatusBar backgroundColor={Palette.deepSkyBlue} barStyle="light-content" />}
      <View style={styles.frame}>
        {children}
        {Platform.OS === 'ios' && (
          <View style={styles.corner}>
            <NavBarCloseButton color={Palette.white} onPress={leave} />
          </View>
        )}
      </View>
    </PasscodeFrame>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, corner: { position: 'absolute', top: 15, right: 19 } });
