/** The notices of a sales workplace: its newest inquiries and missed calls. */
import type { NoticePosting } from '#/features/sales/notices/notices';
import { hour } from '../../data/calendar';
import { unsigned } from '../../endpoint';
import { storeOf } from '../../lookups';
import type { Lead } from './book';

const mostNotices = 30;

function noticesOf({ subject, histories }: Lead) {
  return histories
    .filter(({ type, missedCall }) => type === 'INQUIRY' || missedCall)
    .map(({ missedCall, body, createdAt }) => ({
      contents: missedCall
        ? `${subject} 님의 부재중 전화가 있습니다.`
        : `${subject} 님의 문의가 접수되었습니다: ${body}`,
      created_at: createdAt,
      // Whatever its name says, this field marks a notice as new.
      is_read: Number(Date.now() - createdAt < 24 * hour),
    })) satisfies NoticePosting[];
}

export const noticeEndpoint = unsigned('POST', '/api/v3/notice/loadPostings', (call) => {
  const leads = call.world.sales.books[storeOf(call, call.body.store_id).store_id]?.leads ?? [];
  const notices = leads.flatMap(noticesOf).sort((one, other) => other.created_at - one.created_at);
  return { postings: notices.slice(0, mostNotices) };
});
