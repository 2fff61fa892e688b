import { getProfile } from '#/api/clients/user';
import { textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';

interface Contact {
  name: string;
  /** As it is stored: with the country's calling code in front. */
  phone: string;
  email: string;
}

const unknown: Contact = { name: '', phone: '', email: '' };

async function loadContact(): Promise<Contact> {
  const { profileVO } = await getProfile();
  if (!profileVO) return unknown;
  const { last_name, first_name, phone, email } = profileVO;
  return { name: textOf(last_name) + textOf(first_name), phone: textOf(phone), email: textOf(email) };
}

/** How the signed-in user is reached, to fill a form with; empty until the profile has come, and when it does not. */
export function useOwnContact(): Contact {
  return useLoad(loadContact).value ?? unknown;
}
