/** Finds the point of a Korean address through the map's provider. */
import { fetchOutsideText } from '#/api/outsideWeb';
import { MAP_API_CLIENT_ID, MAP_API_CLIENT_SECRET, MAP_API_URL } from '#/core/configuration';
import { recordsOf } from '#/core/serverValues';
import { readPoint, type MapPoint } from '#/ui/map/mapPoint';
import type { PostcodeSelection } from '#/ui/web/postcodePage';

const timeLimit = 10_000;

async function geocode(query: string): Promise<MapPoint | undefined> {
  const headers = {
    'Content-Type': 'application/json',
    'X-NCP-APIGW-API-KEY-ID': MAP_API_CLIENT_ID,
    'X-NCP-APIGW-API-KEY': MAP_API_CLIENT_SECRET,
  };
  const address = `${MAP_API_URL}/map-geocode/v2/geocode?query=${encodeURIComponent(query)}`;
  const text = await fetchOutsideText(address, { headers, timeLimit });
  const reply = JSON.parse(text) as { addresses?: { x: string; y: string }[] } | null;
  const [found] = recordsOf(reply?.addresses);
  return found && readPoint(found.y, found.x);
}

/**
 * Tries the address, its parcel number and at last its district. Nothing when none is known; rejects, without an alert,
 * when the provider does not answer.
 */
export async function locate({
  address,
  jibunAddress,
  sido,
  sigungu,
}: PostcodeSelection): Promise<MapPoint | undefined> {
  for (const query of [address, jibunAddress, `${sido} ${sigungu}`.trimEnd()]) {
    const point = query ? await geocode(query) : undefined;
    if (point) return point;
  }
  return undefined;
}
