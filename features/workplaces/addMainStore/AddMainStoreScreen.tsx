/*
 * Asks three numbered questions for a new workplace: the company's registration number, the kinds
 * and the name. Values and actions come from useNewWorkplace, and the screen keeps and checks
 * nothing itself; its button can be pressed with fields still empty. The choice of a new company
 * changes the page in two ways: it adds the field for the number and locks the cards of the kinds.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { TextInput } from '#/ui/inputs/TextInput';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { nanumSquare, Palette } from '#/ui/theme';
import { KindCard } from './KindCard';
import { useNewWorkplace, type Kind } from './useNewWorkplace';

/**
 * Used as placeholder and as accessibility label, because a placeholder is gone from view once
 * something is typed. The same goes for nameHint.
 */
const numberHint = '사업자등록번호를 입력해주세요.';
const nameHint = '사업자등록증에 적힌 상호와 같게 입력';

/** Registers a new company, or adds workplaces to one that the user has. */
export function AddMainStoreScreen() {
  const form = useNewWorkplace();
  // A plain function that returns an element, not a component. A component declared in here would
  // be a new type on each render, and React would mount its cards afresh every time. Several kinds
  // can be selected together, since each card looks itself up in form.kinds.
  const card = (kind: Kind) => (
    <KindCard
      kind={kind}
      isSelected={form.kinds.includes(kind)}
      disabled={form.isNewCompany}
      onPress={() => form.toggleKind(kind)}
    />
  );
  // The maxLength of 12 counts the dashes: formatBusinessNumber makes 555-12-34567 of 5551234567,
  // ten digits and two dashes. It has to agree with lengthWithDashes there.
  return (
    <FormScreen
      header={<CloseTitleHeader title="신규 사업장 추가" />}
      footer={<BottomButton text="생성하기" onPress={form.create} />}
      isBusy={form.isBusy}
    >
      <Text style={styles.question}>1. 사업자등록번호를 선택/입력 해주세요(필수)</Text>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={form.openPicker} style={styles.choice}>
        <Text numberOfLines={1} style={styles.choiceText}>
          {form.choiceText}
        </Text>
        <Image source={ImageAssets.makeStoreArrowDown} style={styles.arrow} />
      </TouchableOpacity>
      {form.isNewCompany && (
        <TextInput
          value={form.businessNumber}
          onChangeText={form.typeBusinessNumber}
          placeholder={numberHint}
          accessibilityLabel={numberHint}
          keyboardType="number-pad"
          maxLength={12}
          selectTextOnFocus={false}
          style={styles.field}
        />
      )}

      <Text style={styles.question}>2. 신규 사업장의 종류를 선택해주세요(필수)</Text>
      <View style={styles.cards}>
        {card('HR')}
        {card('EXPENSE')}
      </View>
      <View style={styles.cards}>
        {card('SALES')}
        <View style={styles.emptyPlace} />
      </View>

      <Text style={styles.question}>3. 사업장명을 입력해주세요(필수)</Text>
      <TextInput
        value={form.storeName}
        onChangeText={form.typeStoreName}
        placeholder={nameHint}
        accessibilityLabel={nameHint}
        selectTextOnFocus={false}
        style={styles.field}
      />
    </FormScreen>
  );
}

/**
 * The 13 of emptyPlace is the padding of 12 and the border of 1 that KindCard has on each side. If
 * either changes there, this has to follow, or the single card in the second row no longer lines
 * up with those above.
 */
const styles = StyleSheet.create({
  question: {
    marginTop: 24,
    marginBottom: 12,
    fontFamily: nanumSquare.bold,
    fontSize: 15,
    lineHeight: 22,
    color: Palette.dark,
  },
  choice: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 8,
  },
  choiceText: { flex: 1, fontFamily: nanumSquare.regular, fontSize: 16, color: Palette.dark },
  arrow: { width: 20, height: 20 },
  field: {
    height: 50,
    marginTop: 8,
    borderBottomWidth: 2,
    borderBottomColor: Palette.deepSkyBlue,
    fontFamily: nanumSquare.regular,
    fontSize: 16,
    color: Palette.dark,
  },
  cards: { flexDirection: 'row', gap: 10, marginBottom: 10 },
  // As wide as a card: its padding and border come before the free space is shared out.
  emptyPlace: { flex: 1, paddingHorizontal: 13 },
});
