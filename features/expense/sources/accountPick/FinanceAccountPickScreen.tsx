import { FlatList, Pressable, StyleSheet, Text } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { Palette } from '#/ui/theme';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import type { InstitutionLink } from '../financeKind';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { useAccountPick } from './useAccountPick';

declare module '#/core/scenes' {
  interface SceneProps {
    registerList: InstitutionLink;
  }
}

/** The last step of linking an institution: which of the accounts or cards there is to feed the books. */
export function FinanceAccountPickScreen(link: SceneProps['registerList']) {
  const { title, load, rows, choice, isBusy, register } = useAccountPick(link);
  return (
    <Screen header={<CloseTitleHeader title={title} />} isBusy={isBusy}>
      <FlatList
        data={rows}
        renderItem={({ item, index }) => {
          const isChosen = index === choice.selectedIndex;
          const textStyle = [FinanceRegisterStyles.name, !isChosen && styles.offered];
          return (
            <Pressable
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => choice.toggle(index)}
              style={[FinanceRegisterStyles.frame, isChosen && FinanceRegisterStyles.chosenFrame, styles.row]}
            >
              <Text style={textStyle}>{item.name}</Text>
              <Text style={textStyle}>{item.number}</Text>
            </Pressable>
          );
        }}
        ListEmptyComponent={load.hasFailed ? <LoadFailed onRetry={load.reload} /> : null}
        contentContainerStyle={FinanceRegisterStyles.list}
      />
      <BottomConfirmButton isPale isConfirm={choice.chosen !== undefined} confirmTitle="다음" onPress={register} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: { padding: 20, gap: 20 },
  offered: { color: Palette.deepSkyBlue },
});
