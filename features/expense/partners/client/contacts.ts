/** The two contact persons of a client: what their fields take, and how they get to the server. */
import { makePhoneNumberFormat } from '#/core/phoneNumber';
import { listOf, required, textOf } from '#/core/serverValues';
import { CheckEmail } from '#/ui/inputs/CheckEmail';
import {
  addClientManager,
  getClientDetail,
  modifyClientManager,
  type ClientManagerFields,
  type ClientManagerRecord,
} from '../../service/clients';
import { payloadOf } from '../../service/storeCall';

export type ContactField = keyof ClientManagerFields;
export type Contacts = readonly [first: ClientManagerFields, second: ClientManagerFields];

const longestText = 99;
const longestNumber = 19;

export function contactOf(stored: Partial<ClientManagerFields> | undefined): ClientManagerFields {
  return {
    managerName: textOf(stored?.managerName),
    department: textOf(stored?.department),
    contact: textOf(stored?.contact),
    phone: textOf(stored?.phone),
    email: textOf(stored?.email),
  };
}

/** A change that makes a text too long is ignored. One that is too long already can still be shortened. */
export function contactAfterTyping(
  contact: ClientManagerFields,
  field: ContactField,
  typed: string,
): ClientManagerFields {
  const isNumber = field === 'phone' || field === 'contact';
  const text = isNumber ? makePhoneNumberFormat(typed) : typed;
  const room = Math.max(isNumber ? longestNumber : longestText, contact[field].length);
  return Math.max(typed.length, text.length) > room ? contact : { ...contact, [field]: text };
}

export const isContactComplete = ({ managerName, phone, email }: ClientManagerFields) =>
  managerName !== '' && phone !== '' && new CheckEmail(email).check();

/**
 * Gives a save that sends only what differs from the stored contacts. Once it has sent anything, a further save first
 * asks what the server has by now: adding a contact does not tell its id, and its answer may have been lost.
 */
export function contactKeeper(storedAtFirst: readonly ClientManagerRecord[]) {
  let hasSent = false;
  return async (companyId: number, contacts: Contacts): Promise<void> => {
    const stored = hasSent ? listOf(required(payloadOf(await getClientDetail(companyId))).managerList) : storedAtFirst;
    for (const [place, contact] of contacts.entries()) {
      const old = stored[place];
      if (JSON.stringify(contactOf(old)) === JSON.stringify(contactOf(contact))) continue;
      hasSent = true;
      payloadOf(
        await (old
          ? modifyClientManager(companyId, old.companyManagerId, contact)
          : addClientManager(companyId, contact)),
      );
    }
  };
}
