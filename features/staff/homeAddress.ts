import type { StaffPersonalForm } from '#/api/clients/user';

type AddressParts = Partial<Pick<StaffPersonalForm, 'address_region' | 'address_city' | 'address_detail'>>;

/** Where somebody lives, in one line. Empty unless the profile has every part of it. */
export function addressOf({
  address_region: region,
  address_city: city,
  address_detail: detail,
}: AddressParts): string {
  if (!region || !city || !detail) return '';
  // This city is a region of its own, without districts.
  return region === '세종시' ? `${region} ${detail}` : `${region} ${city} ${detail}`;
}
