/** Runs in the page: finds the texts of the top scene or popup that do not fit their place. */

/** Glyphs leave some of their line empty. */
const slack = 3;

/**
 * One line as laid out, not one text: a wrapped text gives several, all with the same `text` but
 * each with its own box.
 */
interface Line {
  text: string;
  element: HTMLElement;
  box: DOMRect;
}

const ancestorsOf = (element: HTMLElement): HTMLElement[] =>
  element.parentElement ? [element, ...ancestorsOf(element.parentElement)] : [element];

function shownLines(): Line[] {
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[inert], [aria-hidden=true]');
  // The last visible popup in document order counts as the top one; with none open, the whole body
  // is searched.
  const top = [...document.querySelectorAll('[aria-modal]')].filter(isShown).at(-1) ?? document.body;
  const walker = document.createTreeWalker(top, NodeFilter.SHOW_TEXT);
  const lines: Line[] = [];
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const element = node.parentElement!;
    if (!node.textContent?.trim() || !isShown(element)) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    for (const box of range.getClientRects()) lines.push({ text: element.textContent.slice(0, 40), element, box });
  }
  return lines;
}

/** What can be scrolled into view is not cut, and neither is what lies wholly outside, like the next page of a pager. */
function isCut({ element, box }: Line): boolean {
  // These stay set while the walk goes outwards, so a frame outside a scroller no longer counts as
  // cutting along that axis.
  let [scrollsX, scrollsY] = [false, false];
  return ancestorsOf(element).some((frame) => {
    const { overflowX, overflowY } = getComputedStyle(frame);
    scrollsX ||= /auto|scroll/.test(overflowX);
    scrollsY ||= /auto|scroll/.test(overflowY);
    const { left, right, top, bottom } = frame.getBoundingClientRect();
    // An edge must lie more than `slack` inside the text at both ends. For text from 100 to 200,
    // an edge at 190 cuts, while 198 or 250 does not.
    const crosses = (edge: number, from: number, to: number) => from + slack < edge && edge < to - slack;
    const isCutAtSide = crosses(left, box.left, box.right) || crosses(right, box.left, box.right);
    const isCutAtEnd = crosses(top, box.top, box.bottom) || crosses(bottom, box.top, box.bottom);
    return (
      (!scrollsX && overflowX !== 'visible' && isCutAtSide) || (!scrollsY && overflowY !== 'visible' && isCutAtEnd)
    );
  });
}

/**
 * Gives the nearest scrolling frame, or undefined; two lines without one count as sharing it.
 */
const scrollerOf = ({ element }: Line) =>
  ancestorsOf(element).find((frame) => /auto|scroll/.test(getComputedStyle(frame).overflow));

function overlap(one: Line, other: Line): boolean {
  const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
  const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
  // Lines of one element never count, nor do lines in different scrollers, since scrolling changes
  // how those lie. Height gets double slack: an overlap of 6 pixels passes, 7 is reported.
  return one.element !== other.element && width > slack && height > 2 * slack && scrollerOf(one) === scrollerOf(other);
}

function findMisfits(): string[] {
  const lines = shownLines();
  // Looks only at later lines, so no pair is met twice, and names just the first overlap. A cut
  // line is reported as cut alone.
  const misfits = lines.flatMap((line, index) => {
    if (isCut(line)) return [`cut: "${line.text}"`];
    const other = lines.slice(index + 1).find((one) => overlap(line, one) && !isCut(one));
    return other ? [`overlap: "${line.text}" and "${other.text}"`] : [];
  });
  // Several lines of one wrapped text can give the same message, which is kept once.
  return [...new Set(misfits)];
}

Object.assign(window, { findMisfits });
