/*
 * Shows a product's own picture, or a stock one if it has none.
 */
import { Image, StyleSheet } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { expenseImageAddress } from '../service/expenseImageAddress';

/** The round picture at the head of a product's row. */
export function ProductPicture({ productImage }: { productImage: string | null | undefined }) {
  // Null, undefined and an empty name all lead to the stock picture.
  const source = productImage ? { uri: expenseImageAddress(productImage) } : ImageAssets.noProductImage;
  return <Image source={source} style={styles.picture} />;
}

/**
 * The radius is half of 42, which makes the square a circle.
 */
const styles = StyleSheet.create({ picture: { width: 42, height: 42, borderRadius: 21 } });
