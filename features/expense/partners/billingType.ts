/** How a client pays: the server keeps the methods as a sum of bits, the forms as the places of their chips. */

export const ClientBillingTypeBits = { bankDeposit: 8, creditCard: 4, cms: 2 } as const;

/** In the order in which they are offered and listed. */
export const paymentMethods = [
  { label: '은행입금', bit: ClientBillingTypeBits.bankDeposit },
  { label: '신용카드', bit: ClientBillingTypeBits.creditCard },
  { label: 'CMS', bit: ClientBillingTypeBits.cms },
] as const;

export function encodeBillingType(methodIndexes: readonly number[]): number {
  return paymentMethods.reduce((sum, { bit }, index) => (methodIndexes.includes(index) ? sum + bit : sum), 0);
}

export function decodeBillingType(billingType: number | null | undefined): number[] {
  return paymentMethods.flatMap(({ bit }, index) => ((billingType ?? 0) & bit ? [index] : []));
}
