/*
 * Draws the groups of policy rules as one sectioned list with pull to refresh. The sections arrive
 * ready made: a heading takes its title, subtitle and edit handler from its section, and the rows
 * go to PolicyRowView unchanged. No state is kept here, so the caller decides through the sections
 * and the placeholder whether loading, failure or content is seen.
 */
import type { ReactElement } from 'react';
import { Image, SectionList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { RefreshControl } from '#/ui/lists/RefreshControl';
import { Palette, Typography } from '#/ui/theme';
import { PolicyRowView } from './PolicyRowView';
import type { PolicySection } from './policySections';

interface PolicySectionListProps {
  /**
   * Must be empty for the placeholder to appear: a section without rows would still draw its
   * heading.
   */
  sections: PolicySection[];
  refreshing: boolean;
  onRefresh: () => void;
  /** In place of the sections until the first have come. */
  placeholder: ReactElement;
}

/** More than all rows, headings and footers together: the short list is drawn at once. */
const allItems = 32;

/**
 * The index in a row's key keeps two rows of one section apart even if they share a key.
 */
export function PolicySectionList({ sections, refreshing, onRefresh, placeholder }: PolicySectionListProps) {
  return (
    <SectionList
      sections={sections}
      keyExtractor={(row, index) => `KEY_${row.key}_${index}`}
      renderSectionHeader={({ section }) => <SectionHeading section={section} />}
      renderItem={({ item }) => <PolicyRowView row={item} />}
      ListEmptyComponent={placeholder}
      initialNumToRender={allItems}
      stickySectionHeadersEnabled={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * The spoken label joins the section's title to the word for the action, because the picture alone
 * would leave several edit buttons sounding the same.
 */
function SectionHeading({ section: { title, subTitle, useEdit, editButtonHandler } }: { section: PolicySection }) {
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.subTitle}>{subTitle}</Text>
      {useEdit && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${title} ${strings.modify}`}
          onPress={editButtonHandler}
          style={styles.edit}
        >
          <Image source={ImageAssets.btn_edit} style={styles.editIcon} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * flexGrow lets the content fill the list's height when only the placeholder is there. The
 * heading's minimum height equals that of the edit button, so the button doesn't make a heading
 * taller.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16 },
  heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.subtitle1, flexShrink: 1, color: Palette.dark },
  subTitle: { ...Typography.caption1, flex: 1, color: Palette.brownGrey },
  edit: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  editIcon: { width: 24, height: 24 },
});
