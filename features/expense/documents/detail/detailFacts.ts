/** What the detail tells of a document and of its parties, row by row. */
import { bizNoFormatter } from '#/core/businessNumber';
import { dateText } from '#/ui/text/dateText';
import type { DocumentCompanyInfo, DocumentRecord, Party, PartyField } from '../../service/documents';
import type { Fact } from '../../partners/form/FactSheet';
import { expenseDocumentType, expenseIssueType, expensePurposeType, expenseTaxType } from '../documentValues';

export interface FactBlock {
  heading: string;
  facts: Fact[];
}

export const kindLabelOf = (kind: string | undefined) =>
  kind === 'Card' ? '카드 승인내역' : expenseDocumentType(kind);

const dayText = (date: string | null) => dateText(date, 'YYYY년 M월 D일');
const thoseSet = (facts: Fact[]) => facts.filter(([, value]) => value);

export function documentFacts(record: DocumentRecord): Fact[] {
  const isCard = record.documentType === 'Card';
  const unlessCard = (...facts: Fact[]) => (isCard ? [] : facts);
  return [
    ['문서구분', kindLabelOf(record.documentType)],
    ['과세종류', expenseTaxType(isCard ? 'VAT' : record.taxType)],
    ['매입/매출', expenseIssueType(record.issueType)],
    ...unlessCard(['청구/영수', expensePurposeType(record.purposeType)], ['일련번호', record.serialNum]),
    ['승인번호', record.approvalNum],
    ...unlessCard(['자동발행 주기', record.periodInfo && `반복(${record.periodInfo})`]),
    ['작성일자', dayText(record.postedDate)],
    ['발급일자', dayText(record.issueDate)],
  ];
}

const fieldsOf = (info: DocumentCompanyInfo, party: Party) => (field: PartyField) => info[`${party}${field}`];

function businessFacts(read: ReturnType<typeof fieldsOf>): Fact[] {
  return [
    ['상호', read('CompanyName')],
    ['대표자', read('OwnerName')],
    ['사업장 주소', read('Address')],
    ['업태', read('BusinessType')],
    ['종목', read('BusinessItem')],
  ];
}

function secondContactFacts(info: DocumentCompanyInfo): Fact[] {
  return thoseSet([
    ['담당자2 이름', info.contractorManagerName2],
    ['담당자2 이메일', info.contractorManagerEmail2],
    ['담당자2 연락처', info.contractorManagerContract2],
    ['담당자2 전화번호', info.contractorManagerPhone2],
    ['담당자2 부서', info.contractorManagerDept2],
  ]);
}

function companyFacts(info: DocumentCompanyInfo, party: 'contractor' | 'supplier'): Fact[] {
  const read = fieldsOf(info, party);
  return [
    ['사업자등록번호', bizNoFormatter(read('RegistrationNumber'))],
    ['종사업장 번호', bizNoFormatter(read('DependentBusinessNumber'))],
    ...businessFacts(read),
    ['담당자 이름', read('ManagerName')],
    ['담당자 이메일', read('ManagerEmail')],
    ['담당자 연락처', read('ManagerContract')],
    ...thoseSet([
      ['담당자 전화번호', read('ManagerPhone')],
      ['담당자 부서', read('ManagerDept')],
    ]),
    ...(party === 'contractor' ? secondContactFacts(info) : []),
  ];
}

function trusteeFacts(info: DocumentCompanyInfo): Fact[] {
  const read = fieldsOf(info, 'trustee');
  return [
    ['사업자등록번호', read('RegistrationNumber')],
    ['종사업장 번호', read('DependentBusinessNumber')],
    ...businessFacts(read),
    ['이메일', read('ManagerEmail')],
    ...thoseSet([
      ['담당자 이름', read('ManagerName')],
      ['담당자 전화번호', read('ManagerPhone')],
      ['담당자 연락처', read('ManagerContract')],
      ['담당자 부서', read('ManagerDept')],
    ]),
  ];
}

/** The buyer of a sale, the supplier of anything else, and the trustee where there is one. */
export function partyBlocks({
  issueType,
  companyInfo,
}: Pick<DocumentRecord, 'issueType' | 'companyInfo'>): FactBlock[] {
  if (!companyInfo) return [];
  const company = {
    heading: '회사정보',
    facts: companyFacts(companyInfo, issueType === 'REVENUE' ? 'contractor' : 'supplier'),
  };
  return companyInfo.trusteeCompanyName
    ? [company, { heading: '위수탁 정보', facts: trusteeFacts(companyInfo) }]
    : [company];
}
