import { useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { popScene, popToScene, type SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { usePictureChoice } from '#/ui/pictures/usePictureChoice';
import { showToast } from '#/ui/toast/showToast';
import { useClosingEditor } from '../useClosingEditor';
import { canSaveProduct, planBody, productBody, productFieldsOf, type ProductFields } from './productFields';
import { productKeeper } from './productKeeper';

export function useProductEditor({
  productDetailInfo: stored,
  tabIndex = 0,
  route,
  onRefresh,
}: SceneProps['productDirectInput']) {
  const [page, setPage] = useState(tabIndex);
  const [fields, setFields] = useState(() => productFieldsOf(stored));
  const [keeper] = useState(() => productKeeper(stored));

  const { isSending, send } = useSending();

  const refreshOpener = () => (stored ? onRefresh?.(page) : onRefresh?.());
  const { close, markSent } = useClosingEditor(refreshOpener);
  const { choosePicture, sourceSheet } = usePictureChoice();
  const change = (changes: Partial<ProductFields>) => setFields((before) => ({ ...before, ...changes }));

  const pickImage = () =>
    void choosePicture({ within: { width: 1000, height: 1000 }, quality: 0.95 }).then(
      (image) => image && change({ image }),
      ignoreFailure,
    );

  const save = () =>
    void send(async ({ seal }) => {
      markSent();
      const productId = await keeper.saveProduct(productBody(fields));
      const plan = planBody(fields);
      if (plan) await keeper.savePlan(productId, plan);
      seal();
      showToast(stored ? '상품정보가 변경 되었습니다.' : '상품이 추가 되었습니다.');
      refreshOpener();
      if (!stored && route) popToScene(route);
      else popScene();
    });

  return {
    page,
    setPage,
    fields,
    change,
    pickImage,
    sourceSheet,
    canSave: canSaveProduct(fields, page),
    save,
    close,
    isSending,
  };
}
