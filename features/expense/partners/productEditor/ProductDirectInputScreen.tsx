import type { SceneKey, SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import type { ProductRecord } from '../../service/products';
import { BottomConfirmButton } from '../form/BottomConfirmButton';
import { TabbedFormScreen } from '../form/TabbedFormScreen';
import { TitledTextInput } from '../form/TitledTextInput';
import { PlanPage } from './PlanPage';
import { ProductPage } from './ProductPage';
import { useProductEditor } from './useProductEditor';

declare module '#/core/scenes' {
  interface SceneProps {
    productDirectInput: {
      /** Left out for a new product. */
      productDetailInfo?: ProductRecord;
      tabIndex?: number;
      /** Where to go back to with a new product. */
      route?: SceneKey;
      /** After an edit it is told of the page that was showing. */
      onRefresh?: (tabIndex?: number) => unknown;
    };
  }
}

/** Adds or changes a product, together with the plan by which it is billed again and again. */
export function ProductDirectInputScreen(properties: SceneProps['productDirectInput']) {
  const { fields, change, ...editor } = useProductEditor(properties);
  const title = properties.productDetailInfo ? '상품/품목 정보 수정' : '상품/품목 추가(직접입력)';
  const memo = (
    <TitledTextInput
      title="1. (선택) 상품의 설명/메모를 입력해주세요."
      placeholder="예시 : 매월 9,900원씩 사업장당 과금함."
      value={fields.note}
      onChangeText={(note) => change({ note })}
    />
  );
  return (
    <TabbedFormScreen
      header={<CloseTitleHeader title={title} />}
      tabs={[
        { label: '상품정보', page: <ProductPage fields={fields} onChange={change} onPressPhoto={editor.pickImage} /> },
        { label: '정기결제', page: <PlanPage fields={fields} onChange={change} /> },
        { label: '기타정보', page: memo },
      ]}
      index={editor.page}
      onIndexChange={editor.setPage}
      footer={<BottomConfirmButton isConfirm={editor.canSave} confirmTitle="저장하기" onPress={editor.save} />}
      isBusy={editor.isSending}
    >
      {editor.sourceSheet}
    </TabbedFormScreen>
  );
}
