import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { DocumentProcessTabs } from './DocumentProcessTabs';

/** The tax invoices to go through when a client has closed down. The server has no filter for such clients. */
export function ClosedBusinessConfirmScreen() {
  return (
    <Screen header={<CloseTitleHeader title="폐업사업자 발급 내역" />}>
      <DocumentProcessTabs route="closedBusinessConfirm" />
    </Screen>
  );
}
