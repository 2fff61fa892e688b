/*
 * Shows blog pictures as a looping carousel that moves on every three seconds, and hands the
 * address of a pressed one to `onPressBlogItem`. The owner loads the posts and passes them in.
 */
import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Carousel } from '#/ui/carousel/Carousel';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { blogTitle, onPressBlogItem, type BlogItem } from './blogPosts';

interface BlogCarouselProps {
  /**
   * With no posts the carousel is not mounted at all.
   */
  blogItem?: readonly BlogItem[];
  /** A spinner covers its area. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

const height = 200;
/**
 * On a screen 390 wide the carousel is 350 and a slide 290, which leaves 60 for its neighbours to
 * show in.
 */
const width = DEVICE_SCREEN.PORTRAIT.width - 40;
const itemWidth = DEVICE_SCREEN.PORTRAIT.width - 100;

/** The pictures of a blog's posts, turning by themselves. Without posts its area stays empty. */
export function BlogCarousel({ blogItem = [], isLoading = false, style }: BlogCarouselProps) {
  // The spinner comes last so that it is drawn over the pictures, which stay mounted while newer
  // posts load. The picture's own label is empty because the button around it already says which
  // one it is, such as 2/5.
  return (
    <View style={[styles.area, style]}>
      {blogItem.length > 0 && (
        <Carousel
          data={blogItem}
          width={width}
          itemWidth={itemWidth}
          isLooping
          autoplayInterval={3000}
          renderItem={({ imageUrl, url }, index) => (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`${blogTitle} ${index + 1}/${blogItem.length}`}
              activeOpacity={0.8}
              onPress={() => onPressBlogItem(url)}
            >
              <Image accessibilityLabel="" loading="eager" source={{ uri: imageUrl }} style={styles.picture} />
            </TouchableOpacity>
          )}
        />
      )}
      {isLoading && <LoadingSpinner backgroundColor="#fafafa" />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { height, alignItems: 'center' },
  // The scale leaves a gap between a slide and its neighbours.
  picture: { width: itemWidth, height, borderRadius: 10, transform: [{ scale: 0.97 }] },
});
