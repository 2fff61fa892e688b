/*
 * Loads each type face, draws four characters with it one by one, and expects every one of them to
 * leave ink.
 */
import { openTourScene, prepareJourneys } from '../../app';

prepareJourneys();

test.each(['NanumSquare_acR', 'NanumSquare_acB'])('%s leaves no blank for a rare syllable', async (family) => {
  const page = await openTourScene('salesHome');
  const font = `32px ${family}`;
  // Fails for a face that this machine does not have, which is then passed over.
  await page.evaluate((name) => document.fonts.load(name, '김').then(Boolean, Boolean), font);
  await page.waitForFunction(() => document.fonts.status === 'loaded');
  const blanks = await page.evaluate(
    (name) =>
      ['김', '퀜', '똠', '•'].filter((character) => {
        // A new canvas is transparent, with all its bytes 0. A character for which nothing is
        // drawn leaves it so, and is kept as a blank.
        const pen = new OffscreenCanvas(40, 40).getContext('2d')!;
        pen.font = name;
        pen.fillText(character, 0, 32);
        return !pen.getImageData(0, 0, 40, 40).data.some(Boolean);
      }),
    font,
  );
  expect(blanks).toEqual([]);
});
