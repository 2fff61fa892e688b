/*
 * Draws one staff member with portrait, caption, name and switch. The row keeps no state of its
 * own: the switch shows what isOpen reads from the entry, and a flip only passes the user's id to
 * onFlip. The new position appears once the owner of the list hands back a changed entry.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { WorkLogPermissionEntry } from '#/api/clients/staff';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { OnOffSwitch } from '#/ui/choices/OnOffSwitch';
import { Portrait } from '#/ui/profileImage/Portrait';
import { Palette, Typography } from '#/ui/theme';
import { isOpen } from './permissionEntries';

interface PermissionRowProps {
  entry: WorkLogPermissionEntry;
  onFlip: (userId: number) => void;
}

/**
 * memo compares entry and onFlip by identity, so a changed permission must arrive as a new entry
 * object; one mutated in place would leave the row as it was.
 */
export const PermissionRow = memo(function PermissionRow({ entry, onFlip }: PermissionRowProps) {
  const name = textOf(entry.user_name);
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <Portrait source={{ uri: textOf(entry.profile_img) }} widthStyle={40} heightStyle={40} />
        {Boolean(entry.username) && (
          <Text numberOfLines={1} style={styles.caption}>
            {textOf(entry.username)}
          </Text>
        )}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <OnOffSwitch
        accessibilityLabel={name || strings.staffWorkLogViewPermission}
        value={isOpen(entry)}
        onValueChange={() => onFlip(entry.user_id)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  picture: { width: 48, alignItems: 'center' },
  caption: { ...Typography.caption1, color: Palette.metallicBlue },
  name: { ...Typography['font-16'], flex: 1, color: Palette.midnight },
});
