/*
 * Pins down the rules of a draft that need no screen or server: which text yields a link, when a
 * draft may be posted, and what goes into the request body. The draft cases spread their changes
 * over one blank draft, so each shows just the field it is about.
 */
import { canPost, draftOf, hiringComplaint, postBodyOf, typedLink } from './postDraft';

const blank = draftOf();
const picked = 'data:image/jpeg;base64,/9j/4AAQ';

// The first text has an address but no space or line break at its end, so the word still counts as
// unfinished. In the last one the colon is allowed by the pattern and 'call' fits as an ending of
// two to four letters.
test.each([
  ['see a.example.com', undefined],
  ['no address here ', undefined],
  ['see shop.co.kr/menu?day=1 ', 'https://www.shop.co.kr/menu?day=1'],
  ['WWW.shop.com\n', 'https://WWW.shop.com'],
  ['http://first.com and second.com ', 'http://first.com'],
  ['javascript:alert.call ', 'https://www.javascript:alert.call'],
])('the link in %j is %s', (text, link) => {
  expect(typedLink(text)).toBe(link);
});

test('a post needs words or a photo, a hiring post first a title and then a photo', () => {
  expect(
    [{}, { content: ' \n' }, { content: 'a' }, { photo: picked }].map((some) => canPost({ ...blank, ...some })),
  ).toEqual([false, false, true, true]);
  expect(hiringComplaint({ ...blank, photo: picked })).toBe('제목을 입력해주세요.');
  expect(hiringComplaint({ ...blank, title: 'a' })).toBe('사진이 필요한 기능 입니다.');
  expect(hiringComplaint({ ...blank, title: 'a', photo: picked })).toBeUndefined();
});

test('a picked photo is sent with its data; of a stored one nothing is, whatever its address holds', () => {
  const imagesOf = (photo?: string) => postBodyOf({ ...blank, photo }, false).images;
  expect(imagesOf()).toBeNull();
  expect(imagesOf(picked)).toEqual([{ imageType: 'jpeg', imageData: '/9j/4AAQ' }]);
  expect(imagesOf('https://pictures.example/unsafe/a,b;c.jpg')).toEqual([{ imageType: '' }]);
});

test('only a hiring post is for everybody', () => {
  const readersOf = (isHiring: boolean) => postBodyOf({ ...blank, readRoles: ['EMPLOYEE'] }, isHiring).readRoles;
  expect([false, true].map(readersOf)).toEqual([['EMPLOYEE'], ['PUBLIC_VONTREL', 'STAFF_APP_NOTICE']]);
});
