/** What stands between the rows of the document lists. */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { dateText } from '#/ui/text/dateText';
import type { DocumentListItem } from '../../service/documents';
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
  return (
    <Text accessibilityRole="header" style={documentListStyles.sectionTitle}>
      {dateText(section.title, 'YYYY년 M월 D일')}
    </Text>
  );
}

/** In place of the rows; what it holds is one text. */
export function NoRows({ children }: { children: ReactNode }) {
  return (
    <View style={styles.empty}>
      <Image source={ImageAssets.character} />
      <Text style={documentListStyles.emptyDescription}>{children}</Text>
    </View>
  );
}

/** A pressable run inside the text of an empty list. */
export function Link({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Text accessibilityRole="link" onPress={() => onPress()} style={documentListStyles.emptyLink}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 33, paddingTop: 42, paddingHorizontal: 10 },
  separator: { height: 20 },
  footer: { height: 30 },
});
