import { useState } from 'react';
import {
  deleteComment,
  getCommentList,
  postCommentRegistration,
  postCommentReports,
  putCommentModification,
  REPORT_REASON,
} from '#/api/clients/posts';
import { ignoreFailure } from '#/core/failures';
import { numberOf, recordsOf, required } from '#/core/serverValues';
import { convertComment, type TimeLineComment } from '#/domain/posts/timeLinePost';
import { tell } from '#/ui/alerts';
import { usePagedList } from '#/ui/lists/usePagedList';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { reportedText } from '../posts/postMenu';

const noMessage = '메세지가 입력되지 않았습니다.';

/** A post's comments. They are always told apart by id: the list shifts with each one that comes or goes. */
export function useComments(storeId: string, postId: number, onCount: (commentCount: number) => void) {
  const [newText, setNewText] = useState('');
  const [editing, setEditing] = useState<{ id: number; text: string }>();
  const [callsUnderWay, setCallsUnderWay] = useState(0);
  const adding = useSending();
  const updating = useSending();

  const list = usePagedList<TimeLineComment, number>(
    async (_query, commentId) => {
      const { data } = await getCommentList(storeId, postId, commentId === undefined ? undefined : { commentId });
      const rows = recordsOf(data?.content).map(convertComment);
      return { rows, next: data.last ? undefined : (rows.at(-1)?.postCommentsId ?? undefined) };
    },
    '',
    ({ postCommentsId }) => postCommentsId,
  );

  const endEditingOf = (id: number) => setEditing((now) => (now?.id === id ? undefined : now));

  async function add(): Promise<void> {
    if (newText === '') return tell(noMessage);
    await adding.send(async () => {
      const { data } = await postCommentRegistration(storeId, postId, { comment: newText });
      // What was typed meanwhile stays.
      setNewText((now) => (now.startsWith(newText) ? now.slice(newText.length) : now));
      const added = convertComment(required(data));
      list.setRows((rows) => [added, ...rows]);
      onCount(numberOf(data.commentCount));
    });
  }

  async function update(): Promise<void> {
    if (!editing) return;
    const { id, text } = editing;
    if (text === '') return tell(noMessage);
    const { status } = await updating.send(async () => {
      const { data } = await putCommentModification(storeId, postId, id, { comment: text });
      const comment = data?.comment ?? text;
      list.setRows((rows) => rows.map((row) => (row.postCommentsId === id ? { ...row, comment } : row)));
    });
    if (status !== 'ignored') endEditingOf(id);
  }

  /** Several comments can be deleted or reported in a row, without waiting for the first answer. */
  function showBusyDuring(work: Promise<void>): void {
    setCallsUnderWay((count) => count + 1);
    void work.catch(ignoreFailure).finally(() => setCallsUnderWay((count) => count - 1));
  }

  async function remove(id: number): Promise<void> {
    const { data } = await deleteComment(storeId, postId, id);
    list.setRows((rows) => rows.filter(({ postCommentsId }) => postCommentsId !== id));
    endEditingOf(id);
    if (data) onCount(numberOf(data.commentCount));
  }

  async function report(id: number): Promise<void> {
    await postCommentReports(storeId, postId, id, { reason: REPORT_REASON });
    showToast(reportedText);
  }

  return {
    list,
    comments: list.rows,
    busy: list.isLoading || list.isLoadingMore || adding.isSending || updating.isSending || callsUnderWay > 0,
    newText,
    setNewText,
    add,
    editing,
    edit: ({ postCommentsId, comment }: TimeLineComment) => setEditing({ id: postCommentsId, text: comment }),
    setEditText: (text: string) => setEditing((now) => now && { ...now, text }),
    cancelEditing: () => setEditing(undefined),
    update,
    remove: ({ postCommentsId }: TimeLineComment) => showBusyDuring(remove(postCommentsId)),
    report: ({ postCommentsId }: TimeLineComment) => showBusyDuring(report(postCommentsId)),
  };
}
