import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { FinanceRegisterStyles } from './FinanceRegisterStyles';

interface SourceBoxProps {
  title: string;
  /** A line without a value is left out. */
  lines: readonly (readonly [label: string, value: string])[];
  /** What screen readers call the edit button. */
  editName: string;
  onEdit: () => void;
}

/** A linked account or login. */
export function SourceBox({ title, lines, editName, onEdit }: SourceBoxProps) {
  return (
    <View style={[FinanceRegisterStyles.frame, styles.box]}>
      <Text style={styles.title}>{title}</Text>
      {lines
        .filter(([, value]) => value !== '')
        .map(([label, value]) => (
          <Text key={label} style={styles.line}>{`${label} ${value}`}</Text>
        ))}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={editName} onPress={onEdit} style={styles.edit}>
        <Image source={ImageAssets.icEdit} style={styles.icon} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 20, gap: 8 },
  title: { marginRight: 32, marginBottom: 4, fontFamily: nanumSquare.bold, fontSize: 17, color: Palette.deepSkyBlue },
  line: { fontFamily: nanumSquare.regular, fontSize: 14, lineHeight: 20, color: Palette.battleshipGrey },
  edit: { position: 'absolute', top: 4, right: 4, padding: 12 },
  icon: { width: 24, height: 24 },
});
