/*
 * Calls the sales back ends through the app's own SalesService, and officeTimes directly.
 * Workplace 203 is chosen before each test, and one test moves on to 302 to meet a refusal. Where
 * a test changes something, it reads the result back through another service method, so it checks
 * what was stored and not only what was answered.
 */
import { AuthService } from '#/core/storage/AuthService';
import { SalesService as sales } from '#/features/sales/service/SalesService';
import { connectToBackEnds } from '../../connectedClients';
import { onClock } from '../../data/calendar';
import { chanceFrom } from '../../data/random';
import { officeTimes } from './officeTimes';

// Presses the first button at once, so that code which waits for an alert to be closed can go on.
jest.mock('#/platform/alert', () => ({
  showAlert: (_title: string, _message: string, [button]: { onPress?: () => void }[]) => button?.onPress?.(),
}));

connectToBackEnds();
const storage = AuthService.getInstance();
beforeEach(() => storage.setStoreId(203));

it('counts the figures of the home from the leads', async () => {
  // Pages hold 50 unless a size is sent, so three of them cover the 130 leads of this book.
  const leads = (await Promise.all([0, 1, 2].map((page) => sales.getLeadList(page)))).flat();
  const { inbound, outbound, missed } = (await sales.getCalls())!;
  expect(inbound + outbound + missed).toBe(leads.reduce((sum, { callCount }) => sum + callCount!, 0));
  expect(await sales.getContactTrend()).toHaveLength(10);
  expect((await sales.getRecentHistory(20))[0]).toMatchObject({
    activityType: 'CALL',
    salesLeadId: leads[0]!.salesLeadId,
  });
});

it.each(['00:02', '09:30', '13:00', '23:59'])('has a whole change since yesterday and no future at %s', (time) => {
  const now = Date.parse(`2027-03-02T${time}+09:00`);
  const times = officeTimes(100, now, chanceFrom(1));
  const countOn = (date: string) => times.filter((at) => onClock('Asia/Seoul', at).format('MM-DD') === date).length;
  // That is 25 moments today against 20 yesterday. At 00:02 no office time has passed, and all 25
  // fall on midnight itself, which still counts as today.
  expect(countOn('03-02') / countOn('03-01')).toBe(1.25);
  // With now in front, one comparison shows both that the times run newest first and that none
  // lies ahead.
  expect([now, ...times]).toEqual([now, ...times].sort((one, other) => other - one));
});

it('keeps invitations and removals, and refuses them to all but the owner', async () => {
  const email = 'new@kelvo.example';
  await sales.inviteSalesUsers({ email });
  await expect(sales.inviteSalesUsers({ email: 'new' })).rejects.toMatch('이메일 주소를 확인');
  const before = await sales.getSalesStaffList();
  await sales.deleteSalesInvite(before.at(-1)!.invitationId!);
  await sales.deleteSalesUser(before[0]!.userId);
  // The invitation was added at the end and the removed user stood first, so the slice drops just
  // these two.
  expect(await sales.getSalesStaffList()).toEqual(before.slice(1, -1));
  expect(await sales.getAssigningList(203001)).toEqual([{ userId: before[1]!.userId }]);

  await storage.setStoreId(302);
  await expect(sales.inviteSalesUsers({ email })).rejects.toMatch('권한이 없습니다');
});

it('keeps the speaker and the corrections of a transcript', async () => {
  await storage.setSalesAffiliatedStoreList(await sales.getAffiliatedStoreIdList(203));
  const { historyId, record, createdUserId, createdUserName } = (await sales.getHistoryList(203001))[0]!;
  const call = [203, 203001, historyId, record!.recordId] as const;
  await sales.saveSpeakerLabel(...call, { key: 'spk_1', userId: createdUserId! });
  await sales.changeTranscript(...call, { startTime: 0, transcript: '여보세요' });
  // An index picks an alternative that is there, and the empty text is not used. The call before
  // has no index, so its text is added as a new alternative.
  await sales.changeTranscript(...call, { startTime: 4, index: 1, transcript: '' });

  const { speakerLabel, items } = (await sales.fetchTranscriptInfo(...call))!;
  expect(speakerLabel).toEqual({ keys: ['spk_1'], userId: createdUserId, userName: createdUserName });
  const chosen = items!
    .slice(0, 2)
    .map(({ contents }) => contents.filter(({ select }) => select).map(({ transcript }) => transcript));
  expect(chosen).toEqual([['여보세요'], ['네, 전기 납품 단가를 알고 싶어서요.']]);
});
