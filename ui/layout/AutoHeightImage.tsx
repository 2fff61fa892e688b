import { Image, type ImageLoadEventData, type ImageSource, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import { View, type ImageRequireSource, type StyleProp } from 'react-native';

interface AutoHeightImageProps {
  source: ImageRequireSource | ImageSource;
  /** With it the height follows the picture. */
  width?: number;
  /** Without a width, the width follows the picture. */
  height?: number;
  /** Until the picture has come. */
  defaultHeight?: number;
  defaultWidth?: number;
  style?: StyleProp<ImageStyle>;
  onLoad?: (event: ImageLoadEventData) => void;
  /** Without one the picture is a decoration. */
  accessibilityLabel?: string;
}

/** A picture that is given one side and takes the other from its own shape. */
export function AutoHeightImage({
  source,
  width,
  height,
  defaultHeight = 300,
  defaultWidth = 300,
  style,
  onLoad,
  accessibilityLabel = '',
}: AutoHeightImageProps) {
  const [natural, setNatural] = useState({ width: 0, height: 0 });
  const isKnown = natural.width > 0 && natural.height > 0;
  const size = width
    ? { width, height: isKnown ? (width * natural.height) / natural.width : defaultHeight }
    : { height, width: isKnown && height ? (height * natural.width) / natural.height : defaultWidth };
  return (
    <View>
      <Image
        source={source}
        accessibilityLabel={accessibilityLabel}
        onLoad={(event) => {
          setNatural({ width: event.source.width, height: event.source.height });
          onLoad?.(event);
        }}
        style={[size, style]}
      />
    </View>
  );
}
