/** What is read before an order, only to recognise it later should its answer get lost. */
import { act } from '@testing-library/react-native';
import { request } from '#/api/request';
import { clientKeeper } from '#/features/expense/partners/addClient/company/clientKeeper';
import { productKeeper } from '#/features/expense/partners/productEditor/productKeeper';
import { useContractSigning } from '#/features/staff/contract/useContractSigning';
import { placePattern } from '#/features/staff/terms/patternOrder';
import { workplaceCreator } from '#/features/workplaces/workplaceCreator';
import { alerts, renderSceneHook } from '#/testing/scene';

const shift = { store_id: 101, user_id: 7, repeat_day_of_week: 1, start_time: '09:00', template_name: '주간' };
const draft = { companyName: '한빛', ownerName: '김가온', salaryId: 1, contractUserId: 7 };
/**
 * Built once for the whole file. Its isMadeBy recognises nothing, and its send makes a real
 * request, so that the order shows up among the recorded calls.
 */
const createWorkplace = workplaceCreator({
  about: () => 'workplace',
  send: (body: { name: string }) => request('/workplaces', 'post', body).then(() => 5),
  isMadeBy: () => false,
});

/**
 * The hook is rendered before the button is handed over, and preview.current is read at the press,
 * so the press uses the latest render rather than the first.
 */
async function signContract() {
  const preview = await renderSceneHook(() => useContractSigning(draft));
  return () => preview.current.signWithSeal();
}

/** The call that reads, and what gives the order's button. */
const orders: Record<string, [RegExp, () => Promise<() => unknown>]> = {
  'a weekly pattern': [/\/rolls$/, async () => () => placePattern({ schedule_request: [shift] } as never)],
  'a contract': [/\/employments/, signContract],
  'a client': [/\/companies\?/, async () => () => clientKeeper()({ companyName: '별빛상회' } as never)],
  'a product': [/\/products\?/, async () => () => productKeeper(undefined).saveProduct({ productName: '별' } as never)],
  'a workplace': [/\/newlist$/, async () => () => createWorkplace({ name: '한빛' }, [])],
};

/**
 * Has no more of a Response than ok, status and text. A refusal comes with status 200 as well and
 * differs in its body alone.
 */
const answer = (body: object) => ({ ok: true, status: 200, text: async () => JSON.stringify(body) }) as Response;
/**
 * One body serves whichever order is sent, so it carries the ids of a company and of a product
 * side by side.
 */
const accepted = { success: true, return_code: 200, response: { companyId: 5, productId: 5 } };
/**
 * The two ways a read can fail: an answer that says no, and no answer at all. Both are functions,
 * so the rejected promise comes into being when the call is made, not while the table is built.
 */
const failures = {
  refused: async () => answer({ success: false, return_code: 4400, return_message: '권한이 없습니다.' }),
  lost: () => Promise.reject(new Error('offline')),
};

// Five orders with two failures each make ten cases. The failure's name is there for the title,
// and the test itself uses the function.
test.each(
  Object.keys(orders).flatMap((name) => Object.entries(failures).map((failure) => [name, ...failure] as const)),
)('%s goes out without a word when that is %s', async (name, _how, fail) => {
  const [survey, open] = orders[name]!;
  const calls: boolean[] = [];
  // Calls that match the survey's pattern fail and others are accepted. This must be in place
  // before open(), because that already renders a hook for the contract.
  globalThis.fetch = async (address) => {
    const isSurvey = survey.test(String(address));
    calls.push(isSurvey);
    return isSurvey ? fail() : answer(accepted);
  };
  const press = await open();
  // The promise of the press is dropped, so act does not wait for the order to finish. The pause
  // of 20 ms after it gives the failed read and the order time to go out.
  await act(async () => void press());
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(alerts.told()).toEqual([]);
  // The first call was the failed read and the second was something else, the order. Later calls
  // are left open, since an order may be followed by further reads.
  expect(calls.slice(0, 2)).toEqual([true, false]);
});
