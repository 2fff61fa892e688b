/*
 * Collects the contact persons of a client that has just been created, saves them under its id and
 * opens the payment step. The client exists by now, so the header's back action leaves the whole
 * flow instead of returning to the registration.
 */
import { useOwnScene } from '#/core/ownScene';
import { openScene, type SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { FormScreen } from '#/ui/layout/FormScreen';
import { useSending } from '#/ui/loading/useSending';
import type { WayBack } from '../../../sources/linkFlow';
import { useContactForm } from '../../client/useContactForm';
import { BottomConfirmButton } from '../../form/BottomConfirmButton';
import { ClientManagerForm } from '../../form/ClientManagerForm';
import { useLeavingFlow } from '../useLeavingFlow';

declare module '#/core/scenes' {
  interface SceneProps {
    clientManagerInfoDirectInput: WayBack & { companyId: number };
  }
}

/** The second step of adding a client: whom to speak to there. */
export function ClientManagerInfoDirectInputScreen({
  companyId,
  route,
  onRefresh,
}: SceneProps['clientManagerInfoDirectInput']) {
  // A new client has no stored contacts, so the form starts from an empty list.
  const { contactForm, hasContact, saveContacts } = useContactForm([]);
  const leave = useLeavingFlow(route);
  const scene = useOwnScene();
  const { isSending, send } = useSending(onRefresh);

  const goOn = () =>
    void send(async ({ seal }) => {
      // This has to finish before the step is sealed and the next one opens; if it rejects, the
      // lines below do not run.
      await saveContacts(companyId);
      seal();
      if (scene.isOpen()) setTimeout(() => openScene('clientPaymentDirectInput', { companyId, route, onRefresh }), 0);
    });

  return (
    <FormScreen
      header={<CloseTitleHeader title="거래처 담당자 정보(직접입력)" backAction={leave} />}
      footer={<BottomConfirmButton isConfirm={hasContact} confirmTitle="다음" onPress={goOn} />}
      isBusy={isSending}
      isRigid
    >
      <ClientManagerForm {...contactForm} />
    </FormScreen>
  );
}
