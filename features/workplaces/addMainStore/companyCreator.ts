import { makeCompany, type NewCompany } from '#/api/clients/payrollTransfer';
import { getStoreGroup, type StoreGroup } from '#/api/clients/workplaceCreation';
import { failWithAlert } from '#/api/failure';
import { createOrder } from '#/api/order';
import { digitsOf } from '#/core/digitsOf';
import { listOf, textOf } from '#/core/serverValues';
import { isSame, maybeThere } from '../workplaceCreator';

const hasCompany = (companies: readonly StoreGroup[], { companyRegNum }: NewCompany) =>
  companies.some(({ storeRegNum }) => digitsOf(textOf(storeRegNum)) === digitsOf(textOf(companyRegNum)));

/**
 * Gives the function that registers a company. `known` are the companies there were when the form opened, if they could
 * be loaded.
 */
export function companyCreator() {
  type Registration = { company: NewCompany; known?: readonly StoreGroup[] };
  const place = createOrder<Registration, unknown, readonly StoreGroup[] | undefined>({
    about: ({ company }) => digitsOf(textOf(company.companyRegNum)),
    survey: async ({ known }) => known,
    send: ({ company }, empty) => makeCompany(Object.assign(empty, company)),
    async look({ company }, { before }) {
      const { data } = await getStoreGroup();
      if (!hasCompany(listOf(data?.list), company)) return 'absent';
      if (!before) return 'unclear';
      // One that was there before is sent again: the server then says that it exists.
      return hasCompany(before, company) ? 'absent' : { arrived: undefined };
    },
  });

  return async (company: NewCompany, known?: readonly StoreGroup[]): Promise<void> => {
    const outcome = await place({ company, known });
    if (typeof outcome === 'string' || !isSame(outcome.contents.company, company)) await failWithAlert(maybeThere);
  };
}
