/** What the staff detail shows and reports of somebody's profile. */
import Big from 'big.js';
import type { StaffProfileRecord } from '#/api/clients/staff';
import { joinName } from '#/core/nameJoiner';
import { numberOf, textOf } from '#/core/serverValues';
import { addressOf } from '../homeAddress';

type Profile = Partial<StaffProfileRecord>;

export type ProfileFacts = ReturnType<typeof profileFacts>;

export function profileFacts(profile: Profile = { is_on_off: 1, is_support_ble: 1, position: 1 }) {
  return {
    profileUrl: textOf(profile.profile_img),
    name: joinName(profile.first_name, profile.last_name),
    phoneNumber: textOf(profile.phone),
    emailAddress: textOf(profile.email),
    homeAddress: addressOf(profile),
    nationality: textOf(profile.country_code),
    isDisability: Boolean(profile.disability),
    deviceName: textOf(profile.device_name),
    isAlarm: Boolean(profile.is_on_off),
    isBlueTooth: Boolean(profile.is_support_ble),
    staffPosition: profile.position,
  };
}

const weeksInMonth = '4.345';

// Decimals throughout: the least excess of a binary fraction would be rounded up to a whole hour's wage.
const hoursOfWeek = ({ contract_days, contract_hours }: Profile) =>
  Big(numberOf(contract_days)).times(numberOf(contract_hours));

export const weeklyWorkHours = (profile: Profile): number => hoursOfWeek(profile).round(1).toNumber();

/** From 15 hours a week the paid weekly holiday is added: 8 hours for every 40. */
function paidHoursOfWeek(profile: Profile): Big {
  const hours = hoursOfWeek(profile).round(2);
  return hours.gte(15) ? hours.plus(hours.div(40).times(8)) : hours;
}

/** In won. The month's hours or days are rounded up before the wage is multiplied. */
export function monthlyPay(profile: Profile): number {
  const wage = numberOf(profile.salary);
  const forMonth = (perWeek: Big) => perWeek.times(weeksInMonth).round(0, Big.roundUp).times(wage).toNumber();
  if (profile.position === 1) return forMonth(paidHoursOfWeek(profile));
  if (profile.position === 2) return forMonth(Big(numberOf(profile.contract_days)));
  return profile.position === 3 ? wage : 0;
}
