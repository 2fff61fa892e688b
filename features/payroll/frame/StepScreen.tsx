import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import type { Load } from '#/ui/loading/useLoad';

interface StepScreenProps {
  title: string;
  /** Lays the veil over the app while it runs, and offers another try when it has failed. */
  load?: Pick<Load<unknown>, 'isLoading' | 'hasFailed' | 'reload'>;
  isBusy?: boolean;
  /** Without `onPress` it closes the scene. */
  button?: { text: string; onPress?: () => void; disabled?: boolean };
  children?: ReactNode;
}

/** The frame of the screens that open from a pay run: a title row, what the step shows, and its one button. */
export function StepScreen({ title, load, isBusy = false, button, children }: StepScreenProps) {
  const scene = useOwnScene();
  const close = () => scene.close();
  return (
    <Screen header={<CloseTitleHeader title={title} backAction={close} />} isBusy={isBusy || load?.isLoading}>
      {load?.hasFailed && <LoadFailed onRetry={load.reload} />}
      <View style={styles.content}>{children}</View>
      {button && <BottomButton text={button.text} disabled={button.disabled} onPress={button.onPress ?? close} />}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
