/*
 * Checks the zoom arithmetic by where things end up in a box of 400 by 800. The limits are tested
 * by asking keepInBox for far too large moves and computing where the picture's edges are then
 * drawn. For zoomAt, the point of the content under the fingers is compared before and after.
 */
import { keepInBox, unzoomed, zoomAt } from './pinchZoom';

const box = { width: 400, height: 800 };

/** Where an edge of the picture is drawn in the box. */
const drawn = (place: number, middle: number, scale: number, move: number) => middle + scale * (place - middle) + move;

test.each([
  ['in the middle', { x: 0, y: 300, width: 400, height: 200 }],
  ['a third of the way down', { x: 0, y: 200, width: 400, height: 200 }],
  ['taller than the box', { x: 0, y: 0, width: 400, height: 2000 }],
])('every part of a picture %s can be reached, and nothing beyond it', (_place, picture) => {
  const bottom = picture.y + picture.height;
  // At scale 5 a height of 200 becomes 1000, more than the box's 800, so each picture can cover
  // the box and stops with its edge on the box's edge.
  const upTo = keepInBox({ scale: 5, x: 1e5, y: 1e5 }, box, picture);
  expect(drawn(picture.x, 200, 5, upTo.x)).toBeCloseTo(0);
  expect(drawn(picture.y, 400, 5, upTo.y)).toBeCloseTo(0);
  const downTo = keepInBox({ scale: 5, x: -1e5, y: -1e5 }, box, picture);
  expect(drawn(picture.x + picture.width, 200, 5, downTo.x)).toBeCloseTo(400);
  expect(drawn(bottom, 400, 5, downTo.y)).toBeCloseTo(800);
});

test('a picture smaller than the box stays in its place, and no zoom makes it smaller', () => {
  const picture = { x: 0, y: 200, width: 400, height: 200 };
  // The scale of 0.3 is raised to 1; at that size the picture fits, so the wanted moves give way
  // to 0.
  expect(keepInBox({ scale: 0.3, x: 50, y: -90 }, box, picture)).toEqual(unzoomed);
});

test('what lies under the fingers stays under them', () => {
  const point = { x: 100, y: 250 };
  const before = { scale: 1.5, x: 20, y: -30 };
  const after = zoomAt(before, 2, point, box);
  // Before, (250 - 400 + 30) / 1.5 = -80; after, y is 90 and (250 - 400 - 90) / 3 = -80.
  const contentAt = (zoom: typeof before) => (point.y - 400 - zoom.y) / zoom.scale;
  expect(after.scale).toBe(3);
  expect(contentAt(after)).toBeCloseTo(contentAt(before));
});
