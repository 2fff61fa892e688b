import { screen } from '@testing-library/react-native';
import { renderScene } from '#/testing/scene';
import { payFacts } from '../payFacts';
import { PayRows } from './infoTabs';

test.each([
  [{ overSeaState: true }, '국외근로', '대상'],
  [{ overTimePay: true }, '연장근무수당', '지급함'],
  [{ nightPay: true }, '야간근무수당', '지급함'],
  [{ holidayPay: true }, '휴일근무수당', '지급함'],
  [{ weeklyPay: true }, '주휴수당', '지급함'],
  [{ annualPay: true }, '연차수당', '지급함'],
  [{ taxFreeArray: ['식대'] }, '비과세 수당', '식대'],
  [{ taxNoFreeArray: ['식대'] }, '기타 수당', '식대'],
  [{ taxDeductArray: ['식대'] }, '공제 항목', '식대'],
  [{ smallCompanyDeduction: true }, '중소기업취업\n소득세 감면', '대상'],
])('somebody with %j reads %s: %s', async (fact, label, value) => {
  await renderScene(<PayRows {...payFacts({})} {...fact} />);
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts[texts.indexOf(value) - 1]).toBe(label);
});
