import { useState } from 'react';
import { listOf, required } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import type { SalesLeadRecord, SalesLeadTag } from '../../service/records';
import { getLeadDetail, patchLead, postLeadTag } from '../../service/SalesService';

async function makeTag(tagName: string): Promise<SalesLeadTag> {
  const tag = required(await postLeadTag(tagName));
  // Without an id the server has made none, and the lead's list of tags would get a hole.
  required(tag.tagId);
  return tag;
}

/**
 * A lead's tags. The server takes only the whole list, so it is read again before each change: an old one would undo what
 * others have changed.
 */
export function useLeadTags(leadItem: SalesLeadRecord, onLeadRefresh: () => Promise<void>) {
  const [tags, setTags] = useState(() => listOf(leadItem.tags));
  const [tagsFrom, setTagsFrom] = useState(leadItem);
  if (leadItem !== tagsFrom) {
    setTagsFrom(leadItem);
    setTags(listOf(leadItem.tags));
  }
  const { isSending, send } = useSending();

  async function change(apply: (tags: SalesLeadTag[]) => SalesLeadTag[], toast: string): Promise<void> {
    const stored = listOf(required(await getLeadDetail(leadItem.salesLeadId)).tags);
    setTags(stored);
    const tagIds = apply(stored).map(({ tagId }) => tagId);
    // Also after a lost answer: the change may have arrived all the same.
    await patchLead(leadItem.salesLeadId, { tagIds }).finally(onLeadRefresh);
    // Reading the lead again may have failed.
    setTags(apply);
    showToast(toast);
  }

  /** The new tag is made on the server, and then given to the lead. When only that fails, the next try takes it up. */
  const addTag = (tagName: string, onMade: () => void) =>
    void send(async ({ step }) => {
      const tag = await step('tag', tagName, () => makeTag(tagName));
      onMade();
      await change(
        (list) => (list.some(({ tagId }) => tagId === tag.tagId) ? list : [...list, tag]),
        '태그가 추가 되었습니다.',
      );
    });
  const removeTag = (id: number) =>
    void send(() => change((list) => list.filter(({ tagId }) => tagId !== id), '태그가 제거 되었습니다.'));

  return { tags, busy: isSending, addTag, removeTag };
}
