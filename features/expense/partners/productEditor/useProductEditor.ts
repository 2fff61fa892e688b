/*
 * Holds what the product editor works on, namely the page showing, the fields and the keeper, and
 * runs the save. Pages change the fields through change; save turns them into bodies, sends the
 * product first and the plan after it, then closes the scene.
 */
import { useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { tell } from '#/ui/alerts';
import { useSending } from '#/ui/loading/useSending';
import { usePictureChoice } from '#/ui/pictures/usePictureChoice';
import { showToast } from '#/ui/toast/showToast';
import { unclearAddition } from '../addOnce';
import { canSaveProduct, planBody, productBody, productFieldsOf, type ProductFields } from './productFields';
import { productKeeper } from './productKeeper';

export function useProductEditor({
  productDetailInfo: stored,
  tabIndex = 0,
  route,
  onRefresh,
}: SceneProps['productDirectInput']) {
  const scene = useOwnScene();
  const [page, setPage] = useState(tabIndex);
  const [fields, setFields] = useState(() => productFieldsOf(stored));
  // The initialiser runs once, so the keeper survives renders. A new one would have forgotten the
  // plan's id and that a plan was already sent.
  const [keeper] = useState(() => productKeeper(stored));
  const { isSending, send } = useSending(stored ? () => onRefresh?.(page) : onRefresh);
  const { choosePicture, sourceSheet } = usePictureChoice();
  // Merges into the latest fields, so a picture that arrives late does not undo what was typed
  // meanwhile.
  const change = (changes: Partial<ProductFields>) => setFields((before) => ({ ...before, ...changes }));

  const pickImage = () =>
    void choosePicture({ within: { width: 1000, height: 1000 }, quality: 0.95 }).then(
      (image) => image && change({ image }),
      ignoreFailure,
    );

  function close(): void {
    if (!stored && route) scene.closeDownTo(route);
    else scene.close();
  }

  const save = () =>
    void send(async ({ waitFor }) => {
      const productId = await keeper.saveProduct(productBody(fields));
      // There is no product id to hang a plan on here, so the user is told and the editor closes
      // without sending the plan.
      if (productId === 'unclear') {
        await waitFor(tell(unclearAddition));
        return close();
      }
      const plan = planBody(fields);
      // An incomplete plan is left out and the product is still saved. If savePlan throws, neither
      // the toast nor close is reached.
      if (plan) await keeper.savePlan(productId, plan);
      showToast(stored ? '상품정보가 변경 되었습니다.' : '상품이 추가 되었습니다.');
      close();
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
    isSending,
  };
}
