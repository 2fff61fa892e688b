import { createOrder } from '#/api/order';
import { currentStoreId } from '#/core/storage/currentIds';
import { postEditPublishedDocument } from '../../../service/drafts';
import { payloadOf } from '../../../service/storeCall';
import type { TaxInvoiceEditReason } from '../../documentValues';

const cancellationOf = (documentId: number) =>
  createOrder<{ editReason: TaxInvoiceEditReason }, void>({
    send: async (body) => void payloadOf(await postEditPublishedDocument(documentId, body)),
    // No reply tells why an invoice was revised, so this cancellation looks like anybody else's revision.
    look: async () => 'unclear',
  });

// They outlast the screen: after a lost answer the user may leave, and come again with the same invoice.
const cancellations = new Map<string, ReturnType<typeof cancellationOf>>();

export async function cancelInvoice(documentId: number, editReason: TaxInvoiceEditReason) {
  const key = `${await currentStoreId()}/${documentId}`;
  const cancel = cancellations.get(key) ?? cancellationOf(documentId);
  cancellations.set(key, cancel);
  return cancel({ editReason });
}
