import { Image, StyleSheet, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import type { LinkedStaff } from '../lists/payrollLinks';
import { SearchableStaffList } from '../lists/SearchableStaffList';
import { isManager } from '../lists/useSearchablePeople';

/** Everybody in employment. */
export function WorkingStaffListScreen() {
  return (
    <SearchableStaffList
      list="working"
      emptyText={strings.noStaff}
      marksOf={(person) => <AuthorityMarks person={person} />}
    />
  );
}

/** Who may manage the workplace in this app, and who owns its payroll. */
function AuthorityMarks({ person }: { person: LinkedStaff }) {
  return (
    <View style={styles.marks}>
      {isManager(person) && (
        <Image source={ImageAssets.icLogo} accessibilityLabel={strings.manager} style={styles.mark} />
      )}
      {person.isPayrollAdmin === true && (
        <Image source={ImageAssets.icZorvel} accessibilityLabel="조르벨" style={styles.mark} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: 3 },
  mark: { width: 20, height: 20 },
});
