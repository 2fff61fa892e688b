import { act } from '@testing-library/react-native';
import { hold } from '#/testing/heldCall';
import { renderSceneHook } from '#/testing/scene';
import { toHistoryItem } from '../historyItem';
import { changeTranscript, fetchTranscriptInfo, saveSpeakerLabel } from '../service/SalesService';
import { useCorrection } from './useCorrection';
import { useTranscript } from './useTranscript';

jest.mock('../service/SalesService');
const fetchTranscript = jest.mocked(fetchTranscriptInfo);

const historyItem = toHistoryItem({ storeId: 1, leadId: 2, historyId: 3, createdUserId: 7, createdUserName: '서윤슬' });
const said = (startTime: number, text: string) => ({
  speaker: 'spk_1',
  startTime,
  contents: [{ transcript: text, select: true }],
});
const transcript = (keys: string[], ...texts: string[]) => ({
  speakerLabel: { keys, userName: '서윤슬', userId: 7 },
  items: texts.map((text, turn) => said(turn, text)),
  langCodes: [],
});

/** The last correction has changed the first text and given the voice to the member of staff. */
const corrected = transcript(['spk_1'], 'new', 'other');

/** The screen as that correction closes, with its transcript still loading. */
async function openAfterCorrection() {
  fetchTranscript.mockReset().mockResolvedValueOnce(transcript([], 'old', 'other'));
  const screen = await renderSceneHook(() => useTranscript(historyItem));
  const answer = hold(fetchTranscript);
  await act(async () => screen.current.reloadQuietly());
  return { screen, answer };
}

it('begins a correction with what the last one has changed, though that is still loading', async () => {
  const { screen, answer } = await openAfterCorrection();
  const [first] = screen.current.utterances;
  fetchTranscript.mockResolvedValueOnce(corrected);
  await act(async () => screen.current.edit(first!));
  await answer(corrected);

  const { speakerLabel, editedUtterance } = screen.current;
  const correction = { speakerLabel, selectedItem: editedUtterance!, leadItem: { salesLeadId: 2 }, historyItem };
  const form = await renderSceneHook(() => useCorrection({ ...correction, modifyTranscription: () => {} }));
  await act(async () => form.current.save());
  expect(jest.mocked(changeTranscript).mock.lastCall?.at(-1)).toEqual({ startTime: 0, index: 0, transcript: 'new' });
  expect(jest.mocked(saveSpeakerLabel).mock.lastCall?.at(-1)).toEqual({ key: 'spk_1', userId: 7 });
});

it('waits under the veil for the transcript, and begins the correction that was pressed last', async () => {
  const { screen } = await openAfterCorrection();
  const [first, second] = screen.current.utterances;
  fetchTranscript.mockRejectedValueOnce('no network');
  await act(async () => screen.current.edit(first!));
  expect(screen.current).toMatchObject({ isBusy: false, isEditorShown: false });

  const answers = [hold(fetchTranscript), hold(fetchTranscript)];
  await act(async () => {
    void screen.current.edit(first!);
    void screen.current.edit(second!);
  });
  expect(screen.current).toMatchObject({ isBusy: true, isEditorShown: false });
  for (const answer of answers) await answer(corrected);
  expect(screen.current).toMatchObject({ isBusy: false, isEditorShown: true, editedUtterance: { startTime: 1 } });
});
