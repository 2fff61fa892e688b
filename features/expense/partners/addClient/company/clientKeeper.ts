import { listOf, recordsOf, required, textOf } from '#/core/serverValues';
import {
  addDirectClient,
  getClientDetail,
  getClientList,
  modifyClient,
  type ClientCompanyFields,
} from '../../../frame/service/clients';
import { payloadOf } from '../../../frame/service/storeCall';
import { addOnce, findInPages } from '../../addOnce';
import { companyFieldsOf } from '../../client/companyFields';

/** The server may store a number without its hyphens, and a text without its last blank. */
const essenceOf = (client: ClientCompanyFields) => JSON.stringify(companyFieldsOf(client)).replace(/[\s-]/g, '');

/** Only a client with just this registration and nothing else can be the one that was sent. */
function findAdded(sent: ClientCompanyFields) {
  return findInPages(
    async (after) => recordsOf(payloadOf(await getClientList(sent.companyName.trim(), after))),
    ({ companyId }) => companyId,
    async ({ companyId, companyName }) => {
      if (textOf(companyName).trim() !== sent.companyName.trim()) return false;
      const client = required(payloadOf(await getClientDetail(companyId)));
      const isBare =
        listOf(client.managerList).length === 0 && !client.billingType && !client.accountNum && !client.memo;
      return isBare && essenceOf(client) === essenceOf(sent);
    },
  );
}

/** Gives the save of a new client's registration. However often it is tried, there is one client. */
export const clientKeeper = () =>
  addOnce<ClientCompanyFields>({
    add: async (body) => required(payloadOf(await addDirectClient(body))?.companyId),
    modify: async (companyId, body) => payloadOf(await modifyClient(companyId, body)),
    findAdded,
  });
