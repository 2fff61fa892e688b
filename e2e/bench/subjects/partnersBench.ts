/*
 * Describes two paged lists of one store, its clients and its products, for twentiethPage to
 * measure. Each reply is made from the page number alone, and the row to look for comes from the
 * same helpers, so the two agree.
 */
import { twentiethPage, type Measurement } from '../measure';

/**
 * Pages share no ids: page 2 holds 20 to 29, and its first row is "Name 0020".
 */
const idsOf = (page: number) => Array.from({ length: 10 }, (_, index) => page * 10 + index);
const nameOf = (id: number) => `Name ${String(id).padStart(4, '0')}`;
const firstRow = (page: number) => nameOf(page * 10);

export const partnersBench: Measurement[] = [
  twentiethPage({
    what: 'Clients',
    scene: 'costClient',
    method: 'GET',
    path: '/v1/expense/stores/102/companies',
    reply: (page) => ({
      response: idsOf(page).map((id) => ({
        companyId: id,
        companyName: nameOf(id),
        bizNumber: { registrationNumber: '5558100001' },
        ownerName: '김도윤',
        bizInfo: { address: '서울특별시 마포구 새솔로 30 2층' },
      })),
    }),
    firstRow,
  }),
  twentiethPage({
    what: 'Products',
    scene: 'costProduct',
    method: 'GET',
    path: '/v1/expense/stores/102/products',
    reply: (page) => ({
      response: idsOf(page).map((id) => ({ productId: id, productName: nameOf(id), amount: 26_400, unit: 'EA' })),
    }),
    firstRow,
  }),
];
