import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BorderButton } from '#/ui/buttons/BorderButton';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

interface EmptyStoreListProps {
  isSpinnerShow: boolean;
  hasFailed: boolean;
  searchText: string;
  refresh: () => void;
}

/** Says why no workplace is shown: none found, none there, or none loaded. */
export function EmptyStoreList({ isSpinnerShow, hasFailed, searchText, refresh }: EmptyStoreListProps) {
  if (isSpinnerShow) return null;
  if (!hasFailed) return <Text style={styles.text}>{searchText ? strings.noResults : strings.storeListEmpty}</Text>;
  return (
    <View style={styles.failure}>
      <Text style={styles.text}>{strings.connectionLost}</Text>
      <TouchableOpacity accessibilityRole="button" onPress={refresh}>
        <BorderButton text={spokenName('refresh')} style={styles.refresh} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: 16 },
  text: {
    marginTop: 30,
    marginHorizontal: 30,
    textAlign: 'center',
    fontFamily: nanumSquare.regular,
    fontSize: 15,
    lineHeight: 22,
    color: Palette.battleshipGrey,
  },
  refresh: { width: 'auto', minWidth: 100, paddingHorizontal: 16 },
});
