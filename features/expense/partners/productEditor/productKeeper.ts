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
} from '../../frame/service/products';
import { payloadOf } from '../../frame/service/storeCall';
import { addOnce, findInPages } from '../addOnce';

const productWithId = async (productId: number) => required(payloadOf(await getProductDetail(productId)));

const essenceOf = ({ productName, unit, note, taxType, amount }: ProductBody | ProductRecord) =>
  JSON.stringify([...[productName, unit, note].map((text) => textOf(text).trim()), taxType, numberOf(amount)]);

/** Only a product with just these values, and no plan yet, can be the one that was sent. */
function findAdded(sent: ProductBody) {
  return findInPages(
    async (after) => recordsOf(payloadOf(await getProductList(sent.productName.trim(), after))),
    ({ productId }) => productId,
    async ({ productId, productName }) => {
      if (textOf(productName).trim() !== sent.productName.trim()) return false;
      const product = await productWithId(productId);
      const isPictureAsSent = Boolean(product.productImage) === Boolean(sent.productImageData);
      return essenceOf(product) === essenceOf(sent) && isPictureAsSent && !product.recurringPlan?.recurringPlanId;
    },
  );
}

/** Gives the saves of one product, stored or new. However often they are tried, there is one product with one plan. */
export function productKeeper(stored: ProductRecord | undefined) {
  let planId = stored?.recurringPlan?.recurringPlanId;
  let mayHaveAddedPlan = false;

  const saveProduct = addOnce<ProductBody>(
    {
      add: async (body) => required(payloadOf(await addProduct(body))?.productId),
      modify: async (productId, body) => payloadOf(await modifyProduct(productId, body)),
      findAdded,
    },
    stored?.productId,
  );

  async function savePlan(productId: number, body: RecurringPlanBody): Promise<void> {
    if (!planId && mayHaveAddedPlan) planId = (await productWithId(productId)).recurringPlan?.recurringPlanId;
    mayHaveAddedPlan = true;
    payloadOf(
      await (planId ? modifyProductRecurringPlan(productId, planId, body) : addProductRecurringPlan(productId, body)),
    );
  }

  return { saveProduct, savePlan };
}
