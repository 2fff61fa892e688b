/*
 * Takes the payment details of the new client, saves them and ends the adding flow. The client was
 * created in the first step, so this one modifies the record under the id handed along. Leaving by
 * the header closes down to the starting scene without saving these details.
 */
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { modifyClient } from '../../../service/clients';
import { payloadOf } from '../../../service/storeCall';
import type { WayBack } from '../../../sources/linkFlow';
import { usePaymentForm } from '../../client/usePaymentForm';
import { BottomConfirmButton } from '../../form/BottomConfirmButton';
import { ClientPaymentForm } from '../../form/ClientPaymentForm';
import { useLeavingFlow } from '../useLeavingFlow';

declare module '#/core/scenes' {
  interface SceneProps {
    clientPaymentDirectInput: WayBack & { companyId: number };
  }
}

/** The last step of adding a client: how it pays and is paid. */
export function ClientPaymentDirectInputScreen({
  companyId,
  route,
  onRefresh,
}: SceneProps['clientPaymentDirectInput']) {
  const { paymentForm, paymentBody, isLoadingBanks } = usePaymentForm();
  const scene = useOwnScene();
  const leave = useLeavingFlow(route);
  const { isSending, send } = useSending(onRefresh);

  const save = () =>
    void send(async () => {
      // payloadOf stands between the answer and the success message, so an answer it throws on
      // shows no toast and leaves the form open.
      payloadOf(await modifyClient(companyId, paymentBody));
      showToast('거래처 정보 등록에 성공 하였습니다.');
      // Closes the remaining steps of the flow together, back to the scene that began it.
      scene.closeDownTo(route);
    });

  return (
    <FormScreen
      header={<CloseTitleHeader title="거래처 결제정보(직접입력)" backAction={leave} />}
      footer={<BottomConfirmButton isConfirm confirmTitle="저장하기" onPress={save} />}
      isBusy={isLoadingBanks || isSending}
      isRigid
    >
      <ClientPaymentForm {...paymentForm} />
    </FormScreen>
  );
}
