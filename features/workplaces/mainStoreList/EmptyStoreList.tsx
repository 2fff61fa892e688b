import { StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { LoadFailed } from '#/ui/layout/LoadFailed';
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
  return <LoadFailed message={strings.connectionLost} onRetry={refresh} />;
}

const styles = StyleSheet.create({
  text: {
    marginTop: 30,
    marginHorizontal: 30,
    textAlign: 'center',
    fontFamily: nanumSquare.regular,
    fontSize: 15,
    lineHeight: 22,
    color: Palette.battleshipGrey,
  },
});
