/*
 * Draws the sections from useJoiningStaff as one list. Web applicants get a row of their own with
 * a removal, and other people get a row whose handlers depend on the kind of their section. A
 * decision goes back to the hook, which sends it and loads the list again while the frame shows
 * that it is busy.
 */
import { SectionList, StyleSheet, Text, View } from 'react-native';
import type { WebApplicantRecord } from '#/api/clients/staff';
import { containerML, containerMR, fontFamily, Palette } from '#/ui/theme';
import { StaffListFrame, StaffListHeader } from '../lists/StaffListFrame';
import { JoiningPersonRow } from './JoiningPersonRow';
import type { JoiningRow, JoiningSection } from './joiningSections';
import { useJoiningStaff } from './useJoiningStaff';
import { WebApplicantRow } from './WebApplicantRow';

/**
 * Tests for the key, not its value, so a web record whose ID is null still counts as one.
 */
const isWebApplicant = (row: JoiningRow): row is WebApplicantRecord => 'storeApplicantsId' in row;

/** Everybody on the way into the workplace: applicants, invited people, and those whose contract is not concluded. */
export function JoiningStaffListScreen() {
  const { sections, fluctuation, isBusy, hasFailed, reload, approve, reject, remove, setTerms } = useJoiningStaff();

  // The web check comes first and narrows the item to a person with an account. People in a
  // 'plain' section get no handlers, so their rows offer no decision.
  const renderRow = ({ item, section }: { item: JoiningRow; section: JoiningSection }) => {
    if (isWebApplicant(item)) return <WebApplicantRow applicant={item} onRemove={() => void remove(item)} />;
    return (
      <JoiningPersonRow
        person={item}
        onApprove={section.kind === 'applicant' ? () => void approve(item) : undefined}
        onReject={section.kind === 'applicant' ? () => void reject(item) : undefined}
        onSetTerms={section.kind === 'setting' ? () => setTerms(item) : undefined}
      />
    );
  };

  // A row without an ID takes its index as key. Empty sections stay in the data, so the header
  // checks the length and draws nothing for them.
  return (
    <StaffListFrame isLoading={isBusy}>
      <SectionList<JoiningRow, JoiningSection>
        sections={sections}
        keyExtractor={(row, index) => String((isWebApplicant(row) ? row.storeApplicantsId : row.user_id) ?? index)}
        initialNumToRender={8}
        windowSize={5}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          <StaffListHeader fluctuation={fluctuation} tab={1} hasFailed={hasFailed} onRetry={reload} />
        }
        renderSectionHeader={({ section }) =>
          section.data.length > 0 ? (
            <View style={styles.sectionHeader}>
              <Text accessibilityRole="header" style={styles.sectionTitle}>
                {section.title}
              </Text>
            </View>
          ) : null
        }
        renderItem={renderRow}
        ItemSeparatorComponent={() => <View style={styles.separator} />}
        ListFooterComponent={<View style={styles.footer} />}
      />
    </StaffListFrame>
  );
}

/**
 * The footer's top border closes the last row, because separators stand only between items.
 */
const styles = StyleSheet.create({
  sectionHeader: { minHeight: 40, justifyContent: 'center', backgroundColor: Palette.whiteTwo },
  sectionTitle: { marginLeft: 16, fontFamily, fontSize: 14, fontWeight: 'bold', color: Palette.dark },
  separator: { height: 1, marginLeft: containerML, marginRight: containerMR, backgroundColor: Palette.whiteGrey },
  footer: { height: 30, borderTopWidth: 1, borderColor: Palette.whiteGrey },
});
