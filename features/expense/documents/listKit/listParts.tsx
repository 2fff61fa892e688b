/** What stands between the rows of the document lists. */
import { StyleSheet, Text, View } from 'react-native';
import { storeTime } from '#/core/time';
import type { DocumentListItem } from '../../frame/service/documents';
import { documentListStyles } from './documentListStyles';

/** The rows that were posted on one day. */
export interface DocumentListSection {
  title: string;
  data: DocumentListItem[];
}

export const KeyExtractor = ({ documentId }: { documentId: number }) => String(documentId);

export function RenderSeparator() {
  return <View style={styles.separator} />;
}

export function RenderFooter() {
  return <View style={styles.footer} />;
}

export function RenderSectionHeader({ section }: { section: Pick<DocumentListSection, 'title'> }) {
  const day = storeTime(section.title ?? null);
  return (
    <Text accessibilityRole="header" style={documentListStyles.sectionTitle}>
      {day.isValid() ? day.format('YYYY년 M월 D일') : ''}
    </Text>
  );
}

const styles = StyleSheet.create({ separator: { height: 20 }, footer: { height: 30 } });
