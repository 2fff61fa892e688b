/*
 * Saves a product and its plan so that a further try carries on from the earlier one. addOnce
 * builds saveProduct from the four calls given to it, and savePlan then needs the product id that
 * comes out of it. What is known of the plan lives in the closure, so the same keeper must serve
 * all tries of one editor.
 */
import { numberOf, recordsOf, required, textOf } from '#/core/serverValues';
import {
  addProduct,
  addProductRecurringPlan,
  getProductDetail,
  getProductList,
  modifyProduct,
  modifyProductRecurringPlan,
  type ProductBody,
  type ProductRecord,
  type RecurringPlanBody,
} from '../../service/products';
import { payloadOf } from '../../service/storeCall';
import { addOnce } from '../addOnce';

const productWithId = async (productId: number) => required(payloadOf(await getProductDetail(productId)));

/**
 * Reduces a sent body and a loaded record to comparable text: outer spaces are trimmed and amounts
 * go through numberOf, so '26400' equals 26400. The picture takes no part.
 */
const essenceOf = ({ productName, unit, note, taxType, amount }: ProductBody | ProductRecord) =>
  JSON.stringify([...[productName, unit, note].map((text) => textOf(text).trim()), taxType, numberOf(amount)]);

/** Gives the saves of one product, stored or new. However often they are tried, there is one product with one plan. */
export function productKeeper(stored: ProductRecord | undefined) {
  let planId = stored?.recurringPlan?.recurringPlanId;
  let hasSentPlan = false;

  const saveProduct = addOnce<ProductBody>(
    {
      add: async (body) => required(payloadOf(await addProduct(body))?.productId),
      modify: async (productId, body) => payloadOf(await modifyProduct(productId, body)),
      search: async ({ productName }, after, isSilent) =>
        recordsOf(payloadOf(await getProductList(productName.trim(), after, isSilent)) ?? []).map(
          ({ productId }) => productId,
        ),
      isAsSent: async (productId, sent) => essenceOf(await productWithId(productId)) === essenceOf(sent),
    },
    stored?.productId,
  );

  async function savePlan(productId: number, body: RecurringPlanBody): Promise<void> {
    // Adding a plan does not tell its id, and its answer may have been lost.
    if (!planId && hasSentPlan) planId = (await productWithId(productId)).recurringPlan?.recurringPlanId;
    // Set before the call is awaited: if the call fails, the next try still looks for a plan that
    // may have arrived, and changes it instead of adding a second.
    hasSentPlan = true;
    payloadOf(
      await (planId ? modifyProductRecurringPlan(productId, planId, body) : addProductRecurringPlan(productId, body)),
    );
  }

  return { saveProduct, savePlan };
}
