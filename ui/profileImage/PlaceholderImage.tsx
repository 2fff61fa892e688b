/*
 * Draws a picture as a background and lays a placeholder over it until loading has ended without
 * an error. The load events of the outer image set two flags, and these alone decide whether the
 * placeholder is drawn. What stands on the placeholder is either the children or a spinner.
 */
import { useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  ImageBackground,
  StyleSheet,
  type ColorValue,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ImageAssets } from '#/ui/images';

interface PlaceholderImageProps {
  source: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  /**
   * Given to the picture and the placeholder alike, so that their corners match.
   */
  borderRadius?: number;
  placeholderSource?: ImageSourcePropType;
  placeholderStyle?: StyleProp<ImageStyle>;
  /**
   * Counts only without children, which take the spinner's place.
   */
  isShowActivity?: boolean;
  loadingStyle?: { size?: number | 'small' | 'large'; color?: ColorValue };
  /** Shown on the placeholder. */
  children?: ReactNode;
}

/** A picture with a placeholder, which shows until the picture has come, and stays where it cannot be loaded. */
export function PlaceholderImage({
  source,
  style,
  resizeMode,
  borderRadius,
  placeholderSource = ImageAssets.empty_image,
  placeholderStyle,
  isShowActivity = true,
  loadingStyle,
  children,
}: PlaceholderImageProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  // Kept apart from `isLoaded` because `onLoadEnd` also comes after a failure: `isLoaded` alone
  // would then take the placeholder away.
  const [hasFailed, setHasFailed] = useState(false);
  // A further load, as after a change of `source`, brings the placeholder back and forgets an
  // earlier failure.
  const start = () => {
    setIsLoaded(false);
    setHasFailed(false);
  };
  return (
    <ImageBackground
      source={source}
      onLoadStart={start}
      onLoadEnd={() => setIsLoaded(true)}
      onError={() => setHasFailed(true)}
      resizeMode={resizeMode}
      imageStyle={{ borderRadius }}
      style={[styles.centred, style]}
    >
      {(!isLoaded || hasFailed) && (
        <ImageBackground
          source={placeholderSource}
          imageStyle={{ borderRadius }}
          style={[StyleSheet.absoluteFill, styles.placeholder, placeholderStyle]}
        >
          {children ??
            (isShowActivity && (
              <ActivityIndicator size={loadingStyle?.size ?? 'small'} color={loadingStyle?.color ?? 'gray'} />
            ))}
        </ImageBackground>
      )}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent' },
});
