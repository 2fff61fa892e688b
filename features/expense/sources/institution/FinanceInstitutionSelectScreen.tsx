import { FlatList, StyleSheet, Text, useWindowDimensions } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import type { WayBack } from '../linkFlow';
import { CardTypeModal } from './CardTypeModal';
import { BankTile, CardCompanyTile } from './tiles';
import { useInstitutionChoice } from './useInstitutionChoice';

declare module '#/core/scenes' {
  interface SceneProps {
    /** `kindType` is 0 for banks, 1 for card companies. */
    registerBankInfo: WayBack & { kindType: number };
  }
}

const bankGrid = { title: '인터넷 뱅킹 입출금 내역 연동', Tile: BankTile, columns: 2, widest: 156 };
const cardGrid = { title: '카드사를 선택해주세요', Tile: CardCompanyTile, columns: 3, widest: 100 };

/** What the tiles leave is shared among the gaps; on a narrow phone the tiles give way. */
function measureGrid({ columns, widest }: { columns: number; widest: number }, screenWidth: number) {
  const inner = screenWidth - 40;
  const width = Math.min(widest, (inner - 8 * (columns - 1)) / columns);
  return { width, gap: (inner - columns * width) / (columns - 1) };
}

/** The first step of linking a bank or a card company: which one. */
export function FinanceInstitutionSelectScreen(properties: SceneProps['registerBankInfo']) {
  const { isBank, load, list, choice, next, cardTypeQuestion } = useInstitutionChoice(properties);
  const { title, Tile, ...grid } = isBank ? bankGrid : cardGrid;
  const { width, gap } = measureGrid(grid, useWindowDimensions().width);
  return (
    <Screen header={<CloseTitleHeader title={title} />} isBusy={load.isLoading}>
      <FlatList
        data={list}
        numColumns={grid.columns}
        initialNumToRender={15}
        renderItem={({ item, index }) => (
          <Tile
            institution={item}
            width={width}
            isChosen={index === choice.selectedIndex}
            onPress={() => choice.toggle(index)}
          />
        )}
        ListHeaderComponent={
          isBank ? (
            <Text style={[FinanceRegisterStyles.name, styles.request]}>연동하실 은행을 선택해주세요.</Text>
          ) : null
        }
        ListEmptyComponent={load.hasFailed ? <LoadFailed onRetry={load.reload} /> : null}
        columnWrapperStyle={{ gap }}
        contentContainerStyle={[FinanceRegisterStyles.list, !isBank && { gap }]}
      />
      <BottomConfirmButton isPale isConfirm={choice.chosen !== undefined} confirmTitle="다음" onPress={next} />
      <CardTypeModal {...cardTypeQuestion} />
    </Screen>
  );
}

const styles = StyleSheet.create({ request: { textAlign: 'left' } });
