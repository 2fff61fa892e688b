/** The maker's blog. The three modules read it by category; the sales module names none. */
import { open } from '../endpoint';
import { poster } from '../posters';

/**
 * The id is the index, so the picture endpoint can find a post by position. A post inserted in the
 * middle changes the addresses of those after it.
 */
const posts = [
  { category: '525', title: ['주휴수당,', '이렇게 계산하세요'] },
  { category: '525', title: ['근로계약서에', '꼭 들어갈 다섯 가지'] },
  { category: '525', title: ['첫 직원을 뽑았다면', '4대 보험부터'] },
  { category: '72', title: ['부가세 신고 전', '확인할 것들'] },
  { category: '72', title: ['세금계산서,', '언제까지 발행할까'] },
  { category: '72', title: ['현금 흐름을', '한눈에 보는 법'] },
  { category: null, title: ['첫 통화 30초가', '계약을 만든다'] },
  { category: null, title: ['놓친 고객에게', '다시 전화하는 법'] },
  { category: null, title: ['영업 일지,', '짧게 잘 쓰기'] },
].map((post, id) => ({ ...post, id }));

/**
 * An absent `categories` reads as null and so matches exactly the posts whose category is null. A
 * picture id without a post still gets a poster, with an empty title.
 */
export const blogEndpoints = [
  open('GET', '/wp-json/wp/v2/posts', ({ query }) =>
    posts
      .filter(({ category }) => category === query.get('categories'))
      .map(({ id }) => ({
        yoast_head_json: { og_image: [{ url: `{web}/blog/${id}/picture` }], og_url: `{web}/blog/${id}` },
      })),
  ),
  open('GET', '/blog/:id/picture', ({ ids }) => poster(Number(ids.id) || 0, posts[Number(ids.id)]?.title ?? [])),
];
