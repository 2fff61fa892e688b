import { View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { pictureSource, type PictureReference } from './pictureSource';
import { PlaceholderImage } from './PlaceholderImage';

interface PortraitProps {
  source?: PictureReference | null;
  /** In layout points, as a number or its text. */
  widthStyle?: number | string;
  heightStyle?: number | string;
}

/** A person's round picture; the default one while it loads and when there is none. */
export function Portrait({ source, widthStyle, heightStyle }: PortraitProps) {
  const width = Number(widthStyle);
  const height = Number(heightStyle);
  if (!source || !width || !height) return null;
  return (
    <View style={{ width, height }}>
      <PlaceholderImage
        source={pictureSource(source, width, height)}
        style={{ width, height }}
        borderRadius={Math.floor(width / 2)}
        isShowActivity={false}
        placeholderSource={ImageAssets.placeholder_profile}
        placeholderStyle={{ width, height }}
      />
    </View>
  );
}
