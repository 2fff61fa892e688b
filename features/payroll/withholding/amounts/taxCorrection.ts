/** The arithmetic of corrected taxes and of the penalties for paying late. All amounts are whole won. */
import type { PayrollSumEntry, TaxAmounts } from '#/api/clients/payrollTax';
import { numberOf } from '#/core/serverValues';
import { dateFormat, storeTime } from '#/core/time';
import { amountsBy, nationalTaxes, type NationalTax } from '../taxKinds';

const millisecondsPerDay = 86_400_000;

/** Calendar days by the workplace's clock. Both days are read as UTC, where every day is equally long. */
export function daysLate(dueDate: string): number {
  const [due, today] = [storeTime(dueDate), storeTime()].map((time) => Date.parse(time.format(dateFormat)));
  return (today! - due!) / millisecondsPerDay;
}

const tenthOf = (amount: number) => 10 * Math.floor(amount / 100);

/** 3 % and 0.025 % a day, at most a tenth. The order of the operations is prescribed, with its rounding: keep it. */
export function latePenalty(amount: number, days: number): number {
  const penalty = 10 * Math.floor((0.03 * amount + 0.00025 * amount * days) / 10);
  return penalty < 0 ? 0 : Math.min(penalty, tenthOf(amount));
}

const localIncomeTax = (amounts: TaxAmounts) => tenthOf(nationalTaxes.reduce((sum, tax) => sum + amounts[tax], 0));

export interface TaxCorrection {
  /** As the run worked them out. */
  basic: TaxAmounts;
  /** As the owner wants to pay them. */
  amounts: TaxAmounts;
  penalties: TaxAmounts;
}

export function storedCorrection(basic: TaxAmounts, differences: TaxAmounts, days: number): TaxCorrection {
  const amounts = amountsBy((tax) => numberOf(basic[tax]) + numberOf(differences[tax]));
  return {
    basic: amountsBy((tax) => numberOf(basic[tax])),
    amounts,
    penalties: amountsBy((tax) => (days > 0 ? latePenalty(amounts[tax], days) : 0)),
  };
}

/** The local income tax follows the national ones, and so does its penalty. */
export function withAmount(before: TaxCorrection, tax: NationalTax, amount: number, days: number): TaxCorrection {
  const amounts = { ...before.amounts, [tax]: amount };
  const renewed = { [tax]: latePenalty(amount, days), localIncomeAmount: latePenalty(localIncomeTax(amounts), days) };
  return { ...before, amounts, penalties: days > 0 ? { ...before.penalties, ...renewed } : before.penalties };
}

/** The service expects the members in this order. */
function entryOf(type: PayrollSumEntry['type'], amounts: TaxAmounts): PayrollSumEntry {
  return {
    type,
    employeeAmount: amounts.employeeAmount,
    businessAmount: amounts.businessAmount,
    etcAmount: amounts.etcAmount,
    etcInterestAmount: amounts.etcInterestAmount,
    etcAllocationAmount: amounts.etcAllocationAmount,
    dailyAmount: amounts.dailyAmount,
    retireAmount: amounts.retireAmount,
    localIncomeAmount: amounts.localIncomeAmount,
    reason: '',
  };
}

export function correctionEntry({ basic, amounts }: TaxCorrection): PayrollSumEntry {
  const toPay = { ...amounts, localIncomeAmount: localIncomeTax(amounts) };
  const differences = amountsBy((tax) => toPay[tax] - basic[tax]);
  return entryOf('WITHHOLDING_DECLARE', differences);
}

export const penaltyEntry = ({ penalties }: TaxCorrection) => entryOf('ADDITIONAL_TAX', penalties);
