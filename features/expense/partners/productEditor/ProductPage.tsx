/*
 * Draws the product page of the editor: name, unit, unit price, tax type and an optional picture.
 * It keeps nothing itself; values come from fields and each input reports one changed key through
 * onChange. The picture takes another path, as a press only calls onPressPhoto and the chosen
 * picture comes back later in fields.image.
 */
import { Text, View } from 'react-native';
import { taxTypeChoices } from '../../documents/documentValues';
import { TipBox } from '../../documents/wizard/TipBox';
import { TypeSection } from '../../documents/wizard/types/TypeSection';
import { formStyles } from '../form/formStyles';
import { PhotoBox } from '../form/PhotoBox';
import { TitledTextInput } from '../form/TitledTextInput';
import type { ProductFields } from './productFields';
import { TitledAmountInput } from './TitledAmountInput';

interface ProductPageProps {
  fields: ProductFields;
  onChange: (changes: Partial<ProductFields>) => void;
  onPressPhoto: () => void;
}

/**
 * Each entry is one line for TipBox; the breaks within an entry are set by hand.
 */
const taxTip = [
  '- 과세 : 일반적인 형태로 VAT 10%',
  '- 영세 : 특정 재화나 용역에 대해 0%의 세율 적용되는 \n경우. 주로 수출하는 재화에 적용.',
  '- 면세 : 부가세 납부의무를 면제. 미가공 농산물, 축산물\n수산물이 해당.',
];

/**
 * The tax type is passed on as pressed, without the taking back that PlanPage has for its choices:
 * taxType in ProductFields has no undefined and starts at 'VAT' when nothing is stored. PhotoBox
 * needs only the uri, so a stored picture and a newly chosen one are shown alike.
 */
export function ProductPage({ fields, onChange, onPressPhoto }: ProductPageProps) {
  return (
    <View style={formStyles.rows}>
      <TitledTextInput
        title="1. (필수) 상품/품목 명을 입력해주세요."
        placeholder="예시 : 청테이프 낱봉(50mm_7M)"
        value={fields.productName}
        onChangeText={(productName) => onChange({ productName })}
      />
      <TitledTextInput
        title="2. (필수) 단위/규격을 입력해주세요."
        placeholder="예시 : EA, 개"
        value={fields.unit}
        onChangeText={(unit) => onChange({ unit })}
      />
      <TitledAmountInput
        title="3. (필수) 단위당 가격(단가)를 입력해주세요."
        placeholder="200"
        amount={fields.price}
        onChangeAmount={(price) => onChange({ price })}
      />
      <TypeSection
        caption="4. (필수) 과세형태를 선택해주세요."
        choices={taxTypeChoices}
        chosen={fields.taxType}
        onChoose={(taxType) => onChange({ taxType })}
      >
        <TipBox subject="세금계산서 과세형태" lines={taxTip} />
      </TypeSection>
      <View>
        <Text style={formStyles.title}>5. (선택)상품/품목 이미지를 업로드 해주세요.</Text>
        <PhotoBox
          uri={fields.image?.uri}
          invitation="상품/품목 사진 올리기"
          explanation={'대표이미지 1장 업로드 가능\n(갤러리에서 선택 또는 사진촬영)'}
          onPress={onPressPhoto}
        />
      </View>
    </View>
  );
}
