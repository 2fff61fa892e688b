/** What the forms hold of a client's registration, and how it comes from the server and goes back. */
import { bizNoFormatter, inputFormatCertificateNo } from '#/core/businessNumber';
import { textOf } from '#/core/serverValues';
import type { BusinessLicenceOcrResult } from '../../service/business';
import type { ClientCompanyFields } from '../../service/clients';

/**
 * The registration as the inputs show it. The address is split in two only here; the server's
 * record has a single line for it.
 */
export interface CompanyFields {
  isCorporation: boolean;
  name: string;
  registrationNumber: string;
  dependentNumber: string;
  ownerName: string;
  address: string;
  addressDetail: string;
  bizType: string;
  classification: string;
  countryCode: string;
}

/**
 * Numbers from the server and from a certificate both pass through here, so they look alike in the
 * form.
 */
const numberText = (stored: unknown) => bizNoFormatter(textOf(stored));

/**
 * Accepts a partial record or none, so a blank form can start from the corporate type alone. The
 * stored address comes back whole in address, with addressDetail empty: a client saved with "Main
 * 1" and "3F" returns as "Main 1 3F" and "".
 */
export function companyFieldsOf(client: Partial<ClientCompanyFields> | undefined): CompanyFields {
  const { corporateType, companyName, bizNumber, ownerName, bizInfo } = client ?? {};
  return {
    isCorporation: corporateType === 'CORPORATE',
    name: textOf(companyName),
    registrationNumber: numberText(bizNumber?.registrationNumber),
    dependentNumber: numberText(bizNumber?.dependentBusinessNumber),
    ownerName: textOf(ownerName),
    address: textOf(bizInfo?.address),
    addressDetail: '',
    bizType: textOf(bizInfo?.bizType),
    classification: textOf(bizInfo?.classification),
    countryCode: textOf(bizInfo?.countryCode) || 'KR',
  };
}

/** The main line of the address is left to the postcode search. */
export function recognisedFields(result: BusinessLicenceOcrResult): Partial<CompanyFields> {
  // The recognition has its own word for a corporation, which differs from the CORPORATE of the
  // client record; any other type counts as a sole owner. Neither address nor countryCode is among
  // these changes.
  return {
    isCorporation: result.type === 'COOPERATION',
    name: textOf(result.storeName),
    registrationNumber: numberText(result.registrationNumber),
    dependentNumber: numberText(result.dependentBusinessNumber),
    ownerName: textOf(result.ownerName),
    addressDetail: textOf(result.address),
    bizType: textOf(result.bizType),
    classification: textOf(result.classification),
  };
}

/**
 * The dependent number and the address detail may stay empty. The other texts only have to be
 * filled; their format is not checked here.
 */
export const isCompanyComplete = ({
  name,
  registrationNumber,
  ownerName,
  address,
  bizType,
  classification,
}: CompanyFields) => [name, registrationNumber, ownerName, address, bizType, classification].every(Boolean);

/**
 * The way back to the server's shape. Address and detail are joined with a blank even when the
 * detail is empty, so "Main 1" is sent as "Main 1 ". A comparison of sent and stored clients
 * therefore has to ignore blanks.
 */
export function companyBody(company: CompanyFields, storeId: ClientCompanyFields['storeId']): ClientCompanyFields {
  const { bizType, classification, countryCode } = company;
  return {
    storeId,
    corporateType: company.isCorporation ? 'CORPORATE' : 'SOLE',
    companyName: company.name,
    bizNumber: { registrationNumber: company.registrationNumber, dependentBusinessNumber: company.dependentNumber },
    ownerName: company.ownerName,
    bizInfo: { bizType, classification, address: `${company.address} ${company.addressDetail}`, countryCode },
  };
}

/** Ties the texts of the company form to the fields. */
export function companyFormOf(company: CompanyFields, change: (changes: Partial<CompanyFields>) => void) {
  // The main address has a text but no handler, because it is not typed. The kind of business and
  // the country code are not tied here either.
  return {
    clientNameText: company.name,
    companyRegNumberText: company.registrationNumber,
    subCompanyRegNumText: company.dependentNumber,
    ownerNameText: company.ownerName,
    clientAddressText: company.address,
    clientAddressDetailText: company.addressDetail,
    businessStatusText: company.bizType,
    businessItemText: company.classification,
    onNameChange: (name: string) => change({ name }),
    // Both numbers are formatted on each change, so the field holds the formatted text and not the
    // raw typing.
    onCompanyRegNumberChange: (text: string) => change({ registrationNumber: inputFormatCertificateNo(text) }),
    onSubCompanyChange: (text: string) => change({ dependentNumber: inputFormatCertificateNo(text) }),
    onOwnerNameChange: (ownerName: string) => change({ ownerName }),
    onClientAddressDetailChange: (addressDetail: string) => change({ addressDetail }),
    onBusinessStatusTextChange: (bizType: string) => change({ bizType }),
    onBusinessItemTextChange: (classification: string) => change({ classification }),
  };
}
