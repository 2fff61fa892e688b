/*
 * Exercises the tab around a run: its staff filter, pause, automatic play, completion and choice
 * of period. Two tests repeat the way back from the host with the app's root thrown away, where
 * the chosen month has to survive a new mount. The last test opens sample screens and checks that
 * their button closes them without a call for the run.
 */
import { button, expectScenes, openTourScene, prepareJourneys, standin } from '../../app';
import { expectTab, pressTwice, runPath, step } from '../../steps/payRun';

prepareJourneys();

describe('the tab', () => {
  test('filters the staff, pauses, plays by itself and completes a run', async () => {
    const page = await openTourScene('salaryTab');
    await button(page, /지급 :/).click();
    await page.getByRole('checkbox', { name: '재직자' }).click();
    await page.getByRole('checkbox', { name: '휴직자' }).click();
    await pressTwice(button(page, '저장하기'));
    await button(page, /제외 : 재직자/).waitFor();
    await expectTab(page);
    // Comparing the whole list of bodies also proves that two presses on save sent one request.
    expect((await standin.calls(`${runPath(1000)}/filter`)).map(({ body }) => body)).toEqual([
      { payrollApplyStaffTypes: ['MID_CAREER', 'RESIGN', 'LEAVE'] },
    ]);

    await button(page, '일시정지').click();
    await button(page, /^자동재생$/).click();
    await button(page, '자동재생 ON').click();
    // Nobody clicks the ledger step here, so its confirmation can come from automatic play alone.
    await step(page, '급여대장 확인', 'CONFIRMED').waitFor();

    await button(page, '프로젝트 메뉴').click();
    await button(page, '완료처리').click();
    await button(page, /^네$/).click();
    await step(page, '최종 완료', 'CONFIRMED').waitFor();
  });

  test('keeps the chosen period over a host that mounts the app anew', async () => {
    const page = await openTourScene('salaryTab', { phone: { keepsRoot: false } });
    await button(page, '이번달').click();
    await page.getByRole('radio', { name: '저번 달' }).click();
    await button(page, '저장').click();
    await button(page, '접어보기(5/6)').waitFor();
    await step(page, '근무기록 확인').click();
    await button(page, 'Return to the app').click();
    await button(page, '접어보기(5/6)').waitFor();
  });

  test.each([true, false])('shows a new run of last month after the host (root kept: %s)', async (keepsRoot) => {
    const page = await openTourScene('salaryTab', { phone: { keepsRoot } });
    await button(page, '프로젝트 추가').click();
    await button(page, '다음').click();
    await button(page, '생성하기').click();
    await button(page, 'Confirm the work records').click();
    await button(page, '저번달').waitFor();
    // The new run belongs to last month, so the tab has to leave its usual month and show that run
    // with two of six steps counted.
    await button(page, /보기\(2\/6\)/).waitFor();
  });
});

test.each([
  ['payrollDetailView2:sample', /^확인$/],
  ['salaryDeposit:sample', '입금확인'],
] as const)('the button of %s only closes it', async (stop, name) => {
  const page = await openTourScene(stop);
  const calls: string[] = [];
  // Listening starts once the scene is open, so calls made by its loading are not counted. Those
  // caused by the button are, and none may have an address containing /1092.
  page.on('request', (request) => calls.push(request.url()));
  await button(page, name).click();
  await expectScenes(page, 'mainStoreList', 'dashboard');
  expect(calls.filter((address) => address.includes('/1092'))).toEqual([]);
});
