import { EXPENSE_IMAGE_BASE_URL } from '#/core/configuration';

/** Where a stored picture is loaded from. Some keys begin with a slash and some do not. */
export function expenseImageAddress(key: string): string {
  return `${EXPENSE_IMAGE_BASE_URL.replace(/\/+$/, '')}/${key.replace(/^\/+/, '')}`;
}
