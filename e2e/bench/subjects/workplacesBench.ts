/*
 * Measures the list of workplaces, its search field and the results of finding a workplace by
 * name. The first two share one generated reply, spread into each with its own row or title; the
 * third has a path and reply of its own.
 */
import { firstRows, inLongList, timeToAnswer, type LongList, type Measurement } from '../measure';

const workplaces: LongList = {
  what: 'Workplaces',
  scene: 'mainStoreList',
  method: 'GET',
  path: '/api/v3/store/owner/newlist',
  sizes: [10, 3000],
  // Each workplace sits alone in its group, so there are as many groups as workplaces.
  reply: (size) => ({
    store_module_list: Array.from({ length: size }, (_, index) => ({
      store_group_id: index + 1,
      store_list: [
        {
          store_id: index + 1,
          store_name: `Workplace ${index + 1}.`,
          store_reg_num: '',
          role_id: 4,
          module_type: 'HR',
        },
      ],
    })),
  }),
};

/**
 * The search text is filled in at one stroke. "e 3." is part of "Workplace 3." but not of
 * "Workplace 13.", so one name contains it at either size.
 */
export const workplacesBench: Measurement[] = [
  firstRows({ ...workplaces, firstRow: 'Workplace 1.' }),
  inLongList({ ...workplaces, what: 'Workplaces: a key in the search' }, (page) =>
    timeToAnswer(page, () => page.getByRole('textbox').fill('e 3.')),
  ),
  firstRows({
    what: 'Workplaces found by name',
    scene: 'storeSearch:found',
    method: 'POST',
    path: '/api/v3/store/findStore',
    sizes: [10, 1000],
    reply: (size) => ({
      storeList: Array.from({ length: size }, (_, index) => ({
        store_db_id: index + 1,
        name: `Found ${index + 1}.`,
        address: '서울특별시 마포구',
      })),
    }),
    firstRow: 'Found 1.',
  }),
];
