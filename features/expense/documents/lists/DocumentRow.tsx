import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { wholeAmount } from '#/ui/text/wholeAmount';
import type { DocumentListItem } from '../../service/documents';
import { ClassificationTags, RenderDocKind, Tag } from '../listKit/chips';
import { documentListStyles as listStyles } from '../listKit/documentListStyles';

export interface DocumentRowProps {
  item: DocumentListItem;
  /** Missing where a press opens the document. */
  selectedItems?: readonly number[];
  onPressItem: (item: DocumentListItem) => void;
}

interface OwnParts {
  /** In front of the chips. */
  ribbon?: ReactNode;
  /** Below the client and the total. */
  children?: ReactNode;
}

/** What the rows of both lists have in common. */
export function DocumentRow({ item, selectedItems, onPressItem, ribbon, children }: DocumentRowProps & OwnParts) {
  const isSelected = selectedItems?.includes(item.documentId);
  return (
    <Pressable
      accessibilityRole={selectedItems ? 'checkbox' : 'button'}
      aria-checked={isSelected}
      onPress={() => onPressItem(item)}
      style={isSelected ? listStyles.selectedItem : listStyles.notSelectedItem}
    >
      <View style={styles.head}>
        {ribbon}
        <View style={styles.chips}>
          <RenderDocKind kind={item.documentType} />
          <ClassificationTags {...item} />
          <Tag title={item.periodInfo} />
        </View>
      </View>
      <View style={styles.middle}>
        <Text numberOfLines={1} style={[listStyles.itemMiddleText, styles.client]}>
          {item.contractorCompanyName}
        </Text>
        <Text style={listStyles.itemMiddleText}>{`총액: ${wholeAmount(item.totalAmount)}원`}</Text>
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row' },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  middle: { flexDirection: 'row', gap: 10, marginTop: 11, marginBottom: 20 },
  client: { flex: 1 },
});
