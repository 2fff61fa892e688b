/** A document as the different replies tell it. */
import type { DocumentListItem, DocumentRecord, PartyField } from '#/features/expense/service/documents';
import type { ClientManagerFields } from '#/features/expense/service/clients';
import type { DocumentItems } from '#/features/expense/service/drafts';
import type { Books, Client, Document } from './books';
import { amountsOf, processOf, totalOf, totalsOf } from './documentRules';

/**
 * Drops everything but digits, so 123-45-67890 becomes 1234567890. A missing text gives an empty
 * one.
 */
export const digitsOf = (text: string | undefined) => (text ?? '').replace(/\D/g, '');

export function draftOf({ documentId, documentType, issueType, taxType, purposeType, periodType }: Document) {
  return { documentId, documentType, issueType, taxType, purposeType, periodType };
}

export function itemsOf(document: Document): DocumentItems {
  const documentItems = document.items.map((item) => {
    // The plan and the product id are taken off so that they do not reach the reply, and the tax
    // is worked out afresh because items do not store it. A field added to Item goes out too
    // unless it is removed here.
    const { plan: _plan, productId: _productId, ...shown } = item;
    return { ...shown, taxAmount: amountsOf(document, item).tax };
  });
  return { documentItems, ...totalsOf(document) };
}

const periodWords = { MONTHLY: '매월', ANNUALLY: '매년', WEEKLY: '매주' };

/** On which day of its period a document comes again. */
export function periodValueOf({ periodType, issueDate }: Document): string {
  // A bare day is parsed as midnight UTC, so it must be read with the UTC getters; local ones
  // could slip to the day before. For 2024-03-05 the result is 화요일 when weekly, 3월 5일 when annual
  // and 5일 when monthly.
  const date = new Date(issueDate ?? '');
  if (periodType === 'WEEKLY') return `${'일월화수목금토'[date.getUTCDay()]}요일`;
  return `${periodType === 'ANNUALLY' ? `${date.getUTCMonth() + 1}월 ` : ''}${date.getUTCDate()}일`;
}

export function listItemOf(document: Document): DocumentListItem {
  const { isRoutine, periodType, issueDate, postedDate } = document;
  // The raw period is left out here because periodInfo tells it in words, such as 매월 5일 for a
  // monthly document issued on the fifth. A routine document without a period is worded as
  // monthly.
  const { periodType: _period, ...draft } = draftOf(document);
  return {
    ...draft,
    periodInfo: isRoutine ? `${periodWords[periodType ?? 'MONTHLY']} ${periodValueOf(document)}` : null,
    isRoutine,
    issueDate,
    postedDate,
    contractorCompanyName: document.client?.companyName ?? '',
    totalAmount: totalOf(document),
    processInfo: processOf(document),
  };
}

/** A row in the list of invoices that can be revised, which has other fields than the other lists. */
export function revisableItemOf(document: Document): Partial<DocumentListItem> {
  // Name, total and day come from listItemOf, so both lists agree on them. Unlike there, the
  // period goes out as its code, and only for routine documents.
  const { isRoutine, periodType, serialNum, approvalNum } = document;
  const { issueDate, contractorCompanyName, totalAmount } = listItemOf(document);
  return {
    ...draftOf(document),
    periodType: isRoutine ? periodType : null,
    contractorCompanyName,
    totalAmount,
    issueDate,
    serialNum,
    approvalNum,
  };
}

export type PartyDetails = Partial<Record<PartyField, string>>;

/**
 * Without a contact the five keys are still there with undefined values, which named later turns
 * into null, so the reply keeps its fields.
 */
function contactOf(contact: Partial<ClientManagerFields> = {}): PartyDetails {
  return {
    ManagerName: contact.managerName,
    ManagerEmail: contact.email,
    ManagerContract: contact.contact,
    ManagerPhone: contact.phone,
    ManagerDept: contact.department,
  };
}

function clientParty(client: Client | null): PartyDetails {
  // No client gives no keys at all, so a document without a trustee has no trustee fields in its
  // detail, rather than fields set to null.
  if (!client) return {};
  return {
    RegistrationNumber: digitsOf(client.bizNumber.registrationNumber),
    DependentBusinessNumber: client.bizNumber.dependentBusinessNumber,
    CompanyName: client.companyName,
    OwnerName: client.ownerName,
    Address: client.bizInfo.address,
    BusinessType: client.bizInfo.bizType,
    BusinessItem: client.bizInfo.classification,
    ...contactOf(client.managerList[0]),
  };
}

/**
 * Uses the same keys as clientParty, so partiesOf can swap the two sides freely. The business
 * holds its contact's fields itself, so it is passed to contactOf whole.
 */
function ownParty({ business }: Books): PartyDetails {
  if (!business) return {};
  return {
    RegistrationNumber: digitsOf(business.registrationNumber),
    DependentBusinessNumber: business.dependentBusinessNumber,
    CompanyName: business.storeName,
    OwnerName: business.ownerName,
    Address: business.address,
    BusinessType: business.bizType,
    BusinessItem: business.classification,
    ...contactOf(business),
  };
}

/** In a purchase it is the client who supplies. */
export function partiesOf(books: Books, { issueType, client, trustee }: Document) {
  const [own, other] = [ownParty(books), clientParty(client)];
  const [supplier, contractor] = issueType === 'PURCHASE' ? [other, own] : [own, other];
  return { supplier, contractor, trustee: clientParty(trustee) };
}

/**
 * Puts the prefix and suffix around each key: ManagerEmail with contractor and 2 becomes
 * contractorManagerEmail2. Empty texts become null just as missing ones do.
 */
const named = (prefix: string, details: PartyDetails, suffix = '') =>
  Object.fromEntries(Object.entries(details).map(([field, value]) => [prefix + field + suffix, value || null]));

export function detailOf(books: Books, document: Document): DocumentRecord {
  const { supplier, contractor, trustee } = partiesOf(books, document);
  // The client's second manager belongs to the contractor's side, so it is given only when the
  // client is the contractor. In a purchase that side is the workplace itself, and the second
  // contact's fields are null.
  const secondContact = document.issueType === 'PURCHASE' ? undefined : document.client?.managerList[1];
  // Takes the list fields over except the name and the total: companyInfo names the parties, and
  // each product line has its own price.
  const { contractorCompanyName: _name, totalAmount: _total, ...summary } = listItemOf(document);
  return {
    ...summary,
    serialNum: document.serialNum,
    approvalNum: document.approvalNum,
    originApprovalNum: document.revises?.approvalNum ?? null,
    firstIssueDate: document.firstIssueDate,
    companyInfo: {
      ...named('supplier', supplier),
      ...named('contractor', contractor),
      ...named('contractor', contactOf(secondContact), '2'),
      ...named('trustee', trustee),
    },
    productInfos: document.items.map((item) => {
      const { productName, description, quantity, unit, manufacturer, productImage, note } = item;
      // This price is the supply of the whole line before tax, not the unit price: three pieces at
      // 2,000 give 6,000. It is negative when the document takes an invoice back.
      const price = amountsOf(document, item).supply;
      return { productName, description, price, quantity, unit, manufacturer, productImage, note };
    }),
  };
}
