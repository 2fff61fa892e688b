/*
 * Asks the server for workplaces by name within a region, and turns its reply into a list or a
 * thrown message.
 */
import type { Id } from '#/api/clients/endpoint';
import { directPost } from '#/api/directPost';
import { domesticCountryCode } from '#/core/configuration';
import { listOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import type { ChosenRegion } from '#/domain/address/regionWheels';
import { tell } from '#/ui/alerts';

export interface RegisteredOwnerItem {
  owner_username?: string;
  owner_phone?: string;
  store_id: Id;
}

export interface StoreSearchItem {
  store_db_id: Id;
  name: string;
  address: string;
  type_division: number;
  already_resister_stores?: RegisteredOwnerItem[];
}

/** The workplaces of that name that the service knows. It may say "none" with any code. */
export async function findStores(text: string, { main, sub }: ChosenRegion): Promise<StoreSearchItem[]> {
  // A part of the region that is not chosen goes out as 0: with only `main` chosen, `detail_code`
  // is 0.
  const reply = await directPost<{ storeList: StoreSearchItem[] }>('/api/v3/store/findStore', {
    city_code: main?.city_code ?? 0,
    country_code: domesticCountryCode,
    detail_code: sub?.city_detail_code ?? 0,
    store_name: text,
  });
  const stores = listOf(reply.storeList);
  if (stores.length === 0 || reply.return_code === 200) return stores;
  const message = reply.return_message || strings.invalidAttempt;
  // The alert is not awaited, so the caller gets the rejection without waiting for the user's
  // answer.
  void tell(message);
  throw message;
}
