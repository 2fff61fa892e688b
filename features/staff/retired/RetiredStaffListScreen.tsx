import { strings } from '#/core/texts/strings';
import { SearchableStaffList } from '../lists/SearchableStaffList';

/** Everybody who has left. */
export function RetiredStaffListScreen() {
  return <SearchableStaffList list="retired" emptyText={strings.noRetiredStaff} />;
}
