import { StyleSheet, Text, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { Portrait } from '#/ui/profileImage/Portrait';
import { Palette, Typography } from '#/ui/theme';

interface ProfileNamePositionProps {
  profile?: string | null;
  name?: string | null;
  /** Without one the name stands alone beside the portrait. */
  position?: string | null;
  /** For rows of a fixed height. Elsewhere a long name wraps. */
  isOneLine?: boolean;
}

/** A person in a row: portrait, name and position. It takes the width that the row leaves. */
export function ProfileNamePosition({ profile, name, position, isOneLine }: ProfileNamePositionProps) {
  return (
    <View style={styles.row}>
      <Portrait source={{ uri: textOf(profile) }} widthStyle={40} heightStyle={40} />
      <View style={styles.texts}>
        <Text numberOfLines={isOneLine ? 1 : undefined} style={styles.name}>
          {textOf(name)}
        </Text>
        {Boolean(position) && <Text style={styles.position}>{position}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: 10 },
  name: { ...Typography['font-16-500'], color: Palette.midnight },
  position: { ...Typography['font-13'], marginTop: 2, color: '#738eab' },
});
