/*
 * Covers the way from stored record to form and back, and the rule for a complete form.
 */
import type { ExpenseBusinessInfo } from '../../service/business';
import { formOf, isComplete, recordOf } from './businessForm';

const stored: ExpenseBusinessInfo = {
  type: 'COOPERATION',
  storeName: '한빛카페',
  ownerName: '한가람',
  registrationNumber: '1234567890',
  dependentBusinessNumber: '',
  bizType: '음식점업',
  classification: '커피',
  address: '새솔로 21 1층',
  managerName: '이담당',
  contact: '',
  phone: '01055500100',
  email: 'owner@kelvo.example',
};

test('a stored record goes back as it is shown, and saving it again changes nothing more', () => {
  const saved = recordOf(formOf(stored));
  // The numbers gain their hyphens, the address ends in the blank before an empty detail line, and
  // the empty contact is filled from the phone.
  expect(saved).toEqual({
    ...stored,
    registrationNumber: '123-45-67890',
    address: '새솔로 21 1층 ',
    contact: '010-5550-0100',
    phone: '010-5550-0100',
  });
  // A second round must be stable, which holds because formOf trims the address before recordOf
  // adds the blank again.
  expect(recordOf(formOf(saved))).toEqual(saved);
});

test('a record without a type is a sole proprietor', () => {
  expect(recordOf(formOf({ ...stored, type: undefined })).type).toBe('SOLE');
});

test('all but the dependent number and the detail line are needed, and the detail line is no address', () => {
  const form = formOf(stored);
  expect(isComplete(form)).toBe(true);
  const needed = 'name registrationNumber ownerName address bizType classification managerName phone email'.split(' ');
  // The detail line is filled here so that emptying the address must fail by itself.
  expect(needed.filter((field) => isComplete({ ...form, addressDetail: '2층', [field]: '' }))).toEqual([]);
});
