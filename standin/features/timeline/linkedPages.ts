/** Pages of other sites that posts link to: two friendly ones, a hostile, a huge and an endless one. Any other is gone. */
import { EndlessReply, FileReply, open } from '../../endpoint';
import { poster } from '../../posters';

/**
 * The name must be the page's key in pages, since both addresses lead back to the routes below.
 */
const describing = (name: string, title: string, description: string) => ({
  title,
  description,
  image: `{web}/articles/${name}/picture`,
  url: `{web}/articles/${name}.html`,
});

/**
 * The outer key is the name in the address, and each inner key becomes an og: property of the
 * page. The order counts as well, because the picture route hands a page's place to poster.
 */
const pages: Record<string, Record<string, string>> = {
  milk: describing('milk', '고운 우유 거품 만들기', '온도와 각도만 알면 누구나 할 수 있습니다.'),
  beans: describing('beans', '원두를 고르는 법', '볶은 날짜부터 살펴보세요.'),
  huge: describing('huge', '아주 긴 글', '끝까지 읽을 필요는 없습니다.'),
  endless: describing('endless', '끝나지 않는 글', '읽어도 읽어도 남아 있습니다.'),
  markup: {
    title: '<img src=x onerror=alert(1) 수상한 제목',
    image: 'javascript:alert(1)',
    url: 'javascript:alert(1)',
  },
};

const html = 'text/html;charset=UTF-8';

export const linkedPageEndpoints = [
  open('GET', '/articles/:name/picture', ({ ids }) => {
    // An unknown name gives -1, which is raised to 0, so it still gets a picture, though without a
    // title. The markup page has no description and goes untitled too.
    const place = Object.keys(pages).indexOf(ids.name!);
    return poster(Math.max(place, 0), [Object.values(pages)[place]?.description ? pages[ids.name!]!.title! : '']);
  }),
  open('GET', '/articles/:file', ({ ids }) => {
    // The ending is optional: milk and milk.html give the same page.
    const name = ids.file!.replace(/\.html$/, '');
    // Own keys alone count, so a name that each object inherits, such as constructor, is answered
    // with 404.
    if (!Object.hasOwn(pages, name)) return new FileReply(html, '<h1>404</h1>', 404);
    const tags = Object.entries(pages[name]!).map(
      ([tag, content]) => `<meta property="og:${tag}" content="${content}">`,
    );
    const head = `<!DOCTYPE html><html><head>${tags.join('')}</head><body>`;
    const text = '<p>읽을거리가 여기에 있습니다.</p>';
    // The endless page gets its opening and a piece of 2000 paragraphs, and no closing tags.
    if (name === 'endless') return new EndlessReply(html, head, text.repeat(2000));
    // A paragraph takes 46 bytes in UTF-8, so the huge page comes to about 9.2 MB; the others have
    // three paragraphs.
    return new FileReply(html, `${head}${text.repeat(name === 'huge' ? 200_000 : 3)}</body></html>`);
  }),
];
