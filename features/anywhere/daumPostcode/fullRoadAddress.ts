import type { PostcodeSelection } from '#/ui/web/postcodePage';

/** Names of districts that belong to an address; the others are part of the road address already. */
const endOfTownDistrict = /[동로가]$/;

/** The road address, followed by its district and apartment complex in parentheses where it has them. */
export function fullRoadAddress({ roadAddress, bname, buildingName, apartment }: PostcodeSelection): string {
  const extras = [endOfTownDistrict.test(bname) && bname, apartment === 'Y' && buildingName].filter(Boolean);
  return roadAddress && extras.length > 0 ? `${roadAddress} (${extras.join(', ')})` : roadAddress;
}
