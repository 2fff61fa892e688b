import { useState } from 'react';
import { listOf } from '#/core/serverValues';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import type { SalesLeadRecord, SalesLeadTag } from '../../service/records';
import { patchLead } from '../../service/SalesService';

/**
 * A lead's tags. The server takes only the whole list, so the list follows every reading of the lead: an old one would
 * undo what others have changed.
 */
export function useLeadTags(leadItem: SalesLeadRecord, onLeadRefresh: () => Promise<void>) {
  const [tags, setTags] = useState(() => listOf(leadItem.tags));
  const [tagsFrom, setTagsFrom] = useState(leadItem);
  if (leadItem !== tagsFrom) {
    setTagsFrom(leadItem);
    setTags(listOf(leadItem.tags));
  }
  const { isSending, send } = useSending();

  function change(apply: (tags: SalesLeadTag[]) => SalesLeadTag[], toast: string) {
    void send(async () => {
      const tagIds = apply(tags).map(({ tagId }) => tagId);
      // Also after a lost answer: the next change would undo one that has arrived all the same.
      await patchLead(leadItem.salesLeadId, { tagIds }).finally(onLeadRefresh);
      // Reading the lead again may have failed.
      setTags(apply);
      showToast(toast);
    });
  }

  const addTag = (tag: SalesLeadTag) =>
    change(
      (list) => (list.some(({ tagId }) => tagId === tag.tagId) ? list : [...list, tag]),
      '태그가 추가 되었습니다.',
    );
  const removeTag = (id: number) =>
    change((list) => list.filter(({ tagId }) => tagId !== id), '태그가 제거 되었습니다.');

  return { tags, busy: isSending, addTag, removeTag };
}
