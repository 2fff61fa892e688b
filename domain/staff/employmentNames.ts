/** What the servers' numbers for the kinds of employment and of pay are called, in Korean in every language. */

export const employmentTypeNames: Record<number, string> = { 1: '정규직', 2: '단시간', 3: '기간제' };

export const payBasisNames: Record<number, string> = { 1: '시급직', 2: '일급직', 3: '월급직' };
