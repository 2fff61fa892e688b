import { getHanaTransferUrl } from '#/api/clients/payrollTransfer';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { required, textOf } from '#/core/serverValues';
import { useLoad } from '#/ui/loading/useLoad';
import { WebPageView } from '#/ui/web/WebPageView';
import { runHasChanged } from '../frame/stepEnd';
import { StepScreen } from '../frame/StepScreen';

declare module '#/core/scenes' {
  interface SceneProps {
    hanaWeb: { payrollId: number };
  }
}

const title = '급여이체(하나은행)';
const closingMessage = 'hana_credential_popup_close';

/** The bank's own page, on which the owner approves the transfer of the wages. */
export function HanaWebScreen({ payrollId }: SceneProps['hanaWeb']) {
  const scene = useOwnScene();
  const address = useLoad(async () => textOf(required((await getHanaTransferUrl(payrollId)).response?.requestUri)));
  const hear = (message: string) => {
    if (message === closingMessage) scene.close(runHasChanged);
  };
  return (
    // No veil: the user may leave while the address is being asked for.
    <StepScreen title={title} load={{ ...address, isLoading: false }}>
      {address.value ? <WebPageView uri={address.value} title={title} onMessage={hear} /> : null}
    </StepScreen>
  );
}
