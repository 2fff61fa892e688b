/*
 * Shows a searchable list of staff, with the choice of people set by the list property.
 * useSearchablePeople supplies the people, the search and the reload. Each row passes its person
 * through linked once, and that result serves the row, its marks and the press that opens it. The
 * search box is part of the list's header and so scrolls with the rows.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { StaffListItem } from '#/api/clients/staff';
import { KeyboardAwareScrollView } from '#/platform/KeyboardAwareScrollView';
import { Palette, Typography } from '#/ui/theme';
import type { LinkedStaff } from './payrollLinks';
import { StaffListFrame, StaffListHeader } from './StaffListFrame';
import { StaffRow, staffRowHeight } from './StaffRow';
import { StaffSearchBox } from './StaffSearchBox';
import { useSearchablePeople, type SearchableList } from './useSearchablePeople';

interface SearchableStaffListProps {
  list: SearchableList;
  emptyText: string;
  /** What stands at the end of a person's row. */
  marksOf?: (person: LinkedStaff) => ReactNode;
}

/** The list of people in employment, or of those who have left. */
export function SearchableStaffList({ list, emptyText, marksOf }: SearchableStaffListProps) {
  const { people, linked, fluctuation, isLoading, hasFailed, reload, search, open } = useSearchablePeople(list);

  const renderRow = ({ item }: { item: StaffListItem }) => {
    const person = linked(item);
    return (
      <StaffRow person={person} onPress={() => open(person)}>
        {marksOf?.(person)}
      </StaffRow>
    );
  };

  // getItemLayout spares the list from measuring, so every row must be exactly staffRowHeight
  // high; row 3 gets an offset of three heights. The index in the key keeps keys distinct if a
  // user ID occurs twice. The empty text waits until people is set, so it does not show before
  // there is a result.
  return (
    <StaffListFrame isLoading={isLoading}>
      <FlatList
        data={people}
        keyExtractor={(person, index) => `${person.user_id}-${index}`}
        getItemLayout={(_, index) => ({ length: staffRowHeight, offset: staffRowHeight * index, index })}
        initialNumToRender={8}
        windowSize={5}
        // The search field stands so low in the header that the keyboard would cover it.
        renderScrollComponent={(properties) => <KeyboardAwareScrollView {...properties} />}
        ListHeaderComponent={
          <StaffListHeader
            fluctuation={fluctuation}
            tab={list === 'working' ? 0 : 2}
            hasFailed={hasFailed}
            onRetry={reload}
          >
            <StaffSearchBox onSearch={search} />
          </StaffListHeader>
        }
        renderItem={renderRow}
        ListEmptyComponent={people && <Text style={styles.empty}>{emptyText}</Text>}
        ListFooterComponent={<View style={styles.footer} />}
      />
    </StaffListFrame>
  );
}

const styles = StyleSheet.create({
  empty: { ...Typography.body1, padding: 40, textAlign: 'center', color: Palette.metallicBlue },
  footer: { height: 15 },
});
