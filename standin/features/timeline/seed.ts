/** What has been written in the café and in the chain. */
import type { ReadRole } from '#/api/clients/posts';
import { hour, minute } from '../../data/calendar';
import { employed } from '../../data/staff';
import type { SharedWorld } from '../../data/world';
import type { Post } from './data';

/**
 * Left out of `people` in `postsOf`, so the owner writes just the posts that name this id and
 * leaves no comments.
 */
const owner = 1001;
const managers: ReadRole[] = ['TOTAL', 'ALL', 'MIDDLE', 'READ_ONLY'];
const everybody: ReadRole[] = [...managers, 'EMPLOYEE'];

/**
 * What a seed has to say of a post; `postsOf` fills in the rest. `commentCount` is turned into
 * that many made-up comments and is not kept on the post.
 */
type Written = Partial<Post> & { content: string; commentCount?: number };

/**
 * Puts the same address in the text and in `linkUri`. `{web}` has no dollar sign, so it stays in
 * both as literal text.
 */
const linking = (text: string, page: string, more?: Partial<Written>): Written => ({
  content: `${text} {web}/articles/${page}.html`,
  linkUri: [`{web}/articles/${page}.html`],
  ...more,
});

const hiring = (title: string, content: string, picture: string): Written => ({
  userId: owner,
  title,
  content,
  readRoles: ['PUBLIC_VONTREL', 'STAFF_APP_NOTICE'],
  imageUri: [`{web}/${picture}`],
});

/** The newest first. */
const cafeNews: Written[] = [
  { userId: 2001, content: '제빙기 청소를 마쳤습니다. 필터는 다음 주에 갈아야 해요.', commentCount: 3 },
  { userId: 2002, ...linking('우유 거품 내는 법이 잘 나와 있어요.', 'milk') },
  {
    userId: owner,
    content:
      '다음 달부터 마감 순서가 바뀝니다. 그라인더를 먼저 비우고, 쇼케이스의 빵은 날짜를 적어 냉동실에 넣어 주세요. 정산은 두 사람이 함께 확인하고, 마지막으로 나가는 분이 가스 밸브와 뒷문을 살펴 주세요. 읽은 분은 확인을 눌러 주세요.',
    commentCount: 24,
  },
  hiring('주말 바리스타를 찾습니다', '토요일과 일요일 오전에 함께 일할 분을 모십니다.', 'shop.jpg'),
  { userId: owner, content: '이번 달 발주는 수요일까지 모아 주세요.', readRoles: managers },
  { userId: 2001, ...linking('지난 행사 안내는 여기 있었어요.', 'gone') },
  hiring('새 원두가 들어왔습니다', '이번 계절에는 산미가 밝은 원두를 볶습니다.', 'articles/beans/picture'),
  hiring('아침 빵 굽는 시간', '매일 일곱 시에 첫 빵이 나옵니다.', 'shop.jpg'),
  hiring('라테 아트 연습하는 날', '목요일 마감 뒤에 함께 연습합니다.', 'articles/milk/picture'),
  hiring('문을 연 지 세 해', '찾아 주신 이웃 여러분, 고맙습니다.', 'shop.jpg'),
  hiring('평일 마감 직원을 찾습니다', '저녁 여섯 시부터 열 시까지입니다.', 'shop.jpg'),
  { userId: 2002, ...linking('<b>굵게</b> 써지나요?', 'markup') },
];

const chores = [
  '재고를 확인했습니다.',
  '냉장고 온도는 정상입니다.',
  '분실물은 계산대 서랍에 있습니다.',
  '택배가 도착했습니다.',
];
const answers = ['확인했습니다.', '고맙습니다!', '내일 제가 이어서 할게요.', '사진도 올려 주실 수 있나요?'];

/**
 * Numbers count down to keep the newest first: with 23, the first is 23 and the last is 1.
 */
const handOvers = (count: number): Written[] =>
  Array.from({ length: count }, (_, index) => ({
    content: `인수인계 ${count - index}: ${chores[index % chores.length]}`,
    commentCount: index % 3,
  }));

/**
 * Expects `written` newest first, since the position alone decides id and age. The store needs an
 * employed member besides the owner, or `someone` has nobody to give.
 */
function postsOf(shared: SharedWorld, storeId: number, written: Written[]): Post[] {
  const staff = Object.values(shared.staff).filter(
    ({ store_id, status }) => store_id === storeId && status === employed,
  );
  const people = staff.map(({ user_id }) => user_id).filter((userId) => userId !== owner);
  const someone = (number: number) => people[number % people.length]!;
  return written.map(({ commentCount = 0, ...known }, place) => {
    // Ids fall with age: the 35 posts of store 101 run from 101035 down to 101001. From 1000 posts
    // on they would run into the next store's range.
    const postId = storeId * 1000 + written.length - place;
    // Gaps widen with the square of the place: 12 minutes, then 2 h 12 min, then 8 h 12 min.
    const age = 12 * minute + place * place * 2 * hour;
    const createdAt = Date.now() - age;
    // Newest first, spread evenly between the post and now: three comments on a post 12 minutes
    // old come 9, 6 and 3 minutes after it.
    const comments = Array.from({ length: commentCount }, (_, index) => ({
      commentId: postId * 100 + commentCount - index,
      userId: someone(place + index + 1),
      createdAt: Math.round(createdAt + (age * (commentCount - index)) / (commentCount + 1)),
      comment: answers[index % answers.length]!,
    }));
    // Posts with their own `readRoles` start without readers. The others get 0, 2, 4, 1, 3 by
    // place, then again from 0, as far as there are people.
    const readers = known.readRoles ? [] : people.slice(0, (place * 2) % 5);
    const usual = { userId: someone(place), readRoles: everybody, title: '', linkUri: [], imageUri: [] };
    // `known` comes last so that what a seed states wins over the usual values.
    return { postId, storeId, createdAt, readers, comments, ...usual, ...known };
  });
}

/** Within a workplace, the newest first. */
export const seedPosts = (shared: SharedWorld): Post[] => [
  ...postsOf(shared, 101, [...cafeNews, ...handOvers(23)]),
  ...postsOf(shared, 201, handOvers(60)),
];
