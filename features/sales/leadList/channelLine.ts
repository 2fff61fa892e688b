import { textOf } from '#/core/serverValues';
import type { SalesInboundRoute, SalesLeadRecord } from '../service/records';

const channels = new Map<string, string>([
  ['FLOATING', '접수채널 : 홈페이지'],
  ['MARKETING_APP', '접수채널 : 본트렐'],
  ['MARKETING_WEB', '접수채널 : 사업장프로필'],
] satisfies [SalesInboundRoute, string][]);

/** Where a lead came from; for one that came by telephone, its latest call. */
export function channelLine({ inboundRoute, latestHistorySummary }: SalesLeadRecord): string {
  if (!inboundRoute || inboundRoute === 'QUENDRIX') return `최근통화 : ${textOf(latestHistorySummary)}`;
  return channels.get(inboundRoute) ?? '';
}
