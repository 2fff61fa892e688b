/** The maker's web site, as far as the app leads into it. */

type Section = [heading: string, text: string];
/**
 * Both languages are required, so a new wording that lacks one fails to compile and sitePage can
 * look either up without a check.
 */
type Wording = { ko: Section[]; en: Section[] };

/**
 * Each pair becomes a heading and a paragraph. The texts are put into the page as they stand, so a
 * "<" or "&" in one would have to be written as HTML.
 */
const help: Wording = {
  ko: [
    ['직원은 어떻게 등록하나요?', '직원 탭에서 초대 링크를 보내고, 지원한 직원의 합류를 승인해 주세요.'],
    ['출퇴근은 어떻게 기록하나요?', '와이파이나 블루투스 기기를 등록하면 사업장에 도착한 직원만 기록할 수 있습니다.'],
    ['월급날을 바꾸고 싶어요.', '사업장 정책의 급여 정책에서 월급날과 정산기간을 바꿀 수 있습니다.'],
  ],
  en: [
    ['How do I add staff?', 'Send an invitation link from the staff tab, then approve those who apply.'],
    ['How is attendance recorded?', 'Register a Wi-Fi network or a Bluetooth device. Staff clock in when near it.'],
    ['Can I change the pay day?', 'The pay day and the payroll period are part of the workplace policy.'],
  ],
};

const agreement: Wording = {
  ko: [
    ['제1조 (목적)', '이 문서는 서비스를 이용하는 사업주와 회사 사이의 권리와 의무를 정합니다.'],
    ['제2조 (정보의 이용)', '회사는 사업주가 입력한 정보를 동의받은 범위 안에서만 이용합니다.'],
    ['제3조 (동의의 철회)', '사업주는 고객센터를 통해 언제든지 동의를 철회할 수 있습니다.'],
  ],
  en: [
    ['1. Purpose', 'This document sets out the rights and duties of the owner and of the company.'],
    ['2. Use of information', 'The company uses what the owner enters only as far as the owner has agreed.'],
    ['3. Withdrawal', 'The owner may withdraw this consent through the help centre at any time.'],
  ],
};

/**
 * Four names lead to one and the same agreement object, so a change to it shows on four pages. The
 * "as const" keeps each pair a tuple, which the Map constructor needs for its types.
 */
const wordings = new Map([
  ['support', help],
  ...['terms', 'privacy', 'entrustment', 'marketing'].map((name) => [name, agreement] as const),
]);

const notices = { ko: '체험용 예시 페이지입니다.', en: 'A sample page for trying the app.' };

/** Every address gives a page, whose foot says which one it is. */
export function sitePage(path: string): string {
  // What remains is word characters, slashes and hyphens, so the address can stand in the title
  // and the foot without being escaped. The name is looked up in this shortened form, too.
  const address = path.replace(/[^\w/-]/g, '');
  // "/en/terms" gives "en" and "terms". An address of another form, such as "/shopjpg", gives no
  // match, and the empty array then leaves the language undefined and the name empty.
  const [, asked, name = ''] = /^\/([a-z]{2})\/(\w+)/.exec(address) ?? [];
  // Korean is the answer to "ko" and to an address without a language; other codes of two letters,
  // such as "fr", get English.
  const language = asked && asked !== 'ko' ? 'en' : 'ko';
  // An unknown name is no error: the page then has its title and foot but no sections.
  const sections = wordings.get(name)?.[language] ?? [];
  return `<!DOCTYPE html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${address}</title>
<style>
  body { margin: 0; padding: 24px 20px; font: 15px/24px sans-serif; color: #5e6977; word-break: keep-all; }
  h1 { margin: 0 0 24px; font-size: 22px; color: #007dff; }
  h2 { margin: 0 0 4px; font-size: 16px; color: #171e26; }
  p { margin: 0 0 24px; }
  footer { padding-top: 16px; border-top: 1px solid #d9e0e8; font-size: 13px; }
</style>
</head>
<body>
<h1>Kelvo</h1>
${sections.map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`).join('\n')}
<footer>${notices[language]} <span>${address}</span></footer>
</body>
</html>`;
}
