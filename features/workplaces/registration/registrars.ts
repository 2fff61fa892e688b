/**
 * Registers workplaces. After a lost answer the new workplace is looked for by more than its name, which another one
 * may have too.
 */
import { getStoreInfoForUpdate } from '#/api/clients/store';
import { register, type DomesticRegistration, type GlobalRegistration } from '#/api/clients/workplaceCreation';
import { failWithAlert, messageOf } from '#/api/failure';
import { digitsOf } from '#/core/digitsOf';
import { listOf, required, textOf } from '#/core/serverValues';
import { findStores, type StoreSearchItem } from '../storeSearch/findStores';
import { workplaceCreator } from '../workplaceCreator';

/**
 * The `?.` lets an answer without an entity reach `required` as undefined instead of ending in a
 * TypeError here.
 */
const send = async (record: DomesticRegistration | GlobalRegistration) =>
  required((await register(record)).entity?.storeId);

/** `findStores` shows no alert when it gets no answer. */
const searchByName = (name: string): Promise<StoreSearchItem[]> =>
  findStores(name, {}).catch((reason) => {
    // Only an Error has its message put in an alert. Whatever else was thrown goes on to the
    // caller unchanged.
    if (reason instanceof Error) return failWithAlert(messageOf(reason));
    throw reason;
  });

/**
 * Recognises a lost workplace by the service's own id: the search by name must return the entry
 * that was registered, and that entry must list the new store among its owners' stores. If 6 was
 * sent and the user now has 900, which the search lists under 5, the answer is no.
 */
export const homeRegistrar = () =>
  workplaceCreator<DomesticRegistration>({
    about: ({ store_db_id }) => String(store_db_id),
    send,
    async isMadeBy(record, { store_id, store_name, module_type }) {
      // Checked first, as it spares a search for a workplace of another module.
      if (module_type !== 'HR') return false;
      return (await searchByName(store_name))
        .filter(({ store_db_id }) => String(store_db_id) === String(record.store_db_id))
        .flatMap(({ already_resister_stores }) => listOf(already_resister_stores))
        .some((owned) => String(owned.store_id) === String(store_id));
    },
  });

/**
 * Abroad there is no `store_db_id` to compare, so name, phone and address must all agree.
 */
export const abroadRegistrar = () =>
  workplaceCreator<GlobalRegistration>({
    about: ({ store_name }) => store_name.trim(),
    send,
    async isMadeBy({ store_name, store_phone, detail_address }, { store_id, ...listed }) {
      // The name is compared before the details are requested, so only a workplace of the same
      // name costs a call.
      if (listed.module_type !== 'HR' || listed.store_name.trim() !== store_name.trim()) return false;
      const stored = required((await getStoreInfoForUpdate({ store_id })).storeInfoForUpdateVO);
      // Only digits count in the phone numbers: 1-2125550100 equals 12125550100. The addresses
      // must match exactly, apart from spaces at the ends.
      return (
        digitsOf(textOf(stored.store_phone)) === digitsOf(store_phone) &&
        textOf(stored.detail_address).trim() === detail_address.trim()
      );
    },
  });
