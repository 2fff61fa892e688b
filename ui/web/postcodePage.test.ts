/*
 * Checks both ends of the postcode page: what is accepted from its messages, and how texts are
 * written into its script.
 */
import { postcodePage, readSelection } from './postcodePage';

// The object fails too, as its zonecode is a number and not a text.
test.each(['', 'null', '[]', '"04524"', '{"zonecode":4524}', '{', '<script>'])('%j is no address', (text) => {
  expect(readSelection(text)).toBeUndefined();
});

test('takes the known fields of an address, as texts only', () => {
  const posted = {
    zonecode: '04524',
    address: '서울 중구 세종대로 110',
    sido: '서울',
    bname: { toString: 'x' },
    onclick: 'x',
  };
  expect(readSelection(JSON.stringify(posted))).toEqual({
    ...{ zonecode: '04524', address: '서울 중구 세종대로 110', sido: '서울', sigungu: '', bname: '' },
    ...{ roadAddress: '', jibunAddress: '', buildingName: '', apartment: '' },
  });
});

test('no text put into the page ends its script', () => {
  // The one match is the page's own closing tag.
  expect(postcodePage({}, '</script><img src=x>').match(/<\/script>/g)).toHaveLength(1);
});
