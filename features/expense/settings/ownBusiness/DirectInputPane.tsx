/*
 * Lets the user type in the data of the own business: the company questions, shared with the
 * client forms, then three about the contact person. The answers live in the parent's `form`, and
 * each input reports its change through `onChange`. Only whether the address search is open is
 * kept here.
 */
import { useState } from 'react';
import { makePhoneNumberFormat } from '#/core/phoneNumber';
import { successPattern } from '#/platform/haptics';
import { companyFormOf } from '../../partners/client/companyFields';
import { ClientCompanyForm } from '../../partners/form/ClientCompanyForm';
import { PostcodeModal } from '../../partners/form/PostcodeModal';
import { TitledTextInput } from '../../partners/form/TitledTextInput';
import type { BusinessForm } from './businessForm';

/**
 * `onChange` gets just the fields that changed, so the parent has to merge them into `form`.
 */
interface DirectInputPaneProps {
  form: BusinessForm;
  onChange: (fields: Partial<BusinessForm>) => void;
}

/** The questions that a client's registration has too, and those about the contact person. */
export function DirectInputPane({ form, onChange }: DirectInputPaneProps) {
  const [isSearching, setIsSearching] = useState(false);
  // Takes the place of the plain change of the owner's name, to add a haptic signal to it.
  const changeOwnerName = (ownerName: string) => {
    successPattern();
    onChange({ ownerName });
  };
  // The props after the spread win over those from `companyFormOf`. The numbers 9 to 11 are part
  // of the titles, so they must be changed by hand if the questions before them change. The phone
  // number is stored as formatted, not as typed.
  return (
    <>
      <ClientCompanyForm
        {...companyFormOf(form, onChange)}
        isShowCompanyType={false}
        addIndex={1}
        onOwnerNameChange={changeOwnerName}
        onPressSearchAddress={() => setIsSearching(true)}
      />
      <TitledTextInput
        title="9. (필수) 담당자 이름을 입력해주세요."
        placeholder="홍길동"
        value={form.managerName}
        onChangeText={(managerName) => onChange({ managerName })}
      />
      <TitledTextInput
        title="10. (필수) 담당자 전화번호를 입력해주세요."
        placeholder="010-1234-5678"
        keyboardType="number-pad"
        value={form.phone}
        onChangeText={(typed) => onChange({ phone: makePhoneNumberFormat(typed) })}
      />
      <TitledTextInput
        title="11. (필수) 담당자 이메일 주소를 입력해주세요."
        placeholder="name@example.com"
        value={form.email}
        onChangeText={(email) => onChange({ email })}
      />
      <PostcodeModal
        isVisible={isSearching}
        onAddress={(address) => onChange({ address })}
        onClose={() => setIsSearching(false)}
      />
    </>
  );
}
