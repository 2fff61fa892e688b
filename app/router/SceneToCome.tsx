import { StyleSheet, Text, View } from 'react-native';
import type { AnyProperties, SceneKey } from '#/core/scenes';
import { Palette, Typography } from '#/ui/theme';

interface SceneToComeProps {
  sceneKey: SceneKey;
  properties: AnyProperties;
}

/** Stands in for a screen that is not built yet. It names the properties it was given and keeps their values to itself. */
export function SceneToCome({ sceneKey, properties }: SceneToComeProps) {
  return (
    <View style={styles.page}>
      <Text style={styles.key}>{sceneKey}</Text>
      <Text style={styles.properties}>{Object.keys(properties).join(', ')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
  key: { ...Typography.subtitle2, color: Palette.dark },
  properties: { ...Typography.body2, textAlign: 'center', color: Palette.metallicBlue },
});
