/*
 * Checks how a picture reference becomes something an image can draw, and which pixel size the
 * resizing address asks for. The first table fixes the address format; the second then builds its
 * expected addresses with the same function.
 */
import { PixelRatio, type ImageRequireSource } from 'react-native';
import { IMAGE_RESIZE_HOST } from '#/core/configuration';
import { ImageAssets } from '#/ui/images';
import { pictureSource, type PictureReference } from './pictureSource';
import { resizeAddress } from './resizeAddress';

// The ratio is rounded up before it multiplies: 2.625 becomes 3, and 40 points become 120 pixels.
it.each([
  [1.5, '80x80'],
  [2, '80x80'],
  [2.625, '120x120'],
  [3.5, '160x160'],
])('a pixel ratio of %s asks for %s', (ratio, size) => {
  const address = resizeAddress('img.test', 'profile/2021/a.jpg', 40, 40, ratio);
  expect(address).toBe(`https://img.test/unsafe/${size}/profile/2021/a.jpg`);
});

describe('the picture of a person', () => {
  // Reads the pixel ratio of the test environment, so the cases hold whatever it is.
  const resized = (path: string) => ({ uri: resizeAddress(IMAGE_RESIZE_HOST, path, 40, 40, PixelRatio.get()) });
  // The `width` key is what marks this record as packaged; without it the `uri` would be sent for
  // resizing.
  const browserPicture = { uri: '/assets/icon.png', width: 40, height: 40 };
  it.each<[string, PictureReference, unknown]>([
    ['a full address', { uri: 'https://a.kr/profile/1.jpg' }, { uri: 'https://a.kr/profile/1.jpg' }],
    ['a storage path', { uri: 'profile/1.jpg' }, resized('profile/1.jpg')],
    ['a scheme in capitals', { uri: 'HTTPS://a.kr/1.jpg' }, resized('HTTPS://a.kr/1.jpg')],
    ['a record in a record', { uri: { uri: 'a/1.jpg' } }, { uri: 'a/1.jpg' }],
    ['an empty address', { uri: '' }, ImageAssets.placeholder_profile],
    ['no address', { uri: null }, ImageAssets.placeholder_profile],
    ['a packaged picture of a phone', 7 as ImageRequireSource, 7],
    ['one of a browser', browserPicture as never, browserPicture],
  ])('comes from %s', (_case, source, expected) => {
    expect(pictureSource(source, 40, 40)).toEqual(expected);
  });
});
