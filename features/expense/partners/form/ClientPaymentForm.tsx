/*
 * Asks which ways a client pays in, which depositor names to expect, which account the client is
 * paid on, and for a memo. All answers live in the parent. The depositor question has two parts:
 * the text being typed, and the finished tags listed under it. This form only passes the typed
 * text up, so the parent has to notice the comma, add the tag and clear the field.
 */
import { View } from 'react-native';
import { DepositorTagList } from './DepositorTagList';
import { formStyles } from './formStyles';
import { PaymentMethodTip } from './PaymentMethodTip';
import { BankAccountInput, HighlightedTitleInput, PaymentMethodChips, type BankItem } from './paymentQuestions';
import { TitledTextInput } from './TitledTextInput';

type OnText = (text: string) => void;

export interface ClientPaymentFormProps {
  /**
   * Positions in the shared list of payment methods, not codes. Several may be chosen at once, and
   * a press reports just the position, so the parent adds or removes it.
   */
  selectedMethodType: readonly number[];
  tagText: string;
  tagList: readonly string[];
  bankAccountNumber: string;
  bankList: readonly BankItem[];
  selectedBankType: string | undefined;
  memo: string;
  onPressMethodType: (index: number) => void;
  onTagTextChange: OnText;
  onPressTag: OnText;
  onBankAccountNumberChange: OnText;
  onBankTypeChange: OnText;
  onMemoChange: OnText;
}

/**
 * These stand in the middle of a title whose parts are joined without separators, which is why the
 * title numbers end in a space of their own.
 */
const incoming = '(거래처 -> 내사업장)';
const outgoing = '(내사업장 -> 거래처)';

/** The questions about how a client pays and is paid. */
export function ClientPaymentForm(form: ClientPaymentFormProps) {
  return (
    <View style={formStyles.rows}>
      <View>
        <PaymentMethodChips
          titleNumber="1. "
          highlightTitle={incoming}
          title="로 입금시 사용하는 결제 수단은 무엇인가요?"
          selectedIndexList={form.selectedMethodType}
          onPressItem={form.onPressMethodType}
        />
        <PaymentMethodTip />
      </View>
      <View>
        <HighlightedTitleInput
          titleNumber="1-1. "
          highlightTitle={incoming}
          title="로 입금시 입금자명 태그를 추가해주세요(예: 본트렐, 켈보)"
          placeholder="입금자명을 입력하고 콤마(,)를 입력해주세요. "
          value={form.tagText}
          onChangeText={form.onTagTextChange}
        />
        <DepositorTagList tagList={form.tagList} onPress={form.onPressTag} />
      </View>
      <BankAccountInput
        titleNumber="2. "
        highlightTitle={outgoing}
        title="로 입금시 사용하는 거래처의 계좌번호는 무엇인가요?"
        keyboardType="number-pad"
        placeholder="계좌 번호를 입력해주세요."
        value={form.bankAccountNumber}
        bankList={form.bankList}
        selectedBankType={form.selectedBankType}
        onChangeText={form.onBankAccountNumberChange}
        onBankTypeChange={form.onBankTypeChange}
      />
      <TitledTextInput
        title="3. 메모"
        placeholder="결제정보 특이사항을 입력해주세요."
        value={form.memo}
        onChangeText={form.onMemoChange}
      />
    </View>
  );
}
