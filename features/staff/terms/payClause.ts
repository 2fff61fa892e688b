/** The contract's clause on pay by the hour or by the day. Its wording goes into signed contracts. */
interface Pay {
  payType: 'hourly' | 'daily';
  wage: number;
  /** Null where nobody knows: the clause then says nothing of weekly holiday pay. */
  weeklyPay: boolean | null;
  isFixedTerm: boolean;
}

function basePay({ payType, wage, weeklyPay }: Pay): string {
  const amount = weeklyPay === null ? `${wage}원` : `${wage}원(주휴수당 ${weeklyPay ? '별도' : '포함'})`;
  return payType === 'hourly'
    ? `기본급은 시급 ${amount}을 기준으로, 시급 * 근무시간을 산정하여 지급한다.`
    : `기본급은 일급 ${amount}을 기준으로 일급*근무일수를 산정하여 지급한다.`;
}

const weeklyHolidayPay = ({ weeklyPay }: Pay) =>
  weeklyPay
    ? '주휴수당 : 1주간 소정근로일을 개근한 경우에는 주휴수당을 지급한다. 단, 4주동안(4주 미만으로 근로하는 경우에는 그 기간)을 평균하여 1주동안의 소정근로시간이 15시간 미만인 경우에는 주휴수당을 지급하지 아니한다.'
    : '주휴수당 : 미포함.';

function premiumPay({ isFixedTerm }: Pay): string {
  const rule = '가산임금 : 연장/야간/휴일근로시 법정 가산임금을 지급한다.';
  return isFixedTerm ? rule : `${rule} 단, 상시 근로자 5인 미만인 경우에는 법정 가산임금을 지급하지 아니한다.`;
}

const inProportion = {
  hourly: '이 경우, 동종/유사한 업무에 종사하는 통상근로자와 단시간근로자의 근로시간에 비례하여 기타수당을 지급한다.',
  daily: '이 경우 , 동종/유사한 업무에 종사하는 통상근로자와 단시간 근로자의 근로시간에 비례하여 기타수당을 지급한다.',
};

function otherAllowances({ payType, isFixedTerm }: Pay): string {
  const rule = '기타수당 : 취업규칙 및 기타 사규에 따라 [**]수당을 지급할 수 있다.';
  return isFixedTerm ? `${rule} ${inProportion[payType]}` : rule;
}

export function payClause(pay: Pay): string {
  const weekly = pay.weeklyPay === null ? [] : [weeklyHolidayPay(pay)];
  const items = [basePay(pay), ...weekly, premiumPay(pay), otherAllowances(pay)];
  return items.map((item, index) => `${index + 1}. ${item}`).join('\n');
}
