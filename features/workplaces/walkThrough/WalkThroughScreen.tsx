import { Image, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import type { WalkThroughStatus } from '#/api/clients/walkthrough';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { openHomeWith, type WalkThroughWorkplace } from '#/domain/walkthrough/steps';
import { ImageAssets } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { useWalkThrough } from './useWalkThrough';
import { WalkThroughCard } from './WalkThroughCard';
import { WalkThroughStepView } from './WalkThroughStepView';

declare module '#/core/scenes' {
  interface SceneProps {
    walkThrough: {
      dashboardInfo?: WalkThroughWorkplace;
      /** A page for the current step; by default a card with all steps. */
      mode?: 'dashboard' | 'screen';
      /** Used in place of the server's. */
      walkThroughStatus?: WalkThroughStatus;
      /** Any change loads the status again. */
      needUpdate?: unknown;
    };
  }
}

/** Leads to the first set-up step of a workplace that is still open. */
export function WalkThroughScreen(properties: SceneProps['walkThrough']) {
  const { progress, startStep } = useWalkThrough(properties);
  return (
    <Screen isHeadless>
      {properties.mode === 'screen' ? (
        <ScrollView contentContainerStyle={styles.page}>
          {/* Also without a step to show: the scene has no bar, and an iPhone no back key. */}
          <CloseButton />
          {progress && <WalkThroughStepView step={progress.minStep} onStart={startStep} />}
        </ScrollView>
      ) : (
        <ScrollView>{progress && <WalkThroughCard progress={progress} onStart={startStep} />}</ScrollView>
      )}
    </Screen>
  );
}

function CloseButton() {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={strings.close}
      onPress={() => openHomeWith({ walkThrough: true })}
      style={styles.close}
    >
      <Image source={ImageAssets.closedGray} style={styles.closeIcon} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  close: { alignSelf: 'flex-end', padding: 16 },
  closeIcon: { width: 24, height: 24 },
});
