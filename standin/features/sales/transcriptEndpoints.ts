/** Transcripts of recorded calls, and their corrections. */
import { refuse, signed, type Call } from '../../endpoint';
import { nameOf } from './book';
import { utterancesOf } from './conversation';
import { bookOf, findEntry, recordPath } from './lookups';

/**
 * Answers only for a record that fits the path and whose transcript status is 2. The transcript is
 * made on the first request and then kept by record id, so labels and corrections change the same
 * object that later calls read.
 */
function transcriptOf(call: Call) {
  const { record, durationSecond } = findEntry(call) ?? {};
  if (record?.recordId !== Number(call.ids.recordId) || record.transcriptStatus !== 2)
    refuse(4404, '녹취록을 찾을 수 없습니다.');
  return (call.world.sales.transcripts[record.recordId] ??= {
    speakerLabel: null,
    items: utterancesOf(durationSecond ?? 0),
    langCodes: ['ko-KR', 'en-US'],
  });
}

/** Gives a voice to a member of staff, or without one to the customer. */
function label(call: Call) {
  const transcript = transcriptOf(call);
  const { key, userId } = call.body;
  if (!transcript.items?.some(({ speaker }) => speaker === key)) refuse(4400, '화자를 찾을 수 없습니다.');
  const before = transcript.speakerLabel;
  const others = before?.keys.filter((other) => other !== key) ?? [];
  if (userId === null) {
    // Only this voice is taken out, and the name stays for the others. Without an earlier label it
    // remains null.
    transcript.speakerLabel = before && { ...before, keys: others };
  } else {
    const user = bookOf(call).users.find((one) => one.userId === userId);
    const userName = user ? nameOf(user) : (findEntry(call)?.createdUserName ?? '');
    // There is one label per transcript, so all its keys share one person. Giving spk_0 to B after
    // spk_1 went to A leaves both voices with B.
    transcript.speakerLabel = { keys: [...others, key], userName, userId };
  }
  return { response: transcript.speakerLabel };
}

/** Chooses one of the alternatives; a typed text becomes a further one. */
function correct(call: Call) {
  const { startTime, index, transcript } = call.body;
  const utterance = transcriptOf(call).items?.find((item) => item.startTime === startTime);
  if (!utterance || (index !== undefined && !utterance.contents[index])) refuse(4404, '대화를 찾을 수 없습니다.');
  // push returns the new length, so with two alternatives before, the typed text is number 3 - 1 =
  // 2.
  const chosen = index ?? utterance.contents.push({ transcript, select: true }) - 1;
  // Sets the mark on every alternative, which keeps exactly one selected.
  utterance.contents.forEach((alternative, place) => (alternative.select = place === chosen));
  return { response: utterance };
}

export const transcriptEndpoints = [
  signed('GET', `${recordPath}/transcript`, (call) => ({ response: transcriptOf(call) })),
  signed('POST', `${recordPath}/transcript/label`, label),
  signed('PUT', `${recordPath}/transcript`, correct),
];
