/*
 * Lays out the registration questions of a client as one controlled column: each value comes from
 * the parent, and each edit goes straight back through the handler of that question. The words for
 * required and optional are only part of the titles, so nothing here stops an empty answer. The
 * main address line is filled by a search that the parent starts when the icon is pressed, while
 * the detail line is typed.
 */
import { View } from 'react-native';
import { AddressSearchInput } from './AddressSearchInput';
import { formStyles } from './formStyles';
import { TitledTextInput } from './TitledTextInput';
import { BusinessTypeSelector } from './TwoOptionSelector';

type OnText = (text: string) => void;

export interface ClientCompanyFormProps {
  isShowCompanyType?: boolean;
  /** Added to the numbers of the questions, where the screen has some of its own above them. */
  addIndex?: number;
  /**
   * 0 and 1 are the places of the two business types in the selector; null or undefined leaves
   * both unchosen.
   */
  selectedIndex?: number | null;
  clientNameText: string;
  companyRegNumberText: string;
  subCompanyRegNumText: string;
  ownerNameText: string;
  clientAddressText: string;
  clientAddressDetailText: string;
  businessStatusText: string;
  businessItemText: string;
  /**
   * Needed only where the company type is shown. Without it, a press on either option does
   * nothing.
   */
  onPressCompanyType?: (index: number) => void;
  onNameChange: OnText;
  onCompanyRegNumberChange: OnText;
  onSubCompanyChange: OnText;
  onOwnerNameChange: OnText;
  onClientAddressChange?: OnText;
  onClientAddressDetailChange: OnText;
  onBusinessStatusTextChange: OnText;
  onBusinessItemTextChange: OnText;
  onPressSearchAddress: () => void;
}

/** The questions about a client's registration. */
export function ClientCompanyForm({ isShowCompanyType = true, addIndex = 0, ...form }: ClientCompanyFormProps) {
  // Hiding the company type does not close the gap in the numbers. With addIndex 0 and all
  // questions shown they run from 1 to 7; with addIndex 1 and the type hidden, the name is still
  // addIndex + 2, so the first number here is 3. The optional branch number hangs on the question
  // before it, as 4-1 in that case, and uses up no number of its own.
  return (
    <View style={formStyles.rows}>
      {isShowCompanyType && (
        <BusinessTypeSelector
          title={`${addIndex + 1}. (필수) 사업장의 형태를 선택해주세요.`}
          selectedIndex={form.selectedIndex}
          onPress={(index) => form.onPressCompanyType?.(index)}
        />
      )}
      <TitledTextInput
        title={`${addIndex + 2}. (필수) 거래처의 상호(명)를 입력해주세요.`}
        placeholder="사업자등록증에 적힌 상호와 같게 입력"
        value={form.clientNameText}
        onChangeText={form.onNameChange}
      />
      <TitledTextInput
        title={`${addIndex + 3}. (필수) 사업자등록번호를 입력해주세요.`}
        placeholder="예시 : 123-45-67890"
        keyboardType="number-pad"
        value={form.companyRegNumberText}
        onChangeText={form.onCompanyRegNumberChange}
      />
      <TitledTextInput
        title={`${addIndex + 3}-1. (선택) 종사업장 등록번호를 입력해주세요.`}
        placeholder="종사업장 등록번호"
        keyboardType="number-pad"
        value={form.subCompanyRegNumText}
        onChangeText={form.onSubCompanyChange}
      />
      <TitledTextInput
        title={`${addIndex + 4}. (필수) 대표자명을 입력해주세요.`}
        placeholder="홍길동"
        value={form.ownerNameText}
        onChangeText={form.onOwnerNameChange}
      />
      <AddressSearchInput
        title={`${addIndex + 5}. (필수) 사업장 주소를 입력해주세요.`}
        placeholder="주소검색(돋보기 아이콘을 누르세요)"
        detailPlaceholder="상세주소"
        value={form.clientAddressText}
        detailValue={form.clientAddressDetailText}
        onChangeText={form.onClientAddressChange}
        onChangeDetailText={form.onClientAddressDetailChange}
        onPress={form.onPressSearchAddress}
      />
      <TitledTextInput
        title={`${addIndex + 6}. (필수) 업태를 입력해주세요.`}
        placeholder="사업자등록증에 적힌 업태와 동일하게 입력"
        value={form.businessStatusText}
        onChangeText={form.onBusinessStatusTextChange}
      />
      <TitledTextInput
        title={`${addIndex + 7}. (필수) 종목을 입력해주세요.`}
        placeholder="사업자등록증에 적힌 종목과 동일하게 입력"
        value={form.businessItemText}
        onChangeText={form.onBusinessItemTextChange}
      />
    </View>
  );
}
