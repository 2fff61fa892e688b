/*
 * Lists the measurements of staff, beginning with those of two other modules. The staff list adds
 * its first row and a search, both from one generated reply; the search needs at least 99 people,
 * so its sizes start at 100.
 */
import { firstRows, inLongList, timeToShow, type LongList, type Measurement } from '../measure';
import { staffDetailBench } from './staffDetailBench';
import { staffTermsBench } from './staffTermsBench';

const staff: LongList = {
  what: 'Staff',
  scene: 'notifyJoiningStaffWork',
  method: 'POST',
  path: '/api/v3/owner/manageStaff/getStaffList',
  sizes: [100, 3000],
  // As 7919 shares no factor with the sizes used, each number occurs once: for 10 people the order
  // begins 1, 10, 9, 8.
  reply: (size) => ({
    service_type: 1,
    staffList: Array.from({ length: size }, (_, index) => ({
      user_id: index + 1,
      // In no order, as people are taken on.
      user_name: `Person ${String(((index * 7919) % size) + 1).padStart(5, '0')}`,
      profile_img: '',
      role_id: 0,
    })),
  }),
};

export const staffBench: Measurement[] = [
  ...staffDetailBench,
  ...staffTermsBench,
  firstRows({ ...staff, sizes: [10, 3000], firstRow: 'Person 00001' }),
  inLongList({ ...staff, what: 'Staff: search to its row' }, async (page) => {
    const field = page.getByRole('textbox');
    // The text is filled in before timing begins, so only Enter and what follows are measured.
    await field.fill('00099');
    return timeToShow(page, 'Person 00099', () => field.press('Enter'));
  }),
];
