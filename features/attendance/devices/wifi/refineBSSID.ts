const fullLength = 17;

/** What a system gives in place of an address that it will not tell. */
const withheld = ['02:00:00:00:00:00', '00:00:00:00:00:00'];

/** iOS leaves out the leading zero of each group of an access point's address. */
export function refineBSSID<Missing extends null | undefined = never>(bssid: string | Missing): string | Missing {
  if (!bssid || bssid.length === fullLength) return bssid;
  const groups = bssid.split(':');
  if (groups.length !== 6) return bssid;
  return groups.map((group) => (group.length === 1 ? `0${group}` : group)).join(':');
}

export function isUsableBSSID(bssid: string | null | undefined): bssid is string {
  return bssid?.length === fullLength && !withheld.includes(bssid);
}
