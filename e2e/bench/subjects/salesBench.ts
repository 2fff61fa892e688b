/*
 * Measures three sales scenes: paging through leads, showing a transcript of 10 or 3000 turns, and
 * drawing while a recording plays. The first two hand generated replies to shared helpers. The
 * third opens the player itself and compares two readings of the running record in window.drawn.
 */
import { reachScene } from '../../tour/reach';
import { firstRows, inNewPage, noteDrawings, twentiethPage, type Measurement } from '../measure';

/**
 * The full stop closes the name: without it, "Lead 1-1" would also be the start of "Lead 1-10".
 */
const leadName = (page: number, place: number) => `Lead ${page}-${place}.`;

const leadPages = twentiethPage({
  what: 'Leads',
  scene: 'salesHistory',
  method: 'GET',
  path: '/v1/sales/sales-stores/*/sales-leads',
  // Fifty leads a page with ids a hundred apart cannot collide: page 2 has 200 to 249.
  reply: (page) => ({
    response: {
      leads: Array.from({ length: 50 }, (_, place) => ({
        salesLeadId: page * 100 + place,
        subject: leadName(page, place),
        tags: [{ tagId: 1, tagName: '견적요청', color: '#007dff' }],
        leadAssignStaffs: [{ name: '서윤슬' }],
        inboundRoute: 'FLOATING',
      })),
    },
  }),
  firstRow: (page) => leadName(page, 0),
});

const longTranscript = firstRows({
  what: 'Transcript',
  scene: 'salesTranscriptDetail:labelled',
  method: 'GET',
  path: '/v1/sales/sales-stores/*/stores/*/leads/*/histories/*/record/*/transcript',
  sizes: [10, 3000],
  reply: (size) => ({
    response: {
      speakerLabel: { keys: ['spk_0'], userName: '서윤슬', userId: 1 },
      langCodes: ['ko-KR'],
      items: Array.from({ length: size }, (_, turn) => ({
        speaker: `spk_${turn % 2}`,
        startTime: turn * 4,
        contents: [
          { transcript: `Utterance ${turn}. 정기 납품 단가를 알고 싶어서요.`, select: true },
          { transcript: '전기 납품 단가를 알고 싶어서요.', select: false },
        ],
      })),
    },
  }),
  firstRow: 'Utterance 0.',
});

const drawingsWhilePlaying: Measurement = (bench) =>
  inNewPage(bench, async (page) => {
    // Comes before the scene opens, so that the first drawing of the list is recorded too; the
    // check for zero below relies on that.
    await noteDrawings(page);
    await reachScene(page, bench.address, 'salesHistoryDetail:player');
    const countAt = async (time: string) => {
      await page.getByText(time, { exact: true }).waitFor();
      return page.evaluate(() => ({
        player: window.drawn.filter((properties) => 'historyItem' in properties).length,
        list: window.drawn.filter((properties) => 'listItem' in properties || 'commentItem' in properties).length,
      }));
    };
    // The counts are running totals, so only the difference between the two clock readings, five
    // seconds apart, belongs to the playing.
    const before = await countAt('00:04');
    const after = await countAt('00:09');
    // A list that is never counted would also give a difference of 0, which is the very result
    // hoped for.
    if (before.list === 0) throw new Error('Drawings of the list are not being counted');
    return {
      what: 'Drawn while a recording plays for 5 seconds',
      unit: 'times',
      first: ['player', after.player - before.player],
      second: ['history', after.list - before.list],
      limit: 0,
    };
  });

export const salesBench: Measurement[] = [leadPages, longTranscript, drawingsWhilePlaying];
