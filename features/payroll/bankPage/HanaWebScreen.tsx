import { getHanaTransferUrl } from '#/api/clients/payrollTransfer';
import { popAndRefresh, type SceneProps } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { WebPageView } from '#/ui/web/WebPageView';
import { StepScreen } from '../frame/StepScreen';
import { useWhileOnTop } from '../frame/useWhileOnTop';

declare module '#/core/scenes' {
  interface SceneProps {
    hanaWeb: { payrollId: number };
  }
}

const title = '급여이체(하나은행)';
const closingMessage = 'hana_credential_popup_close';

/** The bank's own page, on which the owner approves the transfer of the wages. */
export function HanaWebScreen({ payrollId }: SceneProps['hanaWeb']) {
  const address = useLoad(async () => textOf(required((await getHanaTransferUrl(payrollId)).response?.requestUri)));
  const finish = useWhileOnTop(() => popAndRefresh({ needToUpdate: true }));
  const hear = (message: string) => {
    if (message === closingMessage) finish();
  };
  return (
    // No veil: the user may leave while the address is being asked for.
    <StepScreen title={title} load={{ ...address, isLoading: false }}>
      {address.value ? <WebPageView uri={address.value} title={title} onMessage={hear} /> : null}
    </StepScreen>
  );
}
