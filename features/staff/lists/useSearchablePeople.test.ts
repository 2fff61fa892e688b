/*
 * Runs the hook with its real loading, sorting and linking, and replaces only the clients and the
 * alert. `showPeople` renders it inside a scene and waits for the first load; each test then
 * reloads, searches, refreshes or opens, and looks at `current` again.
 */
import { createElement, type ReactNode } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { getZorvelUserId, type StaffLink } from '#/api/clients/payrollTransfer';
import * as staffClient from '#/api/clients/staff';
import { OwnSceneContext, sceneOnTop, type OwnScene } from '#/core/ownScene';
import { connectRouter, type SceneRouter } from '#/core/scenes';
import { showAlert } from '#/platform/alert';
import { useSearchablePeople } from './useSearchablePeople';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/api/clients/payrollTransfer', () => ({ getZorvelUserId: jest.fn() }));
jest.mock('#/api/clients/staff', () => ({ getRollsStatList: jest.fn(), getStaffList: jest.fn() }));

const { getRollsStatList, getStaffList } = jest.mocked(staffClient);

type Reply = Awaited<ReturnType<typeof getStaffList>>;
/**
 * Ids follow the position, as in the lists of links below. The role 8 matters in the last test,
 * where the working list must report a manager.
 */
const staff = (...names: string[]) =>
  ({ staffList: names.map((user_name, user_id) => ({ user_id, user_name, role_id: 8 })) }) as Reply;
const namesOf = (people: readonly { user_name: string }[] = []) => people.map(({ user_name }) => user_name);

/** Does something and waits until the loads that it has started, or answered, have ended. */
const thenSettle = (action: () => void) =>
  act(async () => {
    // Settling promises alone would not do: `sortWhileWaiting` lets a timer pass before it sorts,
    // so the loop has to give timers their turn too.
    action();
    // So many turns, and not so much time: a busy machine takes longer.
    for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve, 0));
  });

/**
 * Returns the holder and not its `current`, because each render puts a new object there.
 */
async function showPeople(list: 'working' | 'retired', scene = sceneOnTop) {
  const wrapper = ({ children }: { children: ReactNode }) => createElement(OwnSceneContext, { value: scene }, children);
  const { result } = renderHook(() => useSearchablePeople(list), { wrapper });
  await thenSettle(() => {});
  return result;
}

// Clearing forgets the calls but keeps the answers, so the usual answers are set anew for each
// test.
beforeEach(() => {
  jest.clearAllMocks();
  getRollsStatList.mockResolvedValue({ return_code: 200, data: { staffStatVO: [], staff_stat_standard_time: 5 } });
  // Only id 0 has a link: of the usual two, Kim is known to the payroll service and Park is not.
  jest.mocked(getZorvelUserId).mockResolvedValue({
    response: { storeStaffInfos: [{ kelvoUserId: 0, storeStaffId: 70, isPayrollAdmin: true } as StaffLink] },
  });
  getStaffList.mockResolvedValue(staff('Kim', 'Park'));
});

test('of two loads the one started last is shown, whichever ends last', async () => {
  const list = await showPeople('working');
  // The promise below puts its own resolver here, so the test decides when the older load gets its
  // answer.
  let answerSlowly = (_reply: Reply) => {};
  getStaffList.mockReturnValueOnce(new Promise((resolve) => (answerSlowly = resolve)));
  getStaffList.mockResolvedValueOnce(staff('new'));
  await thenSettle(list.current.reload);
  await thenSettle(list.current.reload);
  // The older load ends last, and its answer must be dropped.
  await thenSettle(() => answerSlowly(staff('old')));
  expect(namesOf(list.current.people)).toEqual(['new']);
});

test('a search holds until the next load; a failed load leaves everything as it was', async () => {
  const list = await showPeople('working');
  await act(async () => list.current.search('PA'));
  expect(namesOf(list.current.people)).toEqual(['Park']);

  // Two answers wait in line, one rejected and one without `staffList`; both must count as failed
  // loads. The third reload finds the line empty and gets the usual answer.
  getStaffList.mockRejectedValueOnce('refused');
  getStaffList.mockResolvedValueOnce({} as Reply);
  for (const _reply of ['refused', 'without a list']) {
    await thenSettle(list.current.reload);
    expect(namesOf(list.current.people)).toEqual(['Park']);
    expect(list.current.hasFailed).toBe(true);
  }

  await thenSettle(list.current.reload);
  // The names are the same as before, but the array is new, so the search made among the old one
  // no longer holds.
  expect(namesOf(list.current.people)).toEqual(['Kim', 'Park']);
  expect(list.current.hasFailed).toBe(false);
});

test('the list is loaded again each time the scene is told to update, and so is the one below', async () => {
  // Filled in by `listenToRefresh` once the hook listens, so the test can send changes as the
  // scene would.
  let refresh: Parameters<OwnScene['listenToRefresh']>[0] = () => {};
  const leaveNews = jest.fn();
  const listenToRefresh: OwnScene['listenToRefresh'] = (listener) => ((refresh = listener), () => {});
  await showPeople('working', { ...sceneOnTop, leaveNews, listenToRefresh });
  for (const change of [{ needToUpdate: true }, { needToUpdate: true }, { needToUpdate: false }, { title: 'x' }]) {
    await thenSettle(() => refresh(change));
  }
  // One load on first showing and one for each of the two true values; false and a mere title
  // start nothing and leave no news.
  expect(getRollsStatList).toHaveBeenCalledTimes(3);
  expect(leaveNews.mock.calls).toEqual([[{ needToUpdate: true }], [{ needToUpdate: true }]]);
});

// Kim is a payroll administrator with a manager's role in both cases, yet the retired list must
// grant neither right.
test.each([
  ['working', { isPayOwner: true, isManager: true, fromRetirementPage: false }],
  ['retired', { isPayOwner: false, isManager: false, fromRetirementPage: true }],
] as const)('a press in the %s list opens the person, if the payroll service knows them', async (name, rights) => {
  const open = jest.fn();
  connectRouter({ open } as Partial<SceneRouter> as SceneRouter);
  const list = await showPeople(name);
  const [linked, unlinked] = list.current.people!.map(list.current.linked);

  // The unlinked person goes first, while `open` has no calls yet, so the check that nothing
  // opened means something.
  act(() => list.current.open(unlinked!));
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(['storeStaffId is not Exist']);
  expect(open).not.toHaveBeenCalled();

  act(() => list.current.open(linked!));
  expect(open).toHaveBeenCalledWith('staffInfo', expect.objectContaining({ staff_id: 0, storeStaffId: 70, ...rights }));
});
