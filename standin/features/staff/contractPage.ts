/** A labour contract as a page to read, and as a file. */
import { minutesOf } from '../../data/calendar';
import { fullName } from '../../data/people';
import type { World } from '../../data/world';
import { escaped } from '../../escaped';
import { koreanPdf } from '../../pdf';
import type { Contract, ContractTerms } from './contracts';

/**
 * One character for each day, Sunday first, so a dayType of 1 picks 월.
 */
const weekdays = '일월화수목금토';
/**
 * The place in the list is the employment_type. Types count from 1, so the first entry is blank
 * and 2 reads 단시간.
 */
const employmentNames = ['', '정규직', '단시간', '기간제'];
/**
 * Looked up by the terms' position: 1 reads 시급 and 3 reads 연봉.
 */
const payNames = ['', '시급', '일급', '연봉'];

/**
 * The pre-line rule keeps the line breaks of a note, which is written into a single paragraph.
 */
const style = `
  body { margin: 0; padding: 20px; font: 14px/1.6 sans-serif; color: #171e26; word-break: keep-all; }
  h1 { font-size: 22px; text-align: center; }
  h2 { margin: 20px 0 4px; font-size: 15px; }
  p { margin: 4px 0; white-space: pre-line; }
  table { width: 100%; border-collapse: collapse; }
  th, td { padding: 4px 8px; border: 1px solid #c1c5ce; text-align: left; }
  th { background: #f5f6f7; white-space: nowrap; }
  img { height: 48px; vertical-align: middle; }
  .mark { margin-top: 12px; text-align: right; }
  .seal { padding: 2px 6px; border: 2px solid #c0152f; border-radius: 50%; color: #c0152f; }
`;

/** A paragraph, or the rows of a table. */
type Block = string | string[][];

/**
 * A period of 12 with a probation of 3 reads 12개월간 and adds the sentence about the first 3 months.
 * Zero or a missing value fails the comparison, so the contract has no fixed end or no probation.
 */
function period({ contract_start_date, contract_period, probation_period, employment_type }: ContractTerms): string {
  const length = Number(contract_period) > 0 ? `${contract_period}개월간` : '기간의 정함 없이';
  const probation = Number(probation_period) > 0 ? ` 처음 ${probation_period}개월은 수습기간으로 한다.` : '';
  return `${contract_start_date}부터 ${length} ${employmentNames[employment_type]} 근로자로 일한다.${probation}`;
}

/**
 * Gives two blocks, the table of days and the weekly total under it, which sectionsOf spreads into
 * one section.
 */
function hours({ salarySchedules }: ContractTerms): Block[] {
  const rows = salarySchedules.map(({ dayType, startTime, endTime, breakTime }) => [
    weekdays[dayType] ?? '',
    `${startTime} ~ ${endTime}`,
    `휴게 ${breakTime}분`,
  ]);
  // The break is taken off each day: 09:00 to 18:00 with a break of 60 is 540 - 60 = 480 minutes,
  // and five such days make 2400, or 40 hours.
  const minutes = salarySchedules.reduce(
    (sum, { startTime, endTime, breakTime }) => sum + minutesOf(endTime) - minutesOf(startTime) - breakTime,
    0,
  );
  // Number drops the zeros that toFixed leaves, so 2250 minutes read 37.5 and not 37.50.
  return [rows, `1주 소정근로시간: ${Number((minutes / 60).toFixed(2))}시간`];
}

/** Each with its heading. The employer's comes last, where the mark is set. */
function sectionsOf(world: World, { terms, companyName, ownerName, signed }: Contract): [string, ...Block[]][] {
  // The workplace and the person are read from the world at each call, so both must still be there
  // when a contract is shown.
  const store = world.stores[terms.store_id]!;
  const person = world.people[terms.user_id]!;
  const employee = [
    ['성명', fullName(person)],
    ['생년월일', person.birth_date],
    ['주소', `${person.address_region} ${person.address_city} ${person.address_detail}`],
  ];
  // The date row appears once the contract is signed; a preview goes without it.
  const employer = [['회사명', companyName], ['대표자', ownerName], ...(signed ? [['체결일', signed.date]] : [])];
  // The order matters at the start too: contractPage makes the first entry the title of the page.
  return [
    ['근로계약서', `사업주(${companyName})와 근로자(${fullName(person)})는 다음과 같이 근로계약을 맺는다.`],
    ['1. 근로계약기간', period(terms)],
    ['2. 근무장소', `${store.store_name} (${store.detail_address})`],
    ['3. 업무의 내용', [terms.department, terms.rank].filter(Boolean).join(' / ') || '사업주가 정하는 업무'],
    ['4. 근로일과 근로시간', ...hours(terms)],
    ['5. 임금', `${payNames[terms.position]} ${Number(terms.wage).toLocaleString('ko-KR')}원`, terms.note ?? ''],
    ['6. 그 밖의 사항', '여기에 정하지 않은 사항은 근로기준법령과 취업규칙에 따른다.'],
    ['근로자', employee],
    ['사업주', employer],
  ];
}

/**
 * A preview shows the blank place for a signature, a signed contract the employer's picture, or a
 * drawn seal if there is none.
 */
function employersMark({ signed }: Contract): string {
  if (!signed) return '(서명 또는 인)';
  return signed.image ? `<img alt="서명" src="${escaped(signed.image)}">` : '<span class="seal">인</span>';
}

/**
 * The first cell becomes the row's heading. Names and addresses come from what people typed, so
 * each cell is escaped here.
 */
const rowHtml = ([name = '', ...values]: string[]) =>
  `<tr><th>${escaped(name)}</th>${values.map((value) => `<td>${escaped(value)}</td>`).join('')}</tr>`;

/**
 * A text is a paragraph and an array a table; a new kind of block would need its own case here and
 * in contractPdf.
 */
const blockHtml = (block: Block) =>
  typeof block === 'string' ? `<p>${escaped(block)}</p>` : `<table>${block.map(rowHtml).join('')}</table>`;

export function contractPage(world: World, contract: Contract): string {
  // Headings go in without escaping because sectionsOf writes them all as constants, while the
  // blocks are escaped in blockHtml. A heading built from input would have to be escaped here.
  const sections = sectionsOf(world, contract).map(([heading, ...blocks], index) => {
    const tag = index === 0 ? 'h1' : 'h2';
    return `<${tag}>${heading}</${tag}>${blocks.map(blockHtml).join('')}`;
  });
  // The mark follows the last section, so it stands under the employer's table.
  return `<!doctype html><html lang="ko"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1"><title>근로계약서</title><style>${style}</style></head>
<body>${sections.join('\n')}<p class="mark">${employersMark(contract)}</p></body></html>`;
}

/** The file holds no pictures: it only says how the employer signed. */
export function contractPdf(world: World, contract: Contract): string {
  // The heading is kept as the first line of its section. A table row becomes one line with its
  // cells three spaces apart, and a line with a single space parts the sections.
  const lines = sectionsOf(world, contract).flatMap((blocks) => [
    ...blocks.flatMap((block) => (typeof block === 'string' ? block : block.map((row) => row.join('   ')))),
    ' ',
  ]);
  // No image is read as a seal. That holds for stored contracts, which sign and createContracts
  // both write with a signed part.
  return koreanPdf([...lines, contract.signed?.image ? '(서명함)' : '(날인함)']);
}
