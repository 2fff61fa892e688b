/** The states in which the six-digit passcode is changed, and what the screen says in each. */
export const LIMIT_WRONG_PASSWORD_COUNT = 5;

/**
 * Keys and values are the same words, so PasscodeStatus can be taken from the keys and a value
 * still serves to look up its text.
 */
export const PASSCODE_STATUS = {
  INPUT_CURRENT_PASSWORD: 'INPUT_CURRENT_PASSWORD',
  WRONG_NOT_MATCH: 'WRONG_NOT_MATCH',
  INPUT_NEW_FIRST: 'INPUT_NEW_FIRST',
  INPUT_NEW_SECOND: 'INPUT_NEW_SECOND',
  WRONG_NOT_SAME: 'WRONG_NOT_SAME',
  WRONG_HAS_PHONENUM: 'WRONG_HAS_PHONENUM',
  WRONG_HAS_UNSAFENUM: 'WRONG_HAS_UNSAFENUM',
} as const;

export type PasscodeStatus = keyof typeof PASSCODE_STATUS;

/**
 * The Record type demands a title and a description for each status, so a state added above does
 * not compile until its texts are here. The limit is written into two of them from the constant,
 * which keeps the number shown equal to the one that afterEntry and the login count against.
 */
export const PASSCODE_STATUS_TEXT: Readonly<Record<PasscodeStatus, { title: string; description: string }>> = {
  INPUT_CURRENT_PASSWORD: { title: '간편 비밀번호 변경', description: '기존 비밀번호 6자리를 입력해 주세요.' },
  WRONG_NOT_MATCH: {
    title: '다시 입력해 주세요.',
    description: `${LIMIT_WRONG_PASSWORD_COUNT}회 연속 틀릴 시 서비스 이용 제한`,
  },
  INPUT_NEW_FIRST: { title: '간편 비밀번호 변경', description: '새로운 비밀번호 6자리를 입력해 주세요.' },
  INPUT_NEW_SECOND: { title: '간편 비밀번호 확인', description: '다시 한번 비밀번호 6자리를 입력해 주세요.' },
  WRONG_NOT_SAME: {
    title: '다시 입력해주세요.',
    description: `앞에 입력한 비밀번호와 일치하지 않습니다.\r\n${LIMIT_WRONG_PASSWORD_COUNT}회 연속 틀릴 시 비밀번호 재설정`,
  },
  WRONG_HAS_PHONENUM: {
    title: '다시 입력해주세요.',
    description: '안전하지 않은 번호입니다.\r\n(휴대폰번호 4자리 이상 포함 불가)',
  },
  WRONG_HAS_UNSAFENUM: {
    title: '다시 입력해주세요.',
    description: '안전하지 않은 번호입니다.\r\n(연속된 숫자, 동일 숫자 3자리 이상 포함 불가)',
  },
};
