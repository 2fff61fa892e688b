import {
  answerAlert,
  bodiesOf,
  button,
  expectScenes,
  field,
  holdCall,
  openTourScene,
  prepareJourneys,
  standin,
} from '../../app';

prepareJourneys();

const home = ['mainStoreList', 'dashboard'];
const profilePath = '/api/v3/user/getProfile';

test('level, figures and contact reach the consultant once, and a late profile fills only what is untouched', async () => {
  await standin.change({ people: { 1001: { phone: '821055501001' } } });
  const page = await openTourScene('leadStep7');
  // The wheel event goes to whatever lies under the pointer, so the pointer must rest on the
  // levels first. Scrolling sideways then selects Lv 3, which is sent as bm_service 3.
  await page.getByRole('radio', { name: 'Lv 2' }).hover();
  await page.mouse.wheel(236, 0);
  await page.getByRole('radio', { name: 'Lv 3', checked: true }).waitFor();
  await page.getByRole('slider', { name: '인원 수' }).press('ArrowRight');
  await page.getByRole('slider', { name: '지난 달 총 급여' }).press('End');
  await page.getByText('500,000,000원').waitFor();

  // The hold must be in place before the press that opens the contact page. The name is typed
  // while the profile is still out; after the release the profile may fill e-mail and phone but
  // has to leave the name alone.
  const letGo = await holdCall(page, profilePath);
  await button(page, '다음 (7/8)').click();
  await field(page, '담당자 이름').fill('김담당');
  letGo();
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: '17:00 - 18:00' }).click();
  const submit = button(page, '회원가입 완료');
  // The button is checked before each tick, so two consents out of three must not be enough. The
  // consent to marketing is left alone and goes out as false.
  for (const consent of ['이용 약관', '처리방침', '처리 위탁']) {
    expect(await submit.isDisabled()).toBe(true);
    await page.getByRole('checkbox', { name: consent }).click();
  }
  // A double press must still give a single form, which the list with one entry below proves. The
  // stored number 821055501001 arrives there in its domestic form, 01055501001.
  await submit.dblclick();
  await button(page, '확인').click();

  await expectScenes(page, ...home, ...[1, 2, 3, 4, 5, 6, 7].map((step) => `leadStep${step}`), 'dashboard');
  expect(await bodiesOf('/api/v3/stores/101/vontrel/lead-form')).toEqual([
    {
      name: '김담당',
      email: 'owner@kelvo.example',
      phone: '01055501001',
      contact_hour: '17:00 - 18:00',
      recommended_id: null,
      marketing_agree: false,
      bm_service: 3,
      staff_count: 6,
      last_total_pay: 500_000_000,
    },
  ]);
});

test('one press on close or on the back key leaves all the pages', async () => {
  const page = await openTourScene('leadStep5');
  await button(page, '닫기').click();
  await expectScenes(page, ...home);

  // With this flag, leaving ends at the list of workplaces alone; the close button above goes back
  // to the dashboard that lay beneath the steps.
  await page.evaluate(() => window.host.open('leadStep1', { willGoStoreList: true }));
  await button(page, '다음 (1/8)').click();
  await button(page, '다음 (2/8)').waitFor();
  await page.goBack();
  await expectScenes(page, 'mainStoreList');
});

test('an inquiry can be sent when it is complete, and again after a failure', async () => {
  const path = '/api/v3/user/intro/inquiry';
  const page = await openTourScene('kelvoConsulting');
  const submit = button(page, '제출하기');
  await field(page, '휴대폰번호').fill('01012345678');
  await field(page, '켈보 도입할 사업장 수').fill('12');
  await field(page, '문의 사항').fill('견적을 받고 싶습니다.');
  await field(page, '이메일').fill('owner@kelvo');
  expect(await submit.isDisabled()).toBe(true);
  // Typing key by key appends to the address, where fill would replace it.
  await field(page, '이메일').pressSequentially('.kr');
  await button(page, '사업장 규모').click();
  await page.getByRole('slider').press('ArrowDown');
  await button(page, '확인').click();

  await standin.reply({ method: 'POST', path, status: 500 });
  await submit.click();
  await page.getByRole('alertdialog').getByRole('button').click();
  // The repeat is a double press as well. A warning comes up because the failed inquiry may have
  // arrived, and after it exactly one more request may be recorded: two equal bodies in total,
  // with the phone number hyphenated and the count as a number.
  await submit.dblclick();
  await answerAlert(page, '앞서 보낸 문의가 이미 접수되었을 수 있습니다.');
  await page.getByRole('dialog', { name: '문의가 접수되었습니다!' }).getByRole('button').click();
  await expectScenes(page, ...home);

  const inquiry = {
    your_workplace: '한빛카페',
    your_name: '한가람',
    your_email: 'owner@kelvo.kr',
    tel_yournumber: '010-1234-5678',
    menu_scale: '중견기업(300 ~ 900명)',
    number_workplace_number: 12,
    menu_type: '법인 사업자',
    your_message: '견적을 받고 싶습니다.',
  };
  expect(await bodiesOf(path)).toEqual([inquiry, inquiry]);
});
