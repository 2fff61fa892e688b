/*
 * Plays an owner inviting a tax accountant by a link, compares the clipboard with the link shown,
 * and then checks the refusal under a role without enough authority.
 */
import { answerAlert, button, openTourScene, prepareJourneys, standin } from '../../app';

prepareJourneys();

const createPath = '/api/v3/taxAccountant/invite/create/store/101';

test('a link is made for each press, stays until it is shared, and needs full authority', async () => {
  const page = await openTourScene('inviteTaxAccountant');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const card = page.getByRole('dialog', { name: '초대 링크 보내기' });
  await button(page, '세무사 초대하기').click();
  await card.getByText(/연결기간: \d{4}년 \d+월 \d+일 오[전후] \d+:\d\d까지/).waitFor();
  const link = await card.getByText(/\/accountant\//).innerText();
  await card.getByRole('button', { name: '초대하기' }).click();
  // Closing this question keeps the card and its link for another try; copying shares the link and
  // closes the card.
  await answerAlert(page, '세무사님을 초대합니다.', '닫기');
  await card.getByRole('button', { name: '초대하기' }).click();
  await answerAlert(page, '세무사님을 초대합니다.', '복사');
  await card.waitFor({ state: 'hidden' });
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(link);

  await button(page, '뒤로').click();
  // The scene is left and opened again under the changed role. The count stays at 1 because the
  // refusal comes before a link is made.
  await standin.reply({ method: 'GET', path: '/api/v3/user/*/stores/101/role', body: { success: true, data: 32 } });
  await page.evaluate(() => window.host.open('inviteTaxAccountant'));
  await button(page, '세무사 초대하기').click();
  await answerAlert(page, '권한이 없습니다');
  expect(await standin.calls(createPath)).toHaveLength(1);
});
