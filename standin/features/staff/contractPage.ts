/** A labour contract as a page to read. */
import { minutesOf } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { World } from '../../data/world';
import { escaped } from '../../escaped';
import type { Contract, ContractTerms } from './contracts';

const weekdays = '일월화수목금토';
const employmentNames = ['', '정규직', '단시간', '기간제'];
const payNames = ['', '시급', '일급', '연봉'];

const style = `
  body { margin: 0; padding: 20px; font: 14px/1.6 sans-serif; color: #171e26; word-break: keep-all; }
  h1 { font-size: 22px; text-align: center; }
  h2 { margin: 20px 0 4px; font-size: 15px; }
  p { margin: 4px 0; white-space: pre-line; }
  table { width: 100%; border-collapse: collapse; }
  th, td { padding: 4px 8px; border: 1px solid #c1c5ce; text-align: left; }
  th { background: #f5f6f7; white-space: nowrap; }
  img { height: 48px; vertical-align: middle; }
  .seal { padding: 2px 6px; border: 2px solid #c0152f; border-radius: 50%; color: #c0152f; }
`;

const paragraph = (text: string) => `<p>${escaped(text)}</p>`;
const cells = (tag: string, texts: string[]) => texts.map((text) => `<${tag}>${escaped(text)}</${tag}>`).join('');
const fact = (name: string, value: string, mark = '') => `<tr><th>${name}</th><td>${escaped(value)} ${mark}</td></tr>`;

function period({ contract_start_date, contract_period, probation_period, employment_type }: ContractTerms): string {
  const length = Number(contract_period) > 0 ? `${contract_period}개월간` : '기간의 정함 없이';
  const probation = Number(probation_period) > 0 ? ` 처음 ${probation_period}개월은 수습기간으로 한다.` : '';
  return paragraph(
    `${contract_start_date}부터 ${length} ${employmentNames[employment_type]} 근로자로 일한다.${probation}`,
  );
}

function hours({ salarySchedules }: ContractTerms): string {
  const rows = salarySchedules.map(({ dayType, startTime, endTime, breakTime }) =>
    cells('td', [weekdays[dayType] ?? '', startTime, endTime, `${breakTime}분`]),
  );
  const minutes = salarySchedules.reduce(
    (sum, { startTime, endTime, breakTime }) => sum + minutesOf(endTime) - minutesOf(startTime) - breakTime,
    0,
  );
  const table = [cells('th', ['요일', '출근', '퇴근', '휴게']), ...rows].map((row) => `<tr>${row}</tr>`).join('');
  return `<table>${table}</table>${paragraph(`1주 소정근로시간: ${Number((minutes / 60).toFixed(2))}시간`)}`;
}

function employersMark({ signed }: Contract): string {
  if (!signed) return '(서명 또는 인)';
  return signed.image ? `<img alt="서명" src="${escaped(signed.image)}">` : '<span class="seal">인</span>';
}

export function contractPage(world: World, contract: Contract): string {
  const { terms, companyName, ownerName, signed } = contract;
  const store = world.stores[terms.store_id]!;
  const person = world.people[terms.user_id]!;
  const wage = `${payNames[terms.position]} ${Number(terms.wage).toLocaleString('ko-KR')}원`;
  const articles = [
    ['근로계약기간', period(terms)],
    ['근무장소', paragraph(`${store.store_name} (${store.detail_address})`)],
    ['업무의 내용', paragraph([terms.department, terms.rank].filter(Boolean).join(' / ') || '사업주가 정하는 업무')],
    ['근로일과 근로시간', hours(terms)],
    ['임금', paragraph(wage) + paragraph(terms.note)],
    ['그 밖의 사항', paragraph('여기에 정하지 않은 사항은 근로기준법령과 취업규칙에 따른다.')],
  ];
  return `<!doctype html><html lang="ko"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>근로계약서</title><style>${style}</style></head>
<body><h1>근로계약서</h1>
${paragraph(`사업주 ${companyName}와(과) 근로자 ${fullName(person)}은(는) 다음과 같이 근로계약을 맺는다.`)}
${articles.map(([title, body], index) => `<h2>${index + 1}. ${title}</h2>${body}`).join('\n')}
<h2>사업주</h2><table>${fact('회사명', companyName)}${fact('대표자', ownerName, employersMark(contract))}</table>
<h2>근로자</h2><table>${fact('성명', fullName(person))}${fact('생년월일', person.birth_date)}
${fact('주소', `${person.address_region} ${person.address_city} ${person.address_detail}`)}</table>
${signed ? paragraph(`체결일: ${signed.date}`) : ''}</body></html>`;
}
