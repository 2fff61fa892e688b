import type { Page } from '#/ui/lists/usePagedList';
import { SALES_PAGE_SIZE } from './SalesService';

/** The server does not say whether more follows: only a full page may have a next one. */
export function salesPage<Row>(rows: Row[], page: number, size = SALES_PAGE_SIZE): Page<Row, number> {
  return { rows, next: rows.length < size ? undefined : page + 1 };
}
