/** People: who signs in, and who works in the workplaces. All of them are made up. */
import type { StaffPersonalForm, UserProfile } from '#/api/clients/user';
import type { Chance } from './random';

export interface Person extends UserProfile, StaffPersonalForm {
  country_code: string;
  disability: number;
  device_name: string;
  is_support_ble: number;
}

const names = {
  KR: {
    families: '김 이 박 최 정 강 조 윤 장 임 한 오 서 신 권 황 안 송 류 홍'.split(' '),
    given:
      '가온 나래 다솔 라온 마루 바다 새별 아람 예솔 윤슬 이든 차오름 하람 한결 해솔 누리 도담 보람 슬기 은별'.split(
        ' ',
      ),
  },
  US: {
    families: 'Ashdown Brindle Carroway Dunmore Ellery Fairlock Greaves Hollis'.split(' '),
    given: 'Ada Bruno Cleo Dario Edith Felix Greta Hugo'.split(' '),
  },
};

/**
 * Entries are chosen by the remainder of the user id, so a change in the length of a list gives
 * many people another district or device.
 */
const districts = ['강남구', '마포구', '성동구', '송파구', '종로구', '영등포구'];
const devices = ['Galaxy S24', 'Galaxy A54', 'iPhone 15', 'iPhone SE'];

/** Everything about a person that is not given is made up from the user id. */
export function person(userId: number, known: Partial<Person> = {}, chance?: Chance): Person {
  // Any other country code, or none, leads to Korean names, address and phone number.
  const isAbroad = known.country_code === 'US';
  const { families, given } = names[isAbroad ? 'US' : 'KR'];
  const number = String(userId).padStart(4, '0');
  // User 1001 is born on 1981-03-12; the remainders keep months within 01 to 09 and days within 10
  // to 18, so the date exists. `known` comes last and wins. With a `chance`, both names are drawn
  // even if they are given, so that each person uses up two draws and the later ones do not shift.
  return {
    user_id: userId,
    username: `user${userId}`,
    first_name: chance ? chance.pick(given) : given[userId % given.length]!,
    last_name: chance ? chance.pick(families) : families[userId % families.length]!,
    birth_date: `19${70 + (userId % 30)}-0${1 + (userId % 9)}-1${userId % 9}`,
    email: `user${userId}@kelvo.example`,
    phone: isAbroad ? `1212555${number}` : `82105550${number}`,
    phone1: isAbroad ? '1' : '82',
    profile_img: '',
    address_region: isAbroad ? 'New York' : '서울특별시',
    address_city: isAbroad ? 'Queens' : districts[userId % districts.length]!,
    address_detail: isAbroad ? `${userId % 90} Juniper Street` : `새솔로 ${userId % 90}`,
    country_code: 'KR',
    disability: 0,
    device_name: devices[userId % devices.length]!,
    is_support_ble: 1,
    ...known,
  };
}

/** The name as lists show it. */
export function fullName({ first_name, last_name, country_code }: Person): string {
  // Only for KR does the family name come first, with no space between.
  return country_code === 'KR' ? last_name + first_name : `${first_name} ${last_name}`;
}
