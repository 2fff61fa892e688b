/** The pages of the document lists, and their sections by day. */
import { recordsOf, required } from '#/core/serverValues';
import type { Page } from '#/ui/lists/usePagedList';
import { getDocumentList, type DocumentListItem, type DocumentListQuery } from '../../service/documents';
import { getUnclassifiedDocumentList } from '../../service/matching';
import { payloadOf } from '../../service/storeCall';
import type { DocumentListSection } from '../listKit/listParts';
import { pageAfterLast } from '../wizard/useSearchedPages';

export interface ListedDocument extends DocumentListItem {
  /** Where its page began, if each page keeps its own sections. */
  page?: number | null;
}

/** Days stand in the order in which they first come, each once, or once for each page. */
export function groupByPostedDate(rows: readonly ListedDocument[]): DocumentListSection[] {
  const sections = new Map<string, DocumentListSection>();
  for (const row of rows) {
    const key = `${row.page} ${row.postedDate}`;
    const section = sections.get(key) ?? { title: row.postedDate, data: [] };
    section.data.push(row);
    sections.set(key, section);
  }
  return [...sections.values()];
}

/** A day that goes on in the next page gets a second header. */
export async function loadDocuments(query: DocumentListQuery): Promise<Page<ListedDocument, number>> {
  const { content, last } = required(payloadOf(await getDocumentList(query)));
  const rows = recordsOf(content).map((row) => ({ ...row, page: query.indexId }));
  return { rows, next: last ? undefined : rows.at(-1)?.documentId };
}

export async function loadUnmatchedDocuments({
  documentType,
  ...query
}: DocumentListQuery): Promise<Page<ListedDocument, number>> {
  const rows = recordsOf(payloadOf(await getUnclassifiedDocumentList({ ...query, documentTypes: documentType })));
  return pageAfterLast(rows, ({ documentId }) => documentId);
}
