import { showAlert } from '#/platform/alert';

// Once these alerts are pressed, something is sent. Dropped with a sign-in that has ended they are never answered.

function askYesOrNo(question: string, title = ''): Promise<boolean> {
  return new Promise((resolve) =>
    showAlert(title, question, [
      { text: '아니오', onPress: () => resolve(false) },
      { text: '네', onPress: () => resolve(true) },
    ]),
  );
}

export const askToWriteThrough = () => askYesOrNo('입력하신 소정근로 일정을, 이후 근무일정에도 반영하시겠습니까?');

/**
 * Where the pattern was corrected after it had been written through, and after a lost answer where the schedules show
 * neither that it has arrived nor that it has not. Nobody knows whether the server replaces what stands there.
 */
export const askToWriteAgain = () =>
  askYesOrNo(
    '앞서 보낸 근무일정이 이미 반영되었을 수 있습니다. 다시 반영하면 근무가 두 번 등록될 수 있으니, 반영 후 근무일정을 확인해주세요.\n지금 입력된 소정근로 일정을 다시 반영하시겠습니까?\n아니오 선택시, 이후 근무일정은 변경되지 않습니다.',
  );

const termsSaved = '작성완료';

export const askForContract = () =>
  askYesOrNo('전자 근로계약서 체결을 진행할까요?\n아니오 선택시, 저장(입사승인)됩니다.', termsSaved);

/** In place of that question: a contract would state a wage of 0. */
export const askToHireWithoutPay = () =>
  askYesOrNo(
    "급여가 아직 설정되지 않았습니다. 급여는 급여 서비스를 이용할 수 있는 관리자가 '고용정보 설정'에서 입력할 수 있습니다.\n급여 없이 저장(입사승인)할까요?",
    termsSaved,
  );

/** After a lost answer, where nobody can tell whether the employee has the contract. */
export const askToPostAgain = () =>
  askYesOrNo(
    '근로계약서가 이미 전송되었을 수 있습니다. 다시 전송하시겠습니까?\n아니오 선택시, 전송하지 않고 저장(입사승인)됩니다.',
  );
