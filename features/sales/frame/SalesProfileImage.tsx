import { Image } from 'expo-image';
import { OWNER_IMAGE_URL, SALES_IMAGE_URL } from '#/core/configuration';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';

interface PortraitProps {
  size: number;
  /** A path on the image host; without one the placeholder is shown. */
  profileImage?: string | null;
}

/** Managers keep their pictures with this app, all others with the call-recording app. */
export function SalesProfileImage({ isOwner = false, ...portrait }: PortraitProps & { isOwner?: boolean }) {
  return <RoundProfileImage {...portrait} domain={isOwner ? OWNER_IMAGE_URL : SALES_IMAGE_URL} />;
}

/** It takes no presses: it mostly stands in a row that does. */
export function RoundProfileImage({ size, domain = '', profileImage }: PortraitProps & { domain?: string }) {
  const path = textOf(profileImage);
  return (
    <Image
      accessibilityLabel=""
      source={path ? { uri: domain + path } : ImageAssets.placeholder_profile}
      placeholder={path ? ImageAssets.placeholder_profile : undefined}
      placeholderContentFit="cover"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}
