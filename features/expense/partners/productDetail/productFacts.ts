/** The rows of a product's detail. Until a product has come, all are empty. */
import { numberOf, textOf } from '#/core/serverValues';
import { numberWithCommas } from '#/ui/text/formatText';
import type { ProductRecord } from '../../service/products';
import type { Fact } from '../form/FactSheet';

/**
 * Keyed by the planCycle of the record. planFacts looks a text up only when there is a plan.
 */
const cycleTexts = { MONTHLY: '1달에 한번', WEEKLY: '1주에 한번', ANNUALLY: '1년에 한번' };

/**
 * A zero or missing count gives an empty text, not a zero with its unit. 14 with '일' becomes
 * '14일'; no thousands separators are set, so 1000 payments read '1000회 결제 후'.
 */
const counted = (count: unknown, unit: string) => (numberOf(count) ? `${numberOf(count)}${unit}` : '');

export function productFacts(product: ProductRecord | undefined): Fact[] {
  const amount = numberOf(product?.amount);
  // The address row depends on the main address: without it, addressDetail alone shows nothing.
  // trimEnd drops the space that remains when there is no detail.
  const address = textOf(product?.address);
  return [
    ['상품/품목명', textOf(product?.productName)],
    ['단위', textOf(product?.unit)],
    ['가격(단가)', amount ? `${numberWithCommas(amount)} 원` : ''],
    ['과세형태', textOf(product?.taxType)],
    ['사업장 주소', address && `${address} ${textOf(product?.addressDetail)}`.trimEnd()],
  ];
}

/** The plan's own price and memo are not shown: they only repeat the product's. */
export function planFacts(product: ProductRecord | undefined): Fact[] {
  const plan = product?.recurringPlan;
  // With AUTO_RENEWAL the stored number of payments is ignored; otherwise the end is worded from
  // that number.
  const end = plan?.planType === 'AUTO_RENEWAL' ? '취소할때까지 계속' : counted(plan?.planCycleCount, '회 결제 후');
  return [
    ['정기결제명', textOf(plan?.planName)],
    ['정기결제코드', textOf(plan?.planCode)],
    ['가격', ''],
    ['결제주기', plan ? textOf(cycleTexts[plan.planCycle]) : ''],
    ['결제종료 시기', end],
    ['무료체험', counted(plan?.planFreeTrialDay, '일')],
    ['초기비용(설치비)', product ? `${numberOf(plan?.planSetupFee)} 원` : ''],
    ['플랜 설명(메모)', ''],
  ];
}
