/*
 * Lists schedule requests in sections, one band per day, and leaves each row to the caller through
 * renderRequest. The caller also supplies the sections and the load, whose refresh serves the pull
 * gesture and whose reload serves the retry after a failure.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import type { Load } from '#/ui/loading/useLoad';
import { Palette, Typography } from '#/ui/theme';
import type { ListedRequest, ScheduleRequestSection } from './requestSections';

interface RequestListProps {
  sections: ScheduleRequestSection[];
  /**
   * Only these parts of a load are used, so the type of the loaded value does not matter here.
   */
  load: Pick<Load<unknown>, 'isRefreshing' | 'hasFailed' | 'refresh' | 'reload'>;
  renderRequest: (request: ListedRequest) => ReactElement;
  header?: ReactElement;
  /**
   * Gives way to the retry when the load has failed, so a failure is not taken for an empty list.
   */
  empty?: ReactElement;
}

/** Requests under the days they are about. */
export function RequestList({ sections, load, renderRequest, header, empty }: RequestListProps) {
  // Titles serve as section keys, so two sections must not share one. A request without an id is
  // keyed by its place, which means that its row's state follows the place and not the request.
  // Taps are let through while the keyboard is open, so a button in a row works on the first
  // press.
  return (
    <SectionList
      sections={sections.map((section) => ({ ...section, key: section.title }))}
      keyExtractor={({ schedule_staff_request_id: id }, place) => String(id ?? `place ${place}`)}
      renderSectionHeader={({ section }) => (
        <View style={styles.band}>
          <Text accessibilityRole="header" style={styles.day}>
            {section.title}
          </Text>
        </View>
      )}
      renderItem={({ item }) => renderRequest(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={load.hasFailed ? <LoadFailed onRetry={load.reload} /> : empty}
      refreshControl={<RefreshControl refreshing={load.isRefreshing} onRefresh={load.refresh} />}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={24}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  band: {
    minHeight: 25,
    justifyContent: 'center',
    marginTop: 16,
    paddingHorizontal: 12,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: Palette.lightPeriwinkle,
  },
  day: { ...Typography['font-13'], color: Palette.metallicBlue },
});
