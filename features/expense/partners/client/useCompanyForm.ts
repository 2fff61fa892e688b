import { useState } from 'react';
import { companyFormOf, type CompanyFields } from './companyFields';

/** A client's registration while it is typed, with the properties of its form and of the postcode search. */
export function useCompanyForm(initial: CompanyFields) {
  const [company, setCompany] = useState(initial);
  const [isSearchingAddress, setIsSearchingAddress] = useState(false);
  const change = (changes: Partial<CompanyFields>) => setCompany((before) => ({ ...before, ...changes }));
  return {
    company,
    change,
    companyForm: { ...companyFormOf(company, change), onPressSearchAddress: () => setIsSearchingAddress(true) },
    postcode: {
      isVisible: isSearchingAddress,
      onAddress: (address: string) => change({ address }),
      onClose: () => setIsSearchingAddress(false),
    },
  };
}
