/** The arithmetic of zooming into a picture that stands in a box. */

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Size {
  width: number;
  height: number;
}

/** How the box's content is drawn: scaled about the middle of the box, then moved. */
export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export const unzoomed: Zoom = { scale: 1, x: 0, y: 0 };
const largestScale = 5;

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high);

/** On one axis, the move nearest to the wanted one at which the picture fills the box or, when smaller, lies inside it. */
function keepMove(wanted: number, scale: number, box: number, start: number, length: number): number {
  const middle = box / 2;
  const toStart = -middle - scale * (start - middle);
  const toEnd = middle - scale * (start + length - middle);
  return length * scale > box ? between(toEnd, wanted, toStart) : between(toStart, 0, toEnd);
}

/** The zoom that comes closest to the wanted one without letting the picture's edges into the box. */
export function keepInBox({ scale: wantedScale, x, y }: Zoom, box: Size, picture: Rectangle): Zoom {
  const scale = between(1, wantedScale, largestScale);
  return {
    scale,
    x: keepMove(x, scale, box.width, picture.x, picture.width),
    y: keepMove(y, scale, box.height, picture.y, picture.height),
  };
}

/** Scales by a factor so that what is under the given point of the box stays there. */
export function zoomAt({ scale, x, y }: Zoom, factor: number, point: { x: number; y: number }, box: Size): Zoom {
  const newScale = between(1, scale * factor, largestScale);
  const growth = newScale / scale;
  const moveFor = (place: number, middle: number, move: number) => place - middle - (place - middle - move) * growth;
  return { scale: newScale, x: moveFor(point.x, box.width / 2, x), y: moveFor(point.y, box.height / 2, y) };
}
