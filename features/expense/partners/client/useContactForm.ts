import { useState } from 'react';
import type { ClientManagerRecord } from '../../service/clients';
import type { ClientManagerFormProps } from '../form/ClientManagerForm';
import { contactAfterTyping, contactKeeper, contactOf, isContactComplete, type ContactField } from './contacts';

/** A client's contact persons while they are typed, with the properties of their form. */
export function useContactForm(stored: readonly ClientManagerRecord[]) {
  const [first, setFirst] = useState(contactOf(stored[0]));
  const [second, setSecond] = useState(contactOf(stored[1]));
  const [keep] = useState(() => contactKeeper(stored));
  const into = (setContact: typeof setFirst, field: ContactField) => (typed: string) =>
    setContact((before) => contactAfterTyping(before, field, typed));

  const contactForm: ClientManagerFormProps = {
    firstManagerName: first.managerName,
    firstManagerPhoneNumber: first.phone,
    firstManagerEmail: first.email,
    firstManagerDepart: first.department,
    firstManagerContact: first.contact,
    secondManagerName: second.managerName,
    secondManagerPhoneNumber: second.phone,
    secondManagerEmail: second.email,
    secondManagerDepart: second.department,
    secondManagerContact: second.contact,
    onFirstManagerNameChange: into(setFirst, 'managerName'),
    onFirstManagerPhoneNumberChange: into(setFirst, 'phone'),
    onFirstManagerEmailChange: into(setFirst, 'email'),
    onFirstManagerDepartChange: into(setFirst, 'department'),
    onFirstManagerContactChange: into(setFirst, 'contact'),
    onSecondManagerNameChange: into(setSecond, 'managerName'),
    onSecondManagerPhoneNumberChange: into(setSecond, 'phone'),
    onSecondManagerEmailChange: into(setSecond, 'email'),
    onSecondManagerDepartChange: into(setSecond, 'department'),
    onSecondManagerContactChange: into(setSecond, 'contact'),
  };
  return {
    contactForm,
    hasContact: isContactComplete(first),
    saveContacts: (companyId: number) => keep(companyId, [first, second]),
  };
}
