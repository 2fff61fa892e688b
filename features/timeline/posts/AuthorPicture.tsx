import { Pressable } from 'react-native';
import { Portrait } from '#/ui/profileImage/Portrait';
import { openPicture, profilePictureTitle } from './postLinks';

/** A person's round picture. Where there is a real one, a press shows it large. */
export function AuthorPicture({ address, name }: { address?: string | null; name?: string }) {
  const picture = <Portrait source={{ uri: address }} widthStyle={36} heightStyle={36} />;
  if (!address) return picture;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name ?? ''} ${profilePictureTitle}`.trim()}
      onPress={() => openPicture(address, profilePictureTitle)}
    >
      {picture}
    </Pressable>
  );
}
