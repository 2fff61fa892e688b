import { StatusBar, StyleSheet } from 'react-native';
import { Screen, type ScreenProps } from '#/ui/layout/Screen';

const ground = '#323639';

/** The frame of the scenes in which a document is read and signed. */
export function DarkScreen({ children, ...screen }: Pick<ScreenProps, 'header' | 'isBusy' | 'children'>) {
  return (
    <Screen {...screen} style={styles.screen}>
      <StatusBar backgroundColor={ground} barStyle="light-content" />
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: ground } });
