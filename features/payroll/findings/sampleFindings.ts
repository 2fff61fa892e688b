import type { PayrollValidationItem } from '#/api/clients/payrollTransfer';

const taxFreeAsTaxable = '비과세 항목을 과세로 설정하면 소득세가 달라집니다.';

export const sampleFindings: PayrollValidationItem[] = [
  {
    code: '102',
    risk: 'ERROR',
    title: '시급직 직원은 근무시간이 있어야 합니다.',
    data: ['김하늘', '이바다', '박가람'].map((name) => `- ${name}(시급직, 근무시간 : 0시간)`),
  },
  { code: '106', risk: 'WARNING', title: taxFreeAsTaxable, data: null },
  {
    code: '201',
    risk: 'WARNING',
    title: '중소기업 취업자 감면 대상 직원이 있습니다. 소득세 감면 기간과 감면율을 확인해주세요.',
    data: ['- 최누리(월급직, 재직, 소득세 감면 대상자)'],
  },
  { code: '203', risk: 'WARNING', title: '1일 이후 입사한 직원의 고용보험료가 공제되고 있습니다.', data: null },
  {
    code: '204',
    risk: 'WARNING',
    title: '한도를 넘는 비과세 항목은 과세 대상입니다.',
    data: ['- 최누리(월급직, 재직, 식대 한도 : 200000)'],
  },
  { code: '205', risk: 'WARNING', title: taxFreeAsTaxable, data: null },
];
