import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nanumSquare, Palette } from '#/ui/theme';

interface CatalogueRowProps {
  picture?: ReactNode;
  name: string;
  details: string;
  onPress: () => void;
}

export function CatalogueRow({ picture, name, details, onPress }: CatalogueRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress()} style={styles.row}>
      {picture}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text numberOfLines={1} style={styles.details}>
          {details}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontFamily: nanumSquare.bold, fontSize: 16, lineHeight: 22, color: Palette.black },
  details: { fontFamily: nanumSquare.regular, fontSize: 13, lineHeight: 18, color: Palette.battleshipGrey },
});
