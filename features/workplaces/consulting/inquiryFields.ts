/** What the fields of the inquiry make of the text that is typed into them. */
import type { ConsultingInquiry } from '#/api/clients/user';
import { digitsOf } from '#/core/digitsOf';

export type ConsultingInquiryRecord = ConsultingInquiry;

export const emptyInquiry: ConsultingInquiryRecord = {
  your_workplace: '',
  your_name: '',
  your_email: '',
  tel_yournumber: '',
  menu_scale: '',
  number_workplace_number: 0,
  menu_type: '법인 사업자',
  your_message: '',
};

export const businessSizes = [
  '대기업(1000명 이상)',
  '중견기업(300 ~ 900명)',
  '중기업(50 ~ 299명)',
  '소기업(10 ~ 49명)',
  '소호/자영업(1 ~ 9명)',
];

export function formatPhone(digits: string): string {
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join('-');
}

export const readPhone = (text: string) => formatPhone(digitsOf(text));

/**
 * Keeps what a Korean syllable consists of while it is typed: a single consonant, and the dots with which the ten-key
 * keyboard begins its vowels.
 */
export const readName = (text: string) => text.replace(/[^가-힣A-Za-zㄱ-ㅎ\u318d\u119e\u11a2]/g, '');
export const withoutVowelDots = (name: string) => name.replace(/[\u318d\u119e\u11a2]/g, '');

export function canSend(inquiry: ConsultingInquiryRecord, isValidEmail: boolean): boolean {
  const { your_workplace, your_name, your_email, tel_yournumber, your_message } = inquiry;
  return isValidEmail && [your_workplace, your_name, your_email, tel_yournumber, your_message].every(Boolean);
}
