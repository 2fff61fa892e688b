/** The buttons that add a work record, a client or a product, against the played back ends over a bad connection. */
import { act, waitFor } from '@testing-library/react-native';
import { getStaffScheduleList } from '#/api/clients/staffSchedules';
import { AuthService } from '#/core/storage/AuthService';
import { useWorkRecordEditor } from '#/features/attendance/records/editor/useWorkRecordEditor';
import { withEnd, withStart } from '#/features/attendance/records/editor/workLogs';
import { useNewClient } from '#/features/expense/partners/addClient/company/useNewClient';
import { unclearAddition } from '#/features/expense/partners/addOnce';
import { useProductEditor } from '#/features/expense/partners/productEditor/useProductEditor';
import { ExpenseService as service } from '#/features/expense/service/ExpenseService';
import { payloadOf } from '#/features/expense/service/storeCall';
import { alerts, renderSceneHook, router } from '#/testing/scene';
import { connectToBackEnds } from './connectedClients';

jest.mock('#/ui/toast/showToast');
connectToBackEnds();

/**
 * These texts are both the keys that the fetch below acts on and the words that complete the test
 * titles.
 */
const [accepted, refused, explained] = ['accepted', 'refused', 'refused with 403 and a message'];
const [arrived, lost] = ['unanswered and arrived', 'unanswered and not arrived'];
const refusals: Record<string, string> = {
  [refused]: '{"success":false,"return_code":4400}',
  [explained]: '{"success":false,"return_code":403,"return_message":"권한이 없습니다."}',
};

/** What becomes of the next additions; those after them are accepted. */
let fates: string[];
/**
 * While this is true every request fails, searches included, and no fate is used up.
 */
let isOffline: boolean;
let connected: typeof fetch;

// Taken once, before the first test: `beforeEach` puts a wrapper over the global fetch, and
// reading it there could wrap the wrapper of the test before.
beforeAll(() => (connected = fetch));
beforeEach(async () => {
  [fates, isOffline] = [[], false];
  await AuthService.getInstance().setStoreId(102);
  globalThis.fetch = async (address, init) => {
    if (isOffline) throw new Error('offline');
    // Only a POST takes a fate, so searches in between do not shift the list. An empty list gives
    // undefined, which passes the call on like `accepted`.
    const fate = init?.method?.toLowerCase() === 'post' ? fates.shift() : accepted;
    // A refusal is made up here and never reaches the back end, so nothing is stored. It has
    // status 200, as the played refusals do.
    if (fate && refusals[fate]) return { ok: true, status: 200, text: async () => refusals[fate] } as Response;
    // A lost call is not made at all, while an arrived one is made and its reply thrown away. Both
    // end in the same error, so the code under test cannot tell them apart by it.
    const reply = fate === lost ? undefined : await connected(address, init);
    if (fate === arrived || !reply) throw new Error('offline');
    return reply;
  };
});

/**
 * What `press` and the shared tests need of a form, whichever hook is behind it. The members read
 * `form.current` at each call, since a render replaces it.
 */
interface Form {
  press(): void;
  correct(): void;
  isBusy(): boolean;
}

async function clientForm(): Promise<Form> {
  const form = await renderSceneHook(() => useNewClient({ route: 'costClient', isUploadInput: false }));
  const change = (changes: Parameters<typeof form.current.change>[0]) => act(async () => form.current.change(changes));
  await change({ name: '별빛상회', registrationNumber: '555-81-00009', ownerName: '임나래', address: '새솔길 5' });
  await change({ bizType: '소매업', classification: '잡화' });
  return {
    press: () => form.current.goOn(),
    // Changes the field that `stored` reads back and leaves the name alone, because `stored`
    // searches by the name.
    correct: () => form.current.change({ classification: '과자' }),
    isBusy: () => form.current.isBusy,
  };
}

async function productForm(): Promise<Form> {
  const form = await renderSceneHook(() => useProductEditor({ route: 'costProduct' }));
  await act(async () => form.current.change({ productName: '별사탕', unit: '봉', price: 1500 }));
  return {
    press: () => form.current.save(),
    correct: () => form.current.change({ price: 1700 }),
    isBusy: () => form.current.isSending,
  };
}

/**
 * The offset is written out, so the times do not hang on the time zone of the machine. `start` is
 * also what `storedWorkRecords` recognises the record by.
 */
const [start, end] = [Date.parse('2026-12-20T09:00+09:00'), Date.parse('2026-12-20T12:00+09:00')];

async function workRecordForm(byCreateWorkLogButton: boolean): Promise<Form> {
  // Takes the place of the 102 from `beforeEach`, before the hook is rendered; `storedWorkRecords`
  // asks for the same 101.
  await AuthService.getInstance().setStoreId(101);
  const editor = await renderSceneHook(() => useWorkRecordEditor({ byCreateWorkLogButton, staff_id: 2006 }));
  // Added to a day, the record first needs a row of its own. Either way the last row is the one to
  // fill in.
  if (!byCreateWorkLogButton) await act(async () => editor.current.onPressAddWorkLogButton());
  const { key } = editor.current.workLogs.at(-1)!;
  await act(async () => editor.current.changeWorkLog(key, (log) => withEnd(withStart(log, start), end)));
  return {
    press: byCreateWorkLogButton
      ? () => editor.current.onPressCreateWorkLogButton()
      : () => editor.current.onPressSaveButton(),
    // The tests of work records send the same times again and never correct them.
    correct() {},
    isBusy: () => editor.current.isSending,
  };
}

async function storedWorkRecords(): Promise<number> {
  const day = { store_id: 101, search_start_date: start, search_end_date: end };
  const { member_info } = await getStaffScheduleList(2006, day);
  const days = Object.values(member_info.schedule_map);
  // A day holds records directly and also inside its schedules. Both places are counted, so a
  // second copy shows up wherever it lands.
  const records = days.flatMap(({ rolls_list, schedule_list }) => [
    ...(rolls_list ?? []),
    ...(schedule_list ?? []).flatMap(({ rolls }) => rolls ?? []),
  ]);
  return records.filter(({ start_time }) => start_time === start).length;
}

const forms = {
  client: {
    open: clientForm,
    // Reads the field that `correct` changes, so one list tells how many there are and which
    // version: ['과자'] is a single client, corrected.
    stored: async () => payloadOf(await service.getClientList('별빛상회')).map(({ bizInfo }) => bizInfo.classification),
    values: ['잡화', '과자'],
  },
  product: {
    open: productForm,
    stored: async () => payloadOf(await service.getProductList('별사탕')).map(({ amount }) => amount),
    values: [1500, 1700],
  },
};

/** Presses the button, and reads each alert until its work has ended. */
async function press({ press: button, isBusy }: Form): Promise<void> {
  await act(async () => button());
  // Work can stop at an alert until it is answered, so alerts are answered inside the loop too.
  // The pause of 5 ms lets the requests get on.
  while (isBusy()) {
    if (alerts.open()) await alerts.answer();
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  }
  // An alert may also open as the work ends, after the loop's last look.
  while (alerts.open()) await alerts.answer();
  // The next step opens a tick later.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
}

/**
 * A count in spite of its name: 0 is still on the form, and 1 is gone on exactly once, by either
 * way of leaving.
 */
const hasGoneOn = () => router.open.mock.calls.length + router.popTo.mock.calls.length;

describe.each(['client', 'product'] as const)('a new %s', (kind) => {
  const { open, stored, values } = forms[kind];
  const [typed, corrected] = values;

  test.each([accepted, refused, explained, arrived, lost])('that is %s at first is there once', async (fate) => {
    // Both rounds run within one test, so `beforeEach` does not run between them, and the mocks
    // and the back end are reset by hand.
    for (const isCorrected of [false, true]) {
      router.open.mockReset();
      router.popTo.mockReset();
      await fetch('http://localhost:8081/standin/reset', { method: 'POST' });
      // Set only after the reset, which is a POST itself and would use up the fate.
      fates = [fate];
      const form = await open();
      await press(form);
      if (fate !== accepted) {
        // After anything but success the form must stay open and say something; only then is there
        // a second press.
        expect([hasGoneOn(), alerts.told().length > 0]).toEqual([0, true]);
        if (isCorrected) await act(async () => form.correct());
        await press(form);
      }
      await waitFor(() => expect(hasGoneOn()).toBe(1));
      // With `arrived` and a correction, the first client is already stored as 잡화 and the second
      // press must turn it into 과자, not add another. With `accepted` there is no second press, so
      // the typed value stays.
      expect(await stored()).toEqual([isCorrected && fate !== accepted ? corrected : typed]);
    }
  });

  test.each([arrived, lost])('that is %s is not taken for an older one that looks the same', async (fate) => {
    // Stores the older twin with the same values before the form under test opens.
    await press(await open());
    const form = await open();
    fates = [fate];
    await press(form);
    await act(async () => form.correct());
    await press(form);
    // The newer one is listed first. Only it may carry the correction; a changed second entry
    // would mean that the older twin was taken for it.
    expect(await stored()).toEqual([corrected, typed]);
  });

  test('that somebody else adds too is there beside theirs', async () => {
    // Both forms open before either is saved, so their record turns up while mine is being filled
    // in and must not pass for mine.
    const [mine, theirs] = [await open(), await open()];
    await press(theirs);
    await press(mine);
    expect(await stored()).toEqual([typed, typed]);
  });

  test('says so when it cannot be told from an older one, because nothing could be searched before', async () => {
    await press(await open());
    const form = await open();
    // The search fails along with the addition, so the form does not learn that an equal client or
    // product was there before.
    isOffline = true;
    await press(form);
    isOffline = false;
    // Saving the first one may have called `popTo` as well; the count below is for the last press
    // alone.
    router.popTo.mockReset();
    await act(async () => form.correct());
    await press(form);
    // Nothing is added or corrected in doubt: the older one stays as typed, the user is told, and
    // the form is left.
    expect(await stored()).toEqual([typed]);
    expect(alerts.told().at(-1)).toBe(unclearAddition);
    expect(router.popTo).toHaveBeenCalledTimes(1);
  });
});

/** After a lost answer the editor closes, and its owner makes the record anew only where the month lacks it. */
describe.each([
  ['created on its own', true],
  ['added to a day', false],
])('a new work record %s', (_how, byCreateWorkLogButton) => {
  const open = () => workRecordForm(byCreateWorkLogButton);

  test.each([accepted, refused, explained, arrived, lost])('that is %s at first is there once', async (fate) => {
    fates = [fate];
    const form = await open();
    await press(form);
    const isClosed = router.pop.mock.calls.length > 0;
    // Only a refusal keeps the editor open. `arrived` and `lost` close it although no answer came,
    // which is why the month is looked up below.
    expect(isClosed).toBe(![refused, explained].includes(fate));
    expect(alerts.told().length > 0).toBe(fate !== accepted);
    // An open editor is pressed again. A closed one is opened anew only after `lost`, when the
    // month holds 0 records; after `arrived` it holds 1 and another press would double it. The
    // fate is used up by then, so the second attempt is accepted.
    if (!isClosed) await press(form);
    else if ((await storedWorkRecords()) === 0) await press(await open());
    expect(await storedWorkRecords()).toBe(1);
  });
});
