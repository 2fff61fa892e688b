import { recordsOf, required } from '#/core/serverValues';
import {
  addDirectClient,
  getClientDetail,
  getClientList,
  modifyClient,
  type ClientCompanyFields,
} from '../../../service/clients';
import { payloadOf } from '../../../service/storeCall';
import { addOnce } from '../../addOnce';
import { companyFieldsOf } from '../../client/companyFields';

/** The server may store a number without its hyphens, and a text without its last blank. */
const essenceOf = (client: ClientCompanyFields) => JSON.stringify(companyFieldsOf(client)).replace(/[\s-]/g, '');

/** Gives the save of a new client's registration. However often it is tried, there is one client. */
export const clientKeeper = () =>
  addOnce<ClientCompanyFields>({
    add: async (body) => required(payloadOf(await addDirectClient(body))?.companyId),
    modify: async (companyId, body) => payloadOf(await modifyClient(companyId, body)),
    search: async ({ companyName }, after, isSilent) =>
      recordsOf(payloadOf(await getClientList(companyName.trim(), after, isSilent)) ?? []).map(
        ({ companyId }) => companyId,
      ),
    isAsSent: async (companyId, sent) =>
      essenceOf(required(payloadOf(await getClientDetail(companyId)))) === essenceOf(sent),
  });
