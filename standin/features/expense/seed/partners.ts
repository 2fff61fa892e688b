/** Clients and products to deal with. */
import type { DocumentTaxType } from '#/features/expense/documents/documentValues';
import type { ProductRecord } from '#/features/expense/service/products';
import { nextId, type Books, type Client } from '../books/books';

/**
 * Twelve places and five trades share no factor, so stepping through both at once gives 60
 * different names before one repeats. Keep that when adding to either list.
 */
const places = ['새솔', '가온', '누리', '다솜', '라온', '마루', '바른', '소담', '아람', '온새', '초록', '하람'];
const trades = [
  ['유통', '도매 및 소매업', '식자재'],
  ['호텔', '숙박 및 음식점업', '호텔'],
  ['베이커리', '제조업', '빵류'],
  ['디자인', '서비스업', '시각 디자인'],
  ['빌딩', '부동산업', '임대'],
] as const;
const districts = ['마포구 새솔로', '성동구 가온길', '송파구 누리로', '종로구 다솜길', '강서구 라온로'];
const people = ['김도윤', '이서현', '박지호', '최하은', '정우진', '강수아', '조민재'];

/**
 * Pads with zeros but does not cut: a value longer than `length` stays whole.
 */
const numberOf = (value: number, length: number) => String(value).padStart(length, '0');

/**
 * All but the ids and the store follows from `index`, so the same position describes the same
 * client in any books.
 */
function client(books: Books, index: number): Client {
  const [trade, bizType, classification] = trades[index % trades.length]!;
  // Counts the full runs through the 60 names. Index 60 is in round 1 and becomes '새솔유통 2호점',
  // while round 0 has no suffix.
  const round = Math.floor(index / (places.length * trades.length));
  const companyName = `${places[index % places.length]}${trade}${round ? ` ${round + 1}호점` : ''}`;
  const isCorporation = index % 3 === 0;
  const address = `서울 ${districts[index % districts.length]} ${30 + index * 2}, ${2 + (index % 3)}층`;
  // Each call uses up an id. `place` shifts the name, so the owner and both contacts of one client
  // are three different people.
  const contact = (place: number, department: string) => ({
    companyManagerId: nextId(books, 'other'),
    managerName: people[(index + place) % people.length]!,
    department,
    contact: `02-555-${numberOf(100 + index, 4)}`,
    phone: `010-555${place}-${numberOf(100 + index, 4)}`,
    email: `contact${place}@client${index + 1}.example`,
  });
  // Every fourth client, from index 3, has no bank details: bank code, account number and
  // depositor names are left empty together. The registration number has ten digits: index 0, a
  // corporation, gets 5558100001 and index 1 gets 5551200002.
  return {
    companyId: nextId(books, 'client'),
    storeId: books.storeId,
    corporateType: isCorporation ? 'CORPORATE' : 'SOLE',
    companyName,
    bizNumber: {
      registrationNumber: `555${isCorporation ? 81 : 12}${numberOf(index + 1, 5)}`,
      dependentBusinessNumber: '',
    },
    ownerName: people[index % people.length]!,
    bizInfo: { bizType, classification, address, countryCode: 'KR' },
    billingType: [12, 8, 10, 0][index % 4]!,
    bankCode: ['0088', '0004', '0020', undefined][index % 4],
    accountNum: index % 4 === 3 ? '' : `110555${numberOf(index + 1, 6)}`,
    depositorNames: index % 4 === 3 ? [] : [companyName],
    memo: index % 4 === 0 ? '매월 말일 결제' : '',
    managerList: index % 4 === 0 ? [contact(1, '구매팀'), contact(2, '회계팀')] : [contact(1, '')],
  };
}

/**
 * Indexes start at 0 on each call, so a second call on the same books adds clients of the same
 * names under new ids. Only the new ones are returned.
 */
export function addClients(books: Books, count: number): Client[] {
  const clients = Array.from({ length: count }, (_, index) => client(books, index));
  books.clients.push(...clients);
  return clients;
}

/**
 * The order matters: `addOneOfEach` picks goods by position, for example index 3 for a tax-free
 * purchase, and index 1 gets the recurring plan. Add new goods at the end.
 */
const goods: [name: string, unit: string, price: number, taxType: DocumentTaxType][] = [
  ['하우스 블렌드 원두', 'kg', 32_000, 'VAT'],
  ['원두 정기배송', '월', 240_000, 'VAT'],
  ['수출용 드립백', 'BOX', 54_000, 'ZERO'],
  ['커피 생두', 'kg', 14_500, 'FREE'],
  ['디카페인 원두', 'kg', 41_000, 'VAT'],
  ['콜드브루 원액', 'L', 18_000, 'VAT'],
  ['드립백 선물세트', 'SET', 26_400, 'VAT'],
  ['버터 크루아상', 'EA', 3_200, 'VAT'],
  ['통밀 식빵', 'EA', 5_500, 'VAT'],
  ['케이터링 커피', '회', 180_000, 'VAT'],
  ['바닐라 시럽', '병', 12_000, 'VAT'],
  ['종이컵 13온스', 'BOX', 46_000, 'VAT'],
  ['머신 점검', '회', 90_000, 'VAT'],
  ['바리스타 교육', '시간', 70_000, 'VAT'],
  ['흰 우유', 'L', 2_700, 'FREE'],
  ['에티오피아 원두', 'kg', 48_000, 'VAT'],
  ['핸드드립 세트', 'SET', 58_000, 'VAT'],
  ['수출용 캡슐커피', 'BOX', 63_000, 'ZERO'],
  ['생딸기', 'kg', 16_000, 'FREE'],
  ['콜롬비아 원두', 'kg', 37_000, 'VAT'],
  ['수제 레몬청', '병', 15_000, 'VAT'],
  ['로고 텀블러', 'EA', 22_000, 'VAT'],
  ['치즈 케이크', '판', 34_000, 'VAT'],
];

export const seededProductImage = 'products/beans.svg';

function product(books: Books, index: number): ProductRecord {
  const [name, unit, amount, taxType] = goods[index % goods.length]!;
  // There are 23 goods, so index 23 starts over as '하우스 블렌드 원두 2호' at 32,500, which is 500 more
  // per round.
  const round = Math.floor(index / goods.length);
  // The note and the recurring plan are tied to the index itself, not to its place in the list.
  // Repeats in later rounds have neither, so at most one product per call has a plan. The image
  // depends on the name and so does come back.
  return {
    productId: nextId(books, 'product'),
    storeId: books.storeId,
    taxType,
    productName: round ? `${name} ${round + 1}호` : name,
    unit,
    amount: amount + round * 500,
    note: index === 0 ? '주문 후 로스팅' : '',
    productImage: name.includes('원두') ? seededProductImage : null,
    manufacturer: index % 2 === 0 && /원두|드립/.test(name) ? '한빛 로스터리' : '',
    recurringPlan:
      index === 1
        ? {
            recurringPlanId: nextId(books, 'other'),
            planName: '월간 원두 구독',
            planCode: 'BEAN-M',
            planCycle: 'MONTHLY',
            planType: 'MATURITY_TERMINATION',
            planCycleCount: 12,
            planFreeTrialDay: 7,
            planSetupFee: 30_000,
            planAmount: amount,
            note: '',
          }
        : null,
  };
}

/**
 * Like `addClients`, it counts from 0 on each call and returns only what it added.
 */
export function addProducts(books: Books, count: number): ProductRecord[] {
  const products = Array.from({ length: count }, (_, index) => product(books, index));
  books.products.push(...products);
  return products;
}
