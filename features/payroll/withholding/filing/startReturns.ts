/** Both returns begin here, and end on the screen where the owner confirms the outside authentication. */
import { getWetaxStatus, postWetaxStatus, withHoldingTaxOffer } from '#/api/clients/payrollTax';
import type { OwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { tell } from '#/ui/alerts';
import { tellPortalMessage } from '../taxStep';

type TaxReturn = Pick<
  SceneProps['simpleVerify'],
  'payrollId' | 'processValue' | 'simpleAuthType' | 'nowStatus' | 'yyyyMm'
>;

/** Another user may be signed in by the time the return has begun. */
function openVerification(scene: OwnScene, filing: SceneProps['simpleVerify']): void {
  if (scene.isOpen()) openScene('simpleVerify', filing);
}

export async function startNationalReturn(scene: OwnScene, storeId: string, taxReturn: TaxReturn): Promise<void> {
  const { payrollId, processValue, yyyyMm } = taxReturn;
  const answer = (await withHoldingTaxOffer(storeId, payrollId, processValue, { yyyyMm })).response?.data;
  if (answer?.responseData?.continue2Way) {
    const { jobIndex, threadIndex, jti, twoWayTimestamp } = answer.responseData;
    openVerification(scene, { ...taxReturn, jobIndex, threadIndex, jti, twoWayTimestamp });
  } else if (answer?.result) {
    await tellPortalMessage(answer.result.message);
  }
}

/** A return that is under way is taken up again and never started a second time. */
export async function startLocalReturn(
  scene: OwnScene,
  storeId: string,
  taxReturn: TaxReturn,
  onFiled: () => unknown,
): Promise<void> {
  const { payrollId, processValue } = taxReturn;
  const verify = (isProcessWetax: boolean) => openVerification(scene, { ...taxReturn, isProcessWetax });

  const found = (await getWetaxStatus(storeId, payrollId, processValue)).response?.reportStatus;
  if (found === 'COMPLETE') return void onFiled();
  if (found && found !== 'FAIL') return verify(found !== 'DONEAUTH');

  const started = (await postWetaxStatus(storeId, payrollId, processValue)).response;
  if (['YET', 'PROGRESS', 'DONEAUTH'].includes(started?.reportStatus ?? '')) return verify(false);
  await (started?.reportStatus === 'COMPLETE' ? tell('완료처리된 처리입니다') : tellPortalMessage(started?.log));
}
