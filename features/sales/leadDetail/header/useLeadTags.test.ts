import { act } from '@testing-library/react-native';
import { strings } from '#/core/texts/strings';
import { alerts, renderSceneHook } from '#/testing/scene';
import { showToast } from '#/ui/toast/showToast';
import { getLeadDetail, patchLead, postLeadTag } from '../../service/SalesService';
import { useLeadTags } from './useLeadTags';

jest.mock('../../service/SalesService');
jest.mock('#/ui/toast/showToast');

const tag = (tagId: number) => ({ tagId, tagName: `태그${tagId}`, color: '#007dff' });
const leadWith = (...tagIds: number[]) => ({ salesLeadId: 7, tags: tagIds.map(tag) });
/** The tags that the server has. */
let stored: number[];

async function openLead() {
  const opened = leadWith(...stored);
  return renderSceneHook(() => useLeadTags(opened, async () => {}));
}

const shownIds = (screen: Awaited<ReturnType<typeof openLead>>) => screen.current.tags.map(({ tagId }) => tagId);

beforeEach(() => {
  stored = [1, 2];
  jest.mocked(showToast).mockReset();
  jest.mocked(getLeadDetail).mockReset();
  jest.mocked(getLeadDetail).mockImplementation(async () => leadWith(...stored));
  jest.mocked(patchLead).mockReset();
  jest.mocked(patchLead).mockImplementation(async (_lead, { tagIds }) => void (stored = tagIds));
  jest.mocked(postLeadTag).mockReset().mockResolvedValue(tag(3));
});

it.each([
  ['a new tag keeps that of a colleague', 'add', [1, 2, 9], [1, 2, 9, 3]],
  ['a new tag brings back none that a colleague has removed', 'add', [2], [2, 3]],
  ['a tag that a colleague has added too stands once', 'add', [1, 2, 3], [1, 2, 3]],
  ['a removal keeps the tag of a colleague', 'remove', [1, 2, 9], [2, 9]],
  ['what a colleague has removed too is gone', 'remove', [2], [2]],
])('%s', async (_name, change, meanwhile, result) => {
  const lead = await openLead();
  stored = meanwhile;
  await act(async () => (change === 'add' ? lead.current.addTag('단골', () => {}) : lead.current.removeTag(1)));
  expect([stored, shownIds(lead)]).toEqual([result, result]);
});

it.each([
  ['fails', () => Promise.reject('no network'), []],
  ['finds no lead any more', async () => null, [strings.invalidAttempt]],
])(
  'nothing is changed when the reading before %s, and the next press makes no second tag',
  async (_how, read, told) => {
    const lead = await openLead();
    jest.mocked(getLeadDetail).mockImplementationOnce(read);
    const add = () => act(async () => lead.current.addTag('단골', () => {}));
    await add();
    expect(patchLead).not.toHaveBeenCalled();
    expect(showToast).not.toHaveBeenCalled();
    expect(alerts.told()).toEqual(told);
    await add();
    expect(stored).toEqual([1, 2, 3]);
    expect(postLeadTag).toHaveBeenCalledTimes(1);
  },
);
