/*
 * Checks how profileViewOf turns raw server fields into shown values, and how homepageAddress
 * completes an address. Each table row gives a few known fields and the part of the view they
 * decide, and toMatchObject ignores the rest.
 */
import type { StoreProfileDetail } from '#/api/clients/profile';
import { homepageAddress, profileViewOf } from './profileView';

/**
 * The cast lets a row leave out all fields it is not about; profileViewOf then reads them as
 * missing.
 */
const viewOf = (known: Partial<StoreProfileDetail>) => profileViewOf(known as StoreProfileDetail);
/**
 * The point expected when a coordinate is 0 or blank, even if the other one is usable.
 */
const cityHall = { latitude: 37.564362, longitude: 126.977011 };

test.each([
  [{ cityName: '세종시', cityDetail: '조치원읍' }, { addressLine: '세종시' }],
  [{ cityName: '서울', cityDetail: '중구' }, { addressLine: '서울 중구' }],
  [{ storeProfileViews: 1_000_000 }, { views: '1,000,000' }],
  [{ contractEnabled: true }, { tags: [{ isChecked: false }, { isChecked: true }, { isChecked: false }] }],
  [{ payslipEnabled: true }, { tags: [{ isChecked: false }, { isChecked: false }, { isChecked: true }] }],
  [{ latitude: '35.1', longitude: 129 }, { point: { latitude: 35.1, longitude: 129 } }],
  [{ latitude: 0, longitude: 129 }, { point: cityHall }],
  [{ latitude: '35.1', longitude: '' }, { point: cityHall }],
  [{ storeProfileId: 'my_shop', nickId: 'n1' }, { publicAddress: expect.stringMatching(/\/my_shop$/) }],
  [{ storeProfileId: '', nickId: 'n1' }, { publicAddress: expect.stringMatching(/\/n1$/) }],
])('a profile with %j', (known, shown) => {
  expect(viewOf(known)).toMatchObject(shown);
});

test('a homepage is only ever opened as a web page', () => {
  expect(['http://a.kr', 'a.kr', 'javascript:alert(1)'].map(homepageAddress)).toEqual([
    'http://a.kr',
    'https://a.kr',
    'https://javascript:alert(1)',
  ]);
});
