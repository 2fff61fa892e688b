/*
 * Shows the staff's work log permissions in groups, with one switch for everybody above them and a
 * save button below. The hook owns the entries, while the groups and the upper switch are derived
 * from them, so flipping a single row can also turn the upper switch. Flips stay in memory until
 * save sends them.
 */
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { OnOffSwitch } from '#/ui/choices/OnOffSwitch';
import { EmptyList } from '#/ui/layout/EmptyList';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { areAllOpen, groupByPayBasis } from './permissionEntries';
import { PermissionRow } from './PermissionRow';
import { useWorkLogPermissions } from './useWorkLogPermissions';

/** Which staff members may see their own work log. */
export function WorkLogViewPermissionScreen() {
  const { entries, isBusy, hasFailed, reload, flipOne, flipAll, save } = useWorkLogPermissions();
  // The test is on the entries, not on the groups: if nobody has the status that groupByPayBasis
  // lists, the upper switch still appears, with no rows under it. Entries already loaded stay on
  // screen even when hasFailed is set. Without any, a failure offers a retry, an empty list says
  // that there is no staff, and entries still undefined leave the middle blank. A group without a
  // title gets a thin line instead of a band.
  return (
    <Screen isBusy={isBusy}>
      {entries?.length ? (
        <SectionList
          sections={groupByPayBasis(entries)}
          keyExtractor={({ user_id }, index) => `${user_id}_${index}`}
          stickySectionHeadersEnabled={false}
          ListHeaderComponent={
            <View style={styles.allStaff}>
              <Text style={styles.allStaffText}>{strings.grantAllStaffViewWorkLog}</Text>
              <OnOffSwitch
                accessibilityLabel={strings.grantAllStaffViewWorkLog}
                value={areAllOpen(entries)}
                onValueChange={flipAll}
              />
            </View>
          }
          renderSectionHeader={({ section }) =>
            section.title ? (
              <Text accessibilityRole="header" style={styles.band}>
                {section.title}
              </Text>
            ) : (
              <View style={styles.line} />
            )
          }
          renderItem={({ item }) => <PermissionRow entry={item} onFlip={flipOne} />}
        />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? <LoadFailed onRetry={reload} /> : entries && <EmptyList text={strings.noStaff} />}
        </View>
      )}
      <View style={styles.footer}>
        <FilledButton
          buttonText={strings.save}
          bgColor={Palette.deepSkyBlue}
          activeBgColor={Palette.deepSkyBlue}
          onPress={save}
        />
      </View>
    </Screen>
  );
}

/**
 * middle takes the free height, which keeps the footer at the bottom when there is no list.
 */
const styles = StyleSheet.create({
  allStaff: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingHorizontal: 16, paddingVertical: 20 },
  allStaffText: { ...Typography.body1, flex: 1, color: Palette.midnight },
  band: {
    ...Typography.subtitle3,
    paddingHorizontal: 16,
    paddingVertical: 8,
    color: Palette.metallicBlue,
    backgroundColor: Palette.paleGreyFour,
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Palette.lightPeriwinkle },
  middle: { flex: 1, justifyContent: 'center' },
  footer: { paddingHorizontal: 16, paddingVertical: 10 },
});
