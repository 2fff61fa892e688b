/*
 * Joins `useSalarySetting`, which supplies the facts, the settings and the saving, to the form
 * that shows them. Edits go back to the hook through `change` and `changeDeductValue`, so the
 * screen holds no state.
 */
import type { SceneProps } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { FormScreen } from '#/ui/layout/FormScreen';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { SalarySettingForm } from './form/SalarySettingForm';
import type { SalarySettingIds } from './settings';
import { useSalarySetting } from './useSalarySetting';

declare module '#/core/scenes' {
  interface SceneProps {
    staffSalarySetting: SalarySettingIds;
  }
}

/** What the payroll-transfer service works somebody's pay out from: taxes, allowances and insurances. */
export function StaffSalarySettingScreen(ids: SceneProps['staffSalarySetting']) {
  const { facts, settings, isBusy, hasFailed, reload, change, changeDeductValue, onPressSave } = useSalarySetting(ids);
  // The form stays in place after a failure; the offer to retry appears above it.
  return (
    <FormScreen isBusy={isBusy} footer={<BottomButton text="저장하기" onPress={onPressSave} />}>
      {hasFailed && <LoadFailed onRetry={reload} />}
      <SalarySettingForm facts={facts} settings={settings} change={change} changeDeductValue={changeDeductValue} />
    </FormScreen>
  );
}
