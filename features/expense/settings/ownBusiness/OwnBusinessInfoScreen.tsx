/*
 * Draws the form for the workplace's own business on top of useOwnBusiness, which holds the data,
 * the loading and the saving. A failed load replaces the whole form with a retry. Otherwise the
 * user picks the business type and then one of two panes, typing or certificate picture, and both
 * panes work on the same form object.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { BottomConfirmButton } from '../../partners/form/BottomConfirmButton';
import { FactSheet } from '../../partners/form/FactSheet';
import { formStyles } from '../../partners/form/formStyles';
import { LicencePhotoBox } from '../../partners/form/LicencePhotoBox';
import { TwoOptionSelector } from '../../partners/form/TwoOptionSelector';
import type { WayBack } from '../../sources/linkFlow';
import { summaryOf } from './businessForm';
import { DirectInputPane } from './DirectInputPane';
import { useOwnBusiness } from './useOwnBusiness';

/**
 * Adds this scene's parameters to the shared SceneProps by declaration merging, which is how the
 * name becomes known to typed navigation.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    myCompanyInfoInput: WayBack;
  }
}

/** The workplace's own registration: read off a picture of its certificate, or typed. */
export function OwnBusinessInfoScreen(wayBack: SceneProps['myCompanyInfoInput']) {
  const { form, change, licenceImage, recognise, canSave, onRetry, isBusy, save } = useOwnBusiness(wayBack);
  // Only the choice of pane lives here. The form is kept in the hook, so switching panes loses
  // nothing, and what was read off a certificate can be completed by typing.
  const [isTyped, setIsTyped] = useState(true);
  return (
    <FormScreen
      header={<CloseTitleHeader title="내사업장 정보입력" />}
      footer={<BottomConfirmButton isConfirm={canSave} confirmTitle="저장" onPress={save} />}
      isBusy={isBusy}
    >
      {onRetry ? (
        <LoadFailed onRetry={onRetry} />
      ) : (
        <View style={formStyles.rows}>
          <TwoOptionSelector
            title="1. (필수) 사업장의 형태를 선택해주세요."
            options={['법인', '개인']}
            selectedIndex={form.isCorporation ? 0 : 1}
            onPress={(index) => change({ isCorporation: index === 0 })}
          />
          <TwoOptionSelector
            title="2. (필수) 정보 입력방식을 선택해주세요."
            options={['사업자등록증 업로드', '직접입력']}
            selectedIndex={isTyped ? 1 : 0}
            onPress={(index) => setIsTyped(index === 1)}
          />
          {isTyped ? (
            <DirectInputPane form={form} onChange={change} />
          ) : (
            <View>
              <LicencePhotoBox image={licenceImage} onPress={recognise} />
              {licenceImage && <FactSheet heading="내 사업장 정보" facts={summaryOf(form)} />}
            </View>
          )}
        </View>
      )}
    </FormScreen>
  );
}
