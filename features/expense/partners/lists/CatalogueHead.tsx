import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';
import { FormField } from '../form/FormField';

interface CatalogueHeadProps {
  placeholder: string;
  searchText: string;
  onSearch: (text: string) => void;
  addTitle: string;
  onAdd: () => void;
}

/** The search field and the button to add, above the rows. */
export function CatalogueHead({ placeholder, searchText, onSearch, addTitle, onAdd }: CatalogueHeadProps) {
  return (
    <View style={styles.head}>
      <View style={styles.search}>
        <FormField
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={searchText}
          onChangeText={onSearch}
          maxLength={150}
          returnKeyType="search"
          style={styles.field}
        />
        <Image source={ImageAssets.icSearch} tintColor={Palette.deepSkyBlue} style={styles.icon} />
      </View>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={() => onAdd()} style={styles.add}>
        <Text style={styles.addText}>{addTitle}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 10, padding: 20, paddingBottom: 10 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: expenseColors.grey,
  },
  field: { flex: 1, minWidth: 0, fontSize: 15 },
  icon: { width: 24, height: 24 },
  add: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  addText: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.white },
});
