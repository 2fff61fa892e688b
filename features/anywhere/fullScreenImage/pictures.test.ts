/*
 * Checks the two pure helpers behind the picture screen: the name for saving and the size for
 * drawing.
 */
import { fittedSize } from './fittedSize';
import { pictureFileName } from './pictureFileName';

// Query and fragment go first, so their slashes do not count. A good name stays encoded; %2E%2e
// decodes to two dots and 100%.png cannot be decoded, so both give the fixed name.
test.each([
  ['https://host.example/a/b/cat.png?size=1/2#x/y', 'cat.png'],
  ['https://host.example/%EC%82%AC%EC%A7%84.jpg', '%EC%82%AC%EC%A7%84.jpg'],
  ['https://host.example', 'picture.jpg'],
  ['https://host.example/a/', 'picture.jpg'],
  ['https://host.example/a/..', 'picture.jpg'],
  ['https://host.example/a/%2E%2e', 'picture.jpg'],
  ['https://host.example/..%2F..%2Fdatabases%2Fstore.db', 'picture.jpg'],
  ['https://host.example/..%5Cstore.db', 'picture.jpg'],
  ['https://host.example/cat%00.png', 'picture.jpg'],
  ['https://host.example/100%.png', 'picture.jpg'],
])('%s is saved as %s', (address, name) => {
  expect(pictureFileName(address)).toBe(name);
});

// The first scale is capped at 1, the second is 0.2, and a box without a height changes nothing.
test.each([
  [
    { width: 400, height: 300 },
    { maxWidth: 1000, maxHeight: 2000 },
    { width: 400, height: 300 },
  ],
  [
    { width: 2000, height: 1000 },
    { maxWidth: 400, maxHeight: 800 },
    { width: 400, height: 200 },
  ],
  [{ width: 2000, height: 1000 }, { maxWidth: 400 }, { width: 2000, height: 1000 }],
])('a picture of %j in %j is drawn at %j', (picture, box, drawn) => {
  expect(fittedSize(picture, box)).toEqual(drawn);
});
