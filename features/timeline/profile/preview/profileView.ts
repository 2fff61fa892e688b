/** A workplace's public profile as its page shows it. */
import type { ProfileImageEntry, StoreProfileDetail } from '#/api/clients/profile';
import { isDevMode, PUBLIC_PROFILE_URL, PUBLIC_PROFILE_URL_DEVELOPMENT } from '#/core/configuration';
import { numberOf, textOf } from '#/core/serverValues';
import { profilePoint } from '#/domain/profile/editProfile';
import { numberWithCommas } from '#/ui/text/formatText';

export const profileTitle = '사업장 프로필 화면 설정';

/**
 * One label in the row of offers; an unchecked one is still listed and is drawn in the muted
 * colours.
 */
export interface ProfileFeatureTag {
  title: string;
  isChecked: boolean;
}

/** This city has no districts. */
const sejong = '세종시';

/**
 * The order here is the order on the page, and the tests compare by position. A flag the server
 * leaves out counts as false.
 */
function featureTags(profile: StoreProfileDetail): ProfileFeatureTag[] {
  return [
    { title: '근무기록 실시간', isChecked: Boolean(profile.realtimeRollsEnabled) },
    { title: '전자근로계약서', isChecked: Boolean(profile.contractEnabled) },
    { title: '모바일 급여명세서 제공', isChecked: Boolean(profile.payslipEnabled) },
  ];
}

/** Blank while there is no profile yet. */
export function profileViewOf(profile: StoreProfileDetail | undefined) {
  // A missing profile gives a blank city here; the trim below then removes the joining space, as
  // it does when just one half of the address line is known.
  const city = textOf(profile?.cityName);
  const profileId = textOf(profile?.storeProfileId);
  const site = isDevMode() ? PUBLIC_PROFILE_URL_DEVELOPMENT : PUBLIC_PROFILE_URL;
  // Seoul's '서울' and '중구' join to '서울 중구', while '세종시' stands alone even if a detail such as
  // '조치원읍' is stored. The public address falls back to nickId when the profile id is blank, and
  // stays undefined without a profile, which the share button relies on.
  return {
    name: textOf(profile?.storeName),
    addressLine: city === sejong ? city : `${city} ${textOf(profile?.cityDetail)}`.trim(),
    views: numberWithCommas(numberOf(profile?.storeProfileViews)),
    tags: profile ? featureTags(profile) : [],
    introduction: textOf(profile?.storeProfileDescription),
    ownerName: textOf(profile?.ownerName),
    profileId,
    homepage: textOf(profile?.storeHomepage),
    point: profilePoint(profile?.latitude, profile?.longitude),
    publicAddress: profile && site + encodeURIComponent(profileId || textOf(profile.nickId)),
  };
}

/**
 * Taken from the function's result, so a field added there reaches the components without a second
 * declaration.
 */
export type ProfileView = ReturnType<typeof profileViewOf>;

export const homepageAddress = (homepage: string) =>
  /^https?:\/\//i.test(homepage) ? homepage : `https://${homepage}`;

/**
 * Just an explicit false hides an image; an entry without the flag is shown.
 */
const shownOfType = (images: readonly ProfileImageEntry[], type: ProfileImageEntry['imageType']) =>
  images.filter(({ imageType, enabled }) => imageType === type && enabled !== false);

export const thumbnailsOf = (images: readonly ProfileImageEntry[]) => shownOfType(images, 'thumbnail');

export function profileImageOf(images: readonly ProfileImageEntry[]): string | undefined {
  // The first shown entry in the given order wins, and an empty list leaves entry undefined.
  const [entry] = shownOfType(images, 'profile');
  // With || a blank image text also falls through to imageUrl, and two blanks end as undefined.
  return entry?.image || entry?.imageUrl || undefined;
}

/** A stored thumbnail is fetched at the size of its tile. */
export function thumbnailAddress({ image, imageUrl }: ProfileImageEntry): string | undefined {
  // The size query is added to imageUrl alone; image is returned untouched. As the query starts
  // with '?', imageUrl must not carry one already.
  return image || (imageUrl ? `${imageUrl}?w=220&h=334&f=webp&q=90` : undefined);
}
