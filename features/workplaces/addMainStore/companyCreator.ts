import { makeCompany, type NewCompany } from '#/api/clients/payrollTransfer';
import { getStoreGroup, type StoreGroup } from '#/api/clients/workplaceCreation';
import { failWithAlert, messageOf } from '#/api/failure';
import { createOrder } from '#/api/order';
import type { ServerReply } from '#/api/reply';
import { digitsOf } from '#/core/digitsOf';
import { listOf, textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { maybeThere } from '../workplaceCreator';

const hasCompany = (companies: readonly StoreGroup[], { companyRegNum }: NewCompany) =>
  companies.some(({ storeRegNum }) => digitsOf(textOf(storeRegNum)) === digitsOf(textOf(companyRegNum)));

async function register(company: NewCompany): Promise<void> {
  try {
    await makeCompany(company);
  } catch (reason) {
    void tell(messageOf(reason) || (reason as ServerReply)?.return_message || strings.invalidAttempt);
    throw reason;
  }
}

/**
 * Gives the function that registers a company, and tells the user when that fails. `known` are the companies there were
 * when the form opened, if they could be loaded.
 */
export function companyCreator() {
  let companiesBefore: readonly StoreGroup[] | undefined;
  const place = createOrder<NewCompany, void>({
    send: register,
    async look(company) {
      const { data } = await getStoreGroup();
      if (!hasCompany(listOf(data?.list), company)) return 'absent';
      if (!companiesBefore) return 'unclear';
      // One that was there before is sent again: the server then says that it exists.
      return hasCompany(companiesBefore, company) ? 'absent' : { arrived: undefined };
    },
  });

  return async (company: NewCompany, known?: readonly StoreGroup[]): Promise<void> => {
    companiesBefore = known;
    if (typeof (await place(company)) === 'string') await failWithAlert(maybeThere);
  };
}
