/** The buttons that publish or revise an invoice, against the played back end over a bad connection. */
import { act } from '@testing-library/react-native';
import { AuthService } from '#/core/storage/AuthService';
import { useDocumentDetail } from '#/features/expense/documents/detail/useDocumentDetail';
import { revisionReasons } from '#/features/expense/documents/revision/reason/revisionReasons';
import { useRevision } from '#/features/expense/documents/revision/reason/useRevision';
import { useIssuing } from '#/features/expense/documents/wizard/issue/useIssuing';
import { usePreviewNotes } from '#/features/expense/documents/wizard/preview/usePreviewNotes';
import { ExpenseService as service } from '#/features/expense/service/ExpenseService';
import { payloadOf } from '#/features/expense/service/storeCall';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { showToast } from '#/ui/toast/showToast';
import { connectToBackEnds } from '../../connectedClients';
import { addDays } from '../../data/calendar';
import { today } from './books/dates';
import { cafeDocuments } from './seed/cafeBooks';

// Without a factory Jest replaces the exports by recording mocks, from which endings() reads the
// texts.
jest.mock('#/ui/toast/showToast');
connectToBackEnds();

/**
 * The texts serve as keys, as fates and as words in the test titles, so each has to differ from
 * the others.
 */
const [refused, forbidden, arrived, abandoned, lost] = [
  'refused',
  'refused with 403',
  'unanswered and arrived',
  'arrived, while a gateway answered in its place',
  'unanswered and not arrived',
];
/**
 * The bodies of refusals that come with HTTP status 200; the failure stands in return_code alone.
 * Even the 403 is no HTTP status here.
 */
const refusals: Record<string, string> = {
  [refused]: '{"return_code":4400}',
  [forbidden]: '{"return_code":403,"return_message":"권한이 없습니다."}',
};
/**
 * These texts are compared in full with what the app shows, so a change of wording there has to be
 * made here too.
 */
const issued = '서류 발행이 완료 되었습니다.';
const revised = '수정 세금 계산서 발행이 완료 되었습니다.';
const unclear = '앞서 보낸 요청이 처리되었는지 확인할 수 없습니다. 상세내역에서 서류를 확인한 뒤 다시 시도해주세요.';
const issuedAlready = '이미 발행된 서류입니다. 상세내역에서 내용을 확인해주세요.';
const onRefresh = jest.fn();
const { draft, unpaidInvoice, paidInvoice, plannedRoutine } = cafeDocuments;

/** What has been ordered so far, whether it arrived or not. */
let sent: Record<string, unknown>[];
/** What becomes of the next orders; those after them are accepted. */
let fates: string[];
/**
 * The fetch that leads to the played back end; the one set for each test passes requests on to it.
 */
let connected: typeof fetch;

// Taken once, and after connectToBackEnds() has been called. Were it read again before each test,
// it could hold the replacement from the test before, which would then call itself without end.
beforeAll(() => (connected = fetch));
beforeEach(async () => {
  [sent, fates] = [[], []];
  onRefresh.mockReset();
  jest.mocked(showToast).mockReset();
  await AuthService.getInstance().setStoreId(102);
  globalThis.fetch = async (address, init) => {
    // Orders are told by the end of their address; the rest, such as loading and saving a draft,
    // passes untouched and uses up no fate.
    if (!/\/publish(-revision)?$/.test(String(address))) return connected(address, init);
    // Noted before the fate is known, so a lost or refused order counts as sent too.
    sent.push(JSON.parse(String(init?.body)));
    // An empty list gives undefined, which stands for an accepted order.
    const fate = fates.shift();
    const refusal = refusals[fate ?? ''];
    // A refused order is not passed on, so the back end stays unchanged.
    if (refusal) return { ok: true, status: 200, text: async () => refusal } as Response;
    // A lost order is not passed on either. One that arrived or was abandoned is carried out,
    // though its answer is withheld.
    const reply = fate === lost ? undefined : await connected(address, init);
    if (fate === abandoned) return { ok: false, status: 504, text: async () => '' } as Response;
    // Both unanswered fates end in the same error, so the client cannot tell from it whether the
    // order has arrived.
    if (fate || !reply) throw new Error('offline');
    return reply;
  };
});

/**
 * Lets timers and replies run for five milliseconds within act, so that the state they set has
 * reached the hook before the test looks again.
 */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));

/** Presses a button, and reads each alert until its work has ended. */
async function press(button: () => Promise<unknown>): Promise<void> {
  let isDone = false;
  // The work is started but not awaited: it may stand still until an alert is answered, which
  // happens in the loop below. The finally marks the end even if it fails.
  await act(async () => void button().finally(() => (isDone = true)));
  while (!isDone) {
    if (alerts.open()) await alerts.answer();
    await pause();
  }
  // The scene below is told on the next tick.
  await pause();
}

/**
 * Reaches the last step through the preview, as the app does, so the step gets the properties that
 * the preview really hands over.
 */
async function lastStep(documentId: number) {
  const documentInfo = { documentId, documentType: 'TaxInvoice' } as const;
  const notes = await renderSceneHook(() => usePreviewNotes({ route: 'costWriteDocuments', documentInfo, onRefresh }));
  while (notes.current.preview.isLoading) await pause();
  await press(async () => notes.current.goOn());
  // The second argument of the latest opening holds the properties of the next scene.
  const [, properties] = router.open.mock.lastCall;
  // Forgets that opening, or endings() would count it as something the tested button has led to.
  router.open.mockClear();
  const step = await renderSceneHook(() => useIssuing(properties));
  // The step looks things up before it can be used; a press during that time would not test what
  // is meant.
  while (step.current.isBusy) await pause();
  return step;
}

/**
 * Opens a new screen for the reasons at each call, so whatever a second one knows of an earlier
 * order does not come from the state of the first.
 */
async function reasonStep(editReason: string, documentId = unpaidInvoice) {
  const documentInfo = { documentId, documentType: 'TaxInvoice' } as const;
  const step = await renderSceneHook(() => useRevision({ route: 'editTaxBillFirstProcess', documentInfo, onRefresh }));
  await act(async () => step.current.setReason(revisionReasons.find((one) => one.editReason === editReason)!));
  return step;
}

/**
 * Preparing a button is kept apart from pressing it. The functions read step.current at the press,
 * because an earlier render's function would hold old state.
 */
const buttons = {
  async 'issuing a draft'() {
    const step = await lastStep(draft);
    return () => step.current.publish();
  },
  async 'issuing a planned invoice anew'() {
    const step = await lastStep(plannedRoutine);
    return () => step.current.publish();
  },
  async 'cancelling an invoice'() {
    const step = await reasonStep('Canceled');
    return () => step.current.revise();
  },
  async 'beginning a revision'() {
    const step = await reasonStep('Change');
    return () => step.current.revise();
  },
};

/** What the user has been told or led to in the end, besides failures. */
const endings = () => [
  ...jest.mocked(showToast).mock.calls.map(([text]) => text),
  ...alerts.told().filter((text) => text === unclear || text === issuedAlready),
  ...router.open.mock.calls.map(([scene]) => scene),
];

// The number counts the orders of both presses together; after 'accepted' there is just one press.
// A draft shows whether it was issued, so a second press can settle the matter. For a planned
// invoice or a cancellation, arrived and lost look alike, and nothing more is sent. Beginning a
// revision for Change merely makes a draft, so it is repeated.
test.each([
  ['issuing a draft', 'accepted', 1, issued],
  ['issuing a draft', refused, 2, issued],
  ['issuing a draft', forbidden, 2, issued],
  ['issuing a draft', arrived, 1, issued],
  ['issuing a draft', lost, 2, issued],
  ['issuing a planned invoice anew', 'accepted', 1, issued],
  ['issuing a planned invoice anew', refused, 2, issued],
  ['issuing a planned invoice anew', arrived, 1, unclear],
  ['issuing a planned invoice anew', lost, 1, unclear],
  ['cancelling an invoice', 'accepted', 1, revised],
  ['cancelling an invoice', refused, 2, revised],
  ['cancelling an invoice', forbidden, 2, revised],
  ['cancelling an invoice', arrived, 1, unclear],
  ['cancelling an invoice', lost, 1, unclear],
  ['beginning a revision', 'accepted', 1, 'taxBillThirdProcess'],
  ['beginning a revision', refused, 2, 'taxBillThirdProcess'],
  ['beginning a revision', arrived, 2, 'taxBillThirdProcess'],
  ['beginning a revision', lost, 2, 'taxBillThirdProcess'],
] as const)('%s, %s at first, takes %d orders and ends with "%s"', async (name, answer, orders, ending) => {
  // One fate is set, so the first order meets it and a second one is accepted.
  if (answer !== 'accepted') fates = [answer];
  const button = await buttons[name]();
  await press(button);
  if (answer !== 'accepted') {
    // After the first press the user may have been told of a failure, but of no ending; then the
    // same button is pressed again.
    expect(endings()).toEqual([]);
    expect(alerts.told()).not.toEqual([]);
    await press(button);
  }
  expect(sent).toHaveLength(orders);
  expect(endings()).toEqual([ending]);
  // The screens behind are refreshed once something has ended. Going on to write the revision is
  // not an end.
  expect(onRefresh).toHaveBeenCalledTimes(ending === 'taxBillThirdProcess' ? 0 : 1);
});

test.each(['issuing a draft', 'cancelling an invoice'] as const)(
  '%s: while an answer is awaited, the screen opened anew orders nothing',
  async (name) => {
    // This is the fetch that the hook above has set, so an order let through is still noted in
    // sent.
    const connection = fetch;
    let goOn: (() => void) | undefined;
    globalThis.fetch = async (address, init) => {
      // Holds the first order alone: once goOn is set, a second would pass at once and show in
      // sent.
      if (!goOn && /\/publish/.test(String(address))) await new Promise<void>((resolve) => (goOn = resolve));
      return connection(address, init);
    };
    const button = await buttons[name]();
    // Not awaited to its end, since it cannot end before goOn is called.
    await act(async () => void button());
    while (!goOn) await pause();
    await press(await buttons[name]());
    // The held order has not reached the list yet, so zero means that the second screen has sent
    // none.
    expect([sent.length, endings()]).toEqual([0, [unclear]]);
    goOn!();
    // Waits for the ending of the first order, so that its work does not run on into the next
    // test.
    while (endings().length === 1) await pause();
  },
);

describe('after a publishing that arrived but was not answered', () => {
  const [nextWeek, tomorrow] = [7, 1].map((days) => addDays(today(), days));

  /** Leaves the last step after it, with an invoice that waits for next week. */
  async function loseAnswer() {
    // The order is carried out for next week with a sales invoice, but the app sees just a broken
    // connection.
    fates = [arrived];
    const step = await lastStep(draft);
    // A date with a time but no offset is read as local time, so the chosen day is the same in
    // each time zone.
    await act(async () => step.current.setIssueDate(new Date(`${nextWeek}T00:00`)));
    await act(async () => step.current.toggleSalesInvoice());
    await press(() => step.current.publish());
  }

  test('the step that is opened again does not issue the same with other choices', async () => {
    await loseAnswer();
    const step = await lastStep(draft);
    // The choices of the unanswered order are back on the new screen, so pressing again means the
    // same order.
    expect(step.current.withSalesInvoice).toBe(true);
    await press(() => step.current.publish());
    // The list still holds the first order alone; the second press has found it carried out and
    // reports it as issued.
    expect(sent).toEqual([expect.objectContaining({ issueDate: nextWeek, sameIssueType: 'SalesInvoice' })]);
    expect(endings()).toEqual([issued]);
  });

  test.each([
    ['a change of its items', 'items'],
    ['other choices', 'choices'],
  ])('after %s it is issued again, and only called so when that is known', async (_what, change) => {
    await loseAnswer();
    // The new quantity makes the draft differ from what was ordered. In both cases another day is
    // chosen below as well.
    if (change === 'items') {
      const { documentItems } = payloadOf(await service.getSelectedProductList(draft));
      const { documentItemId } = documentItems[0]!;
      await service.patchProductInfo(draft, { documentItems: [{ documentItemId, quantity: 50 }] });
    }
    const step = await lastStep(draft);
    await act(async () => step.current.setIssueDate(new Date(`${tomorrow}T00:00`)));
    // The repeated order does not arrive, so the invoice that the back end has is still the one
    // for next week.
    fates = [lost];
    await press(() => step.current.publish());
    expect(sent).toHaveLength(2);
    await press(() => step.current.publish());
    // An invoice is there, but not with the latest choices, so the app must not call it issued.
    expect(endings()).toEqual([unclear]);
    expect(payloadOf(await service.getDocumentDetail(draft)).issueDate).toBe(nextWeek);
  });
});

test.each([
  ['a reserved invoice', plannedRoutine],
  ['a draft', draft],
])('%s whose publishing was lost begins anew when it is taken up from its detail', async (_what, documentId) => {
  const before = await lastStep(documentId);
  // Kept as milliseconds, to be compared with the day that a fresh step offers later.
  const firstDay = before.current.issueDate.getTime();
  await act(async () => before.current.setIssueDate(new Date(`${addDays(today(), 9)}T00:00`)));
  fates = [lost];
  await press(() => before.current.publish());
  const detail = await renderSceneHook(() => useDocumentDetail({ documentId }));
  while (detail.current.isBusy) await pause();
  // Taking the document up from its detail drops the choices of the lost order; the next step must
  // not offer the ninth day again.
  await act(async () => detail.current.modify());
  const after = await lastStep(documentId);
  // The offered time may follow the clock, so a minute of difference is allowed; nine days would
  // be far beyond it.
  expect(Math.abs(after.current.issueDate.getTime() - firstDay)).toBeLessThan(60_000);
  await press(() => after.current.publish());
  expect([sent.length, endings()]).toEqual([2, [issued]]);
});

test.each([
  ['issued', 0],
  ['reserved', 7],
])('a draft that a colleague has %s meanwhile is not issued again', async (_how, days) => {
  // The step is opened before the colleague's order and still takes the document for a draft.
  const step = await lastStep(draft);
  const issueDate = addDays(today(), days);
  const order = { issueDate, firstIssueDate: `${issueDate} 10:00`, isRoutine: days > 0, sameIssueType: null };
  // Goes through the same replaced fetch and is noted in sent; the later check for this order
  // alone shows that the step has added none.
  await service.postPublishDocument(draft, order);
  await press(() => step.current.publish());
  expect(sent).toEqual([order]);
  expect(endings()).toEqual([issuedAlready]);
});

test('what the tax portal has is not issued again for another day', async () => {
  fates = [arrived];
  const step = await lastStep(draft);
  await press(() => step.current.publish());
  // The first order was carried out for today, so with another day chosen the result is not the
  // one asked for: the user hears that it is issued already, not that this has succeeded.
  await act(async () => step.current.setIssueDate(new Date(`${addDays(today(), 1)}T00:00`)));
  await press(() => step.current.publish());
  expect(sent).toHaveLength(1);
  expect(endings()).toEqual([issuedAlready]);
});

test.each([
  [lost, 2],
  [arrived, 1],
])('the end of a repetition that was %s takes %d orders', async (fate, orders) => {
  fates = [fate];
  const step = await lastStep(plannedRoutine);
  // Switches the repetition off. That leaves a mark in isRoutine, so unlike a planned invoice
  // issued anew, a lost order can be told from one that arrived, and is sent again.
  await act(async () => step.current.toggleRecurring());
  await press(() => step.current.publish());
  await press(() => step.current.publish());
  expect([sent.length, endings()]).toEqual([orders, [issued]]);
  expect(payloadOf(await service.getDocumentDetail(plannedRoutine)).isRoutine).toBe(false);
});

test("a colleague's order for the same draft is not taken for one that never arrived", async () => {
  fates = [lost];
  const step = await lastStep(draft);
  await press(() => step.current.publish());
  // The colleague's day differs from that of the lost order, so the issued document does not prove
  // that the lost one arrived.
  const dates = { issueDate: addDays(today(), 1), firstIssueDate: `${addDays(today(), 1)} 00:00` };
  await service.postPublishDocument(draft, { ...dates, isRoutine: false, sameIssueType: null });
  await press(() => step.current.publish());
  expect(endings()).toEqual([unclear]);
});

// The rest parameter gathers the number of orders and the ending, in the order in which they are
// compared below. The same reason is held back on a new screen, while another reason is sent.
test.each([
  ['Duplicate', 1, unclear],
  ['Mistake', 2, 'taxBillFirstProcess'],
])('%s after a Duplicate without an answer, on a new screen, is order %d and ends with "%s"', async (next, ...end) => {
  fates = [lost];
  const before = await reasonStep('Duplicate', paidInvoice);
  await press(() => before.current.revise());
  const after = await reasonStep(next, paidInvoice);
  await press(() => after.current.revise());
  expect([sent.length, ...endings()]).toEqual(end);
});

test("somebody's other revision is not taken for a cancellation that was refused", async () => {
  // The refusal is used up by the first press, so the colleague's two orders and the second press
  // are accepted.
  fates = [refused];
  const step = await reasonStep('Canceled');
  await press(() => step.current.revise());
  const other = payloadOf(await service.postEditPublishedDocument(unpaidInvoice, { editReason: 'Return' }));
  const dates = { issueDate: today(), firstIssueDate: `${today()} 10:00` };
  await service.postPublishDocument(other.documentId, { ...dates, isRoutine: false, sameIssueType: null });
  await press(() => step.current.revise());
  // The colleague's orders are in the list too, so just the last one is compared. It shows that
  // the cancellation was sent again.
  expect([sent.at(-1), endings()]).toEqual([{ editReason: 'Canceled' }, [revised]]);
});

test('an invoice whose issuing a gateway has answered can be cancelled at once', async () => {
  // One of its own: the answer holds back whatever else is ordered about it for two minutes.
  const { documentId } = payloadOf(await service.postEditPublishedDocument(unpaidInvoice, { editReason: 'Return' }));
  // Drops the order that made the revision, so that the count covers the issuing and the
  // cancelling alone.
  sent = [];
  fates = [abandoned];
  const issuing = await lastStep(documentId);
  await press(() => issuing.current.publish());
  // The issuing was carried out although a 504 came back, so there is an invoice to cancel, and
  // the cancellation goes out without a wait.
  const cancelling = await reasonStep('Canceled', documentId);
  await press(() => cancelling.current.revise());
  expect([sent.length, sent.at(-1), endings()]).toEqual([2, { editReason: 'Canceled' }, [revised]]);
});

test('once the user has been told that a cancellation may have failed, it is sent again', async () => {
  fates = [lost];
  // Three new screens in turn: the order is lost, the second press sends nothing and says that the
  // outcome is unclear, the third sends it again. The endings add up over the rounds.
  for (const told of [[], [unclear], [unclear, revised]]) {
    const step = await reasonStep('Canceled');
    await press(() => step.current.revise());
    // Both are sorted because endings() lists toasts before alerts, not in the order of time.
    expect(endings().sort()).toEqual(told.sort());
  }
  expect(sent).toHaveLength(2);
});
