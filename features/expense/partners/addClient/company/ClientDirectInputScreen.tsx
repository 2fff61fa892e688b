/*
 * Shows the form for a new client's registration and leaves its state and saving to useNewClient.
 * Two selectors choose the kind of business and the way of entry, and the second decides whether
 * the certificate view or the typed form is shown. Both draw on the same company, so switching
 * between them does not discard what has been read or typed. The button at the bottom becomes
 * available when the hook finds the company complete, and starts the save that leads to the
 * contact step.
 */
import { View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import type { WayBack } from '../../../sources/linkFlow';
import { BottomConfirmButton } from '../../form/BottomConfirmButton';
import { BusinessLicenceUploadView } from '../../form/BusinessLicenceUploadView';
import { ClientCompanyForm } from '../../form/ClientCompanyForm';
import { formStyles } from '../../form/formStyles';
import { PostcodeModal } from '../../form/PostcodeModal';
import { TwoOptionSelector } from '../../form/TwoOptionSelector';
import { useNewClient } from './useNewClient';

/**
 * Adds this scene to the shared map of scene properties, so that openScene and the component agree
 * on its type. isUploadInput only sets the way of entry shown at first; the user can change it
 * afterwards.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    clientDirectInput: WayBack & { isUploadInput: boolean };
  }
}

/** The first step of adding a client: its registration, read from the certificate or typed. */
export function ClientDirectInputScreen(properties: SceneProps['clientDirectInput']) {
  // The selectors turn places into flags: place 0 is a corporation or an upload, place 1 a sole
  // owner or typing. Reordering the options means changing these comparisons too.
  const step = useNewClient(properties);
  const { company } = step;
  return (
    <FormScreen
      header={<CloseTitleHeader title="거래처 추가" />}
      footer={<BottomConfirmButton isConfirm={step.canGoOn} confirmTitle="다음" onPress={step.goOn} />}
      isBusy={step.isBusy}
      isRigid
    >
      <View style={formStyles.rows}>
        <TwoOptionSelector
          title="1. (필수) 사업장의 형태를 선택해주세요."
          options={['법인 사업자', '개인 사업자']}
          selectedIndex={company.isCorporation ? 0 : 1}
          onPress={(index) => step.change({ isCorporation: index === 0 })}
        />
        <TwoOptionSelector
          title="2. (필수) 정보입력방식을 선택해주십시오."
          options={['사업자등록증 업로드', '직접입력']}
          selectedIndex={step.isUploading ? 0 : 1}
          onPress={(index) => step.setIsUploading(index === 0)}
        />
        {step.isUploading ? (
          <BusinessLicenceUploadView
            businessLicenseImage={step.businessLicenseImage}
            onPressChangePhoto={step.pickLicence}
            companyTypeText={company.isCorporation ? '법인사업자' : '개인사업자'}
            companyNameText={company.name}
            companyRegNumberText={company.registrationNumber}
            subCompanyRegNumText={company.dependentNumber}
            ownerNameText={company.ownerName}
            companyAddressText={company.address}
            companyAddressDetailText={company.addressDetail}
            businessStatusText={company.bizType}
            businessItemText={company.classification}
          />
        ) : (
          <ClientCompanyForm {...step.companyForm} isShowCompanyType={false} addIndex={1} />
        )}
      </View>
      <PostcodeModal {...step.postcode} />
    </FormScreen>
  );
}
