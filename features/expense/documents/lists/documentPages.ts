/** The pages of the document lists, in sections by day. */
import { recordsOf, required } from '#/core/serverValues';
import type { Page } from '#/ui/lists/usePagedList';
import { getDocumentList, type DocumentListItem, type DocumentListQuery } from '../../service/documents';
import { getUnclassifiedDocumentList } from '../../service/matching';
import { payloadOf } from '../../service/storeCall';
import type { DocumentListSection } from '../listKit/listParts';
import { pageAfterLast } from '../wizard/useSearchedPages';

/** Days stand in the order in which they first come, each once. */
export function groupByPostedDate(rows: readonly DocumentListItem[]): DocumentListSection[] {
  const sections = new Map<string, DocumentListSection>();
  for (const row of rows) {
    const section = sections.get(row.postedDate) ?? { title: row.postedDate, data: [] };
    section.data.push(row);
    sections.set(row.postedDate, section);
  }
  return [...sections.values()];
}

// Both go on after the last row that came, which grouping may have moved away from the end.

export async function loadDocuments(query: DocumentListQuery): Promise<Page<DocumentListSection, number>> {
  const { content, last } = required(payloadOf(await getDocumentList(query)));
  const rows = recordsOf(content);
  return { rows: groupByPostedDate(rows), next: last ? undefined : rows.at(-1)?.documentId };
}

export async function loadUnmatchedDocuments({
  documentType,
  ...query
}: DocumentListQuery): Promise<Page<DocumentListSection, number>> {
  const rows = recordsOf(payloadOf(await getUnclassifiedDocumentList({ ...query, documentTypes: documentType })));
  return { ...pageAfterLast(rows, ({ documentId }) => documentId), rows: groupByPostedDate(rows) };
}
