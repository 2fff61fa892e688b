import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import type { StoreListItem } from '#/state/storeGroups';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { nanumSquare, Palette } from '#/ui/theme';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { expenseColors } from '../../frame/expenseColors';
import type { PayrollStoreAuthInfo } from '../../service/sources';
import { usePayrollLink } from './usePayrollLink';

declare module '#/core/scenes' {
  interface SceneProps {
    selectStoreList: {
      /** The company's HR workplaces that are not linked yet. */
      interlockAbleStoreList: PayrollStoreAuthInfo[];
      onRefresh?: () => unknown;
    };
  }
}

/** Which of the company's HR workplaces have their wages counted among this workplace's expenses. */
export function PayrollWorkplaceLinkScreen(properties: SceneProps['selectStoreList']) {
  const { workplaces, chosen, isBusy, toggle, link } = usePayrollLink(properties);
  const header = <CloseTitleHeader title="연동할 인사 사업장을 선택해 주세요" titleStyle={styles.title} />;
  return (
    <Screen header={header} isBusy={isBusy}>
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {workplaces.map((workplace, index) => (
          <WorkplaceLinkRow key={index} workplace={workplace} chosen={chosen} onToggle={toggle} />
        ))}
      </ScrollView>
      <BottomConfirmButton isConfirm confirmTitle="확인" onPress={() => void link()} />
    </Screen>
  );
}

interface WorkplaceLinkRowProps {
  workplace: StoreListItem;
  chosen: readonly number[];
  onToggle: (id: number) => void;
}

/** A module whose workplace has not been created has no id, and no wages to link. */
function WorkplaceLinkRow({ workplace, chosen, onToggle }: WorkplaceLinkRowProps) {
  const { store_id: id, store_name, fakeStoreName } = workplace;
  const isChosen = id !== undefined && chosen.includes(id);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      disabled={!id}
      onPress={() => id && onToggle(id)}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <View style={styles.iconCell}>
        <Image source={ImageAssets.itemHr} style={styles.icon} />
      </View>
      <Text numberOfLines={1} style={[styles.name, !id && styles.uncreated]}>
        {store_name || fakeStoreName}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16 },
  list: { gap: 20, paddingVertical: 20, paddingHorizontal: 13 },
  row: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: expenseColors.grey,
    backgroundColor: Palette.white,
  },
  chosen: { borderColor: Palette.deepSkyBlue, backgroundColor: 'rgba(0, 125, 255, 0.1)' },
  iconCell: {
    width: 60,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderRightColor: expenseColors.grey,
  },
  icon: { width: 40, height: 40 },
  name: { flex: 1, marginHorizontal: 16, fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  uncreated: { color: expenseColors.hint },
});
