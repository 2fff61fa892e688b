/** The levels of the payroll service. The form reads a level's number out of its name. */
export const BM_DATA = [
  {
    name: 'Lv 1',
    title: '급여계산',
    image: 'bm1',
    description: '급여와 상여금을 계산해 드리고,\n급여대장 작성과 퇴직금 계산까지 해드려요.',
  },
  {
    name: 'Lv 2',
    title: '급여계산 + 급여이체',
    image: 'bm2',
    description: '계산한 급여를 월급날에 맞춰 이체하고,\n직원들에게 급여명세서를 보내 드려요.',
  },
  {
    name: 'Lv 3',
    title: '급여계산 + 원천세/4대보험 신고',
    image: 'bm3',
    description: '급여 계산에 더해 원천세와 4대보험 신고를\n제휴 회계법인이 대신해 드려요.',
  },
  {
    name: 'Lv 4',
    title: '급여계산 + 급여이체 + 원천세/4대보험 신고+원천세 납부',
    image: 'bm4',
    description: '계산부터 이체, 신고, 납부까지\n모든 급여 업무를 자동으로 처리해 드려요.',
  },
] as const;

export type Level = (typeof BM_DATA)[number];

export const firstItemIndex = 1;
