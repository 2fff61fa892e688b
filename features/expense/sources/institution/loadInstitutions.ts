import { ignoreFailure } from '#/core/failures';
import { listOf } from '#/core/serverValues';
import { getBusinessStoreInfo } from '../../service/business';
import { getBankList, getCardList, getRegisteredBanks, type FinanceInstitution } from '../../service/sources';
import type { ExpenseReply } from '../../service/storeCall';
import { sortBanks } from './bankLogos';

export interface Institutions {
  list: FinanceInstitution[];
  /** Banks and card companies that the workplace has linked before. */
  linkedIds: number[];
  isCorporation: boolean;
}

const rowsOf = <Row>(reply: ExpenseReply<Row[]> | undefined) =>
  reply?.success === false ? [] : listOf(reply?.response);

/** Only the list is needed. Without the rest nothing counts as linked, and nobody is asked for the kind of card. */
export async function loadInstitutions(isBank: boolean): Promise<Institutions> {
  const list = isBank ? sortBanks(rowsOf(await getBankList())) : rowsOf(await getCardList());
  const linked = await getRegisteredBanks().catch(ignoreFailure);
  const business = linked && (await getBusinessStoreInfo().catch(ignoreFailure));
  return {
    list,
    linkedIds: rowsOf(linked).map(({ financeId }) => financeId),
    isCorporation: business?.success !== false && business?.response?.type === 'COOPERATION',
  };
}
