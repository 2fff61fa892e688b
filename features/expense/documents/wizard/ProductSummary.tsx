/*
 * Shows a product's picture beside its name and one line of details, which the caller words.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ProductPicture } from '../../frame/ProductPicture';
import type { ProductLine } from '../../service/drafts';
import { wizardStyles } from './wizardStyles';

export interface ProductSummaryProps extends Pick<ProductLine, 'productName' | 'productImage'> {
  details: string;
}

/**
 * The name is cut to a single line, so a long one cannot make the row taller, while the details
 * are free to wrap.
 */
export function ProductSummary({ productName, productImage, details }: ProductSummaryProps) {
  return (
    <View style={styles.summary}>
      <ProductPicture productImage={productImage} />
      <View style={wizardStyles.fill}>
        <Text numberOfLines={1} style={wizardStyles.name}>
          {productName}
        </Text>
        <Text style={wizardStyles.smallText}>{details}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ summary: { flexDirection: 'row', alignItems: 'center', gap: 12 } });
