import { makeCompany, type NewCompany } from '#/api/clients/payrollTransfer';
import { getStoreGroup, type StoreGroup } from '#/api/clients/workplaceCreation';
import { messageOf } from '#/api/failure';
import type { ServerReply } from '#/api/reply';
import { digitsOf } from '#/core/digitsOf';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';

const hasCompany = (companies: readonly StoreGroup[], { companyRegNum }: NewCompany) =>
  companies.some(({ storeRegNum }) => digitsOf(textOf(storeRegNum)) === digitsOf(textOf(companyRegNum)));

/**
 * Gives the function that registers a company. When an answer got lost, the company may be there all the same: the
 * next try for the same number looks for it first. `known` are the companies there were before, if they could be loaded.
 */
export function companyCreator() {
  let triedNumber = '';
  return async (company: NewCompany, known?: readonly StoreGroup[]): Promise<void> => {
    const isRepeated = company.companyRegNum === triedNumber;
    triedNumber = company.companyRegNum;
    if (isRepeated && known && !hasCompany(known, company)) {
      const { data } = await getStoreGroup();
      if (hasCompany(data?.list ?? [], company)) return;
    }
    try {
      await makeCompany(company);
    } catch (reason) {
      const text = messageOf(reason) || (reason as ServerReply)?.return_message || strings.invalidAttempt;
      void tell(text);
      throw reason;
    }
  };
}
