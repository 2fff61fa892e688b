import { useContext, useEffect, type ReactNode } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OwnSceneContext, useBackKey, useIsOnTop } from '#/core/ownScene';
import { leaveForLastTab } from '#/domain/tabBar/leaveForLastTab';
import { useOrientation } from '#/ui/layout/useOrientation';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Palette } from '#/ui/theme';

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

/** The blue door in front of the payroll tab. Its back key leads to where the owner came from. */
export function ServiceDoor(frame: PasscodeFrameProps) {
  const scene = useContext(OwnSceneContext);
  const isOnTop = useIsOnTop();
  useBackKey(() => {
    void leaveForLastTab(scene);
    return true;
  });
  useEffect(() => {
    if (!isOnTop) return;
    StatusBar.setBarStyle('light-content');
    return () => StatusBar.setBarStyle('dark-content');
  }, [isOnTop]);
  return <PasscodeFrame ground={Palette.deepSkyBlue} {...frame} />;
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
