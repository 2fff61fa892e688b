/** What the form holds of the workplace's own business, and how that comes from the server and goes back. */
import { bizNoFormatter } from '#/core/businessNumber';
import { phoneNumberFormat } from '#/core/phoneNumber';
import { textOf } from '#/core/serverValues';
import { companyFieldsOf, isCompanyComplete, type CompanyFields } from '../../partners/client/companyFields';
import type { ExpenseBusinessInfo } from '../../service/business';

export interface BusinessForm extends CompanyFields {
  managerName: string;
  phone: string;
  email: string;
}

export const emptyForm: BusinessForm = {
  ...companyFieldsOf(undefined),
  isCorporation: true,
  managerName: '',
  phone: '',
  email: '',
};

/** From the stored record or from what was read off a certificate; what it lacks is empty. */
export const formOf = (record: Partial<ExpenseBusinessInfo>): BusinessForm => ({
  ...emptyForm,
  isCorporation: record.type === 'COOPERATION',
  name: textOf(record.storeName),
  registrationNumber: bizNoFormatter(textOf(record.registrationNumber)),
  dependentNumber: bizNoFormatter(textOf(record.dependentBusinessNumber)),
  ownerName: textOf(record.ownerName),
  // Without the trimming it would grow by a blank with each save.
  address: textOf(record.address).trim(),
  bizType: textOf(record.bizType),
  classification: textOf(record.classification),
  managerName: textOf(record.managerName),
  phone: phoneNumberFormat(textOf(record.phone)),
  email: textOf(record.email),
});

export const isComplete = (form: BusinessForm) =>
  isCompanyComplete(form) && [form.managerName, form.phone, form.email].every(Boolean);

export const recordOf = (form: BusinessForm): ExpenseBusinessInfo => ({
  storeName: form.name,
  ownerName: form.ownerName,
  type: form.isCorporation ? 'COOPERATION' : 'SOLE',
  registrationNumber: form.registrationNumber,
  dependentBusinessNumber: form.dependentNumber,
  bizType: form.bizType,
  classification: form.classification,
  address: `${form.address} ${form.addressDetail}`,
  managerName: form.managerName,
  contact: form.phone,
  phone: form.phone,
  email: form.email,
});

export const summaryOf = (form: BusinessForm) =>
  [
    ['사업자등록번호', form.registrationNumber],
    ['종사업장 번호', form.dependentNumber],
    ['상호', form.name],
    ['대표자', form.ownerName],
    ['사업장 주소', form.address && `${form.address} ${form.addressDetail}`.trimEnd()],
    ['업태', form.bizType],
    ['업종', form.classification],
    ['담당자', form.managerName],
    ['연락처', form.phone],
    ['이메일', form.email],
  ] as const;
