/** The employee as a party to the labour contract. */
import type { Id } from '#/api/clients/endpoint';
import { getMainProfile, type StaffPersonalForm } from '#/api/clients/user';
import { joinName } from '#/core/nameJoiner';
import { required } from '#/core/serverValues';
import { addressOf } from '../homeAddress';

export interface ContractParty {
  name: string;
  /** The profile has all that a contract states about somebody. */
  isComplete: boolean;
}

function contractPartyOf(profile: StaffPersonalForm): ContractParty {
  const { birth_date, phone, email } = profile;
  const address = addressOf(profile);
  return {
    name: joinName(profile.first_name, profile.last_name),
    isComplete: [birth_date, phone, email, address].every(Boolean),
  };
}

export async function loadContractParty(userId: Id, storeId: Id): Promise<ContractParty> {
  const { userProfileFormDto } = await getMainProfile({ store_id: storeId, user_id: userId });
  return contractPartyOf(required(userProfileFormDto));
}
