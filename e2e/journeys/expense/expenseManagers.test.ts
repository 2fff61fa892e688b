import {
  answerAlert,
  button,
  expectScenes,
  loseAnswer,
  noNetwork,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';

prepareJourneys();

const list = ['mainStoreList', 'costHome', 'costStoreInfoSetting', 'costManagerList'];
const invitationPath = '/api/v3/stores/102/invitation';

test('an owner invites a manager once, after a first address was refused and an answer was lost', async () => {
  const page = await openTourScene('costStoreInfoSetting');
  await button(page, '관리자 권한').click();
  await button(page, '+ 관리자 추가하기').click();
  const field = page.getByRole('textbox');
  await field.fill('newkelvo.example');
  await page.getByRole('tab', { name: '보기권한' }).click();
  await button(page, '초대코드 발송하기').click();
  await answerAlert(page, '이메일 주소를 확인해주세요.');

  await field.press('Home');
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', '2', '@']) await field.press(key);
  await loseAnswer(page, '/invitation');
  await button(page, '초대코드 발송하기').click();
  await answerAlert(page, noNetwork);
  await button(page, '초대코드 발송하기').dblclick();
  await expectScenes(page, ...list);
  await page.getByText('new2@kelvo.example').waitFor();
  // The two expected bodies are the refused address and the one whose answer was lost. The double
  // press after that must find the invitation already made and add no third POST.
  const posts = (await standin.calls(invitationPath)).filter(({ method }) => method === 'POST');
  expect(posts.map(({ body }) => body)).toEqual([
    { email: 'newkelvo.example', roleId: 8 },
    { email: 'new2@kelvo.example', roleId: 8 },
  ]);
});

test('an expired invitation is sent again with the role it had', async () => {
  const page = await openTourScene('costManageAdd:expired');
  await page.getByRole('tab', { name: '중간권한', selected: true, disabled: true }).waitFor();
  await button(page, '초대코드 재발송').click();
  await page.getByText('초대코드 발송', { exact: true }).nth(1).waitFor();
  expect(await standin.calls(`${invitationPath}/2`)).toHaveLength(1);
});

test('managers who could not be loaded again after an invitation are said to be old', async () => {
  const page = await openTourScene('costManagerList');
  await button(page, '+ 관리자 추가하기').click();
  await page.getByRole('textbox').fill('new@kelvo.example');
  // Drops the reload of the list, not the invitation itself, which is accepted.
  await standin.reply({ method: 'GET', path: invitationPath, drop: true });
  await button(page, '초대코드 발송하기').click();
  await answerAlert(page, noNetwork);
  await button(page, '다시 확인하기').click();
  await page.getByText('new@kelvo.example').waitFor();
  expect(await button(page, '다시 확인하기').count()).toBe(0);
});
