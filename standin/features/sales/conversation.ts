/** What is said in a recorded call, as a transcript and as sound. Two voices take turns. */
import type { TranscriptUtterance } from '#/features/sales/service/records';

/**
 * The transcript and the sound both count turns with this, so that the voice heard at a given
 * second is the speaker named there. Turn 3 starts at second 12 in both.
 */
const secondsPerTurn = 4;

/** Each with what else the recogniser thought it heard. */
const lines = [
  ['안녕하세요, 영업팀입니다. 문의 주셔서 전화드렸습니다.', '안녕하세요, 영업팀입니다. 문의 주셔서 전해드렸습니다.'],
  ['네, 정기 납품 단가를 알고 싶어서요.', '네, 전기 납품 단가를 알고 싶어서요.'],
  ['한 달에 어느 정도 물량을 생각하고 계신가요?', '한 달에 어느 정도 분량을 생각하고 계신가요?'],
  ['이백 박스 정도요.', '이 백 박스 정도요.', '이백 박스 정도요.'],
  [
    '그 정도면 할인이 가능합니다. 배송은 월 2회까지 무료이고, 자세한 내용은 견적서에 적어 오늘 안으로 메일로 보내드리겠습니다.',
  ],
  ['배송은 보통 며칠이나 걸리나요?', '배송은 보통 몇 일이나 걸리나요?'],
  ['오전에 주문하시면 다음 날 도착합니다.', '오전에 주문하시면 다음 달 도착합니다.'],
  ['샘플도 받아볼 수 있을까요?'],
  ['그럼요. 화요일에 보내드리겠습니다.', '그럼요. 하요일에 보내드리겠습니다.'],
  ['좋네요. 구매팀 앞으로 부탁드려요.'],
  ['알겠습니다. 받아보시고 편하게 말씀해주세요.'],
  ['OK, 확인하고 다시 연락드릴게요.', '오케이, 확인하고 다시 연락드릴게요.'],
];

/**
 * Rounds up, so 10 seconds give three utterances, at 0, 4 and 8, and zero seconds give none. After
 * the twelfth line the talk starts over. The alternatives are new objects on each call, so a
 * correction to one transcript leaves the others alone.
 */
export function utterancesOf(durationSecond: number): TranscriptUtterance[] {
  return Array.from({ length: Math.ceil(durationSecond / secondsPerTurn) }, (_, turn) => ({
    speaker: `spk_${turn % 2}`,
    startTime: turn * secondsPerTurn,
    contents: lines[turn % lines.length]!.map((transcript, index) => ({ transcript, select: index === 0 })),
  }));
}

const sampleRate = 8000;
const syllablesPerSecond = 4;
const voices = [220, 330];
const melody = [1, 9 / 8, 5 / 4, 3 / 2, 4 / 3, 5 / 4, 9 / 8];

function sampleAt(time: number): number {
  // The last half second of a turn is silent, so 3.6 gives 0 and 4.0 starts the other voice.
  const isPause = time % secondsPerTurn > secondsPerTurn - 0.5;
  if (isPause) return 0;
  const syllable = time * syllablesPerSecond;
  const pitch = voices[Math.floor(time / secondsPerTurn) % 2]! * melody[Math.floor(syllable) % melody.length]!;
  // The first sine swells and fades within each quarter-second syllable. It is zero at both ends,
  // where the pitch jumps, so the jump makes no click.
  return Math.sin(Math.PI * (syllable % 1)) * Math.sin(2 * Math.PI * pitch * time);
}

/** A WAV file, one channel of 16 bits, in which each voice hums its turns. */
export function soundOf(durationSecond: number): Buffer {
  const headerSize = 44;
  const samples = durationSecond * sampleRate;
  const file = Buffer.alloc(headerSize + samples * 2);
  file.write('RIFF', 0);
  // RIFF counts the bytes after this field, hence the total less eight.
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(sampleRate, 24);
  file.writeUInt32LE(sampleRate * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples * 2, 40);
  for (let index = 0; index < samples; index++) {
    // The factor 9000 keeps samples inside the 16-bit range, beyond which writeInt16LE throws.
    file.writeInt16LE(Math.round(sampleAt(index / sampleRate) * 9000), headerSize + index * 2);
  }
  return file;
}
