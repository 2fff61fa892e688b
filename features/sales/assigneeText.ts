import { listOf, textOf } from '#/core/serverValues';
import type { SalesLeadRecord } from './service/records';

/** The first assignee and how many more there are; nothing for a lead without any. */
export function assigneeText({ leadAssignStaffs }: SalesLeadRecord): string | undefined {
  const [first, ...others] = listOf(leadAssignStaffs);
  if (!first) return undefined;
  return others.length > 0 ? `${textOf(first.name)}외 ${others.length}명` : textOf(first.name);
}
