/*
 * Shows one product, its picture above three tabs of facts, and lets the user edit or delete it.
 * useRecordDetail is given the calls that load, remove and open the editor, and gives back the
 * record, an edit function and the frame that is spread into RecordDetailScreen. The record can be
 * undefined, so the picture and the facts are built from optional reads.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { openScene, type SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { Palette } from '#/ui/theme';
import { expenseImageAddress } from '../../service/expenseImageAddress';
import { deleteProduct, getProductDetail, type ProductRecord } from '../../service/products';
import { RecordDetailScreen } from '../detail/RecordDetailScreen';
import { useRecordDetail } from '../detail/useRecordDetail';
import { FactSheet } from '../form/FactSheet';
import { planFacts, productFacts } from './productFacts';

declare module '#/core/scenes' {
  interface SceneProps {
    productDetail: {
      productId: number;
      onRefreshMain?: () => unknown;
      onEdited?: (product: ProductRecord) => unknown;
    };
  }
}

/** A product's picture, its data, its plan and its memo. */
export function ProductDetailScreen({ productId, onRefreshMain, onEdited }: SceneProps['productDetail']) {
  const { width } = useWindowDimensions();
  const {
    record: product,
    edit,
    frame,
  } = useRecordDetail({
    noun: '상품',
    load: () => getProductDetail(productId),
    remove: () => deleteProduct(productId),
    // productId stands after the spread, so the id this scene was opened with wins over whatever
    // the record carries. The editor's keeper takes its stored id from here to decide what it is
    // changing.
    openEditor: (shown, tabIndex, onRefresh) =>
      openScene('productDirectInput', { productDetailInfo: { ...shown, productId }, tabIndex, onRefresh }),
    onRefreshMain,
    onEdited,
  });
  // The tabs stand in the same order as the pages of ProductDirectInputScreen: product, plan,
  // memo. The number given to edit is the tab's own position, so reordering the tabs in one place
  // means reordering them in the other and adapting these numbers.
  const tabs = [
    {
      label: '상품정보',
      page: <FactSheet heading="상품/품목 정보" facts={productFacts(product)} onEdit={() => edit(0)} />,
    },
    {
      label: '정기결제',
      page: <FactSheet heading="상품/품목 정보" facts={planFacts(product)} onEdit={() => edit(1)} />,
    },
    {
      label: '기타정보',
      page: <FactSheet heading="기타정보" facts={[['메모', textOf(product?.note)]]} onEdit={() => edit(2)} />,
    },
  ];
  return (
    <RecordDetailScreen {...frame} title="상품 상세정보" tabs={tabs}>
      {product?.productImage ? (
        <AutoHeightImage
          source={{ uri: expenseImageAddress(product.productImage) }}
          width={width}
          accessibilityLabel={textOf(product.productName)}
        />
      ) : (
        <View style={styles.withoutPicture}>
          <Image source={ImageAssets.noImage} style={styles.noImage} />
        </View>
      )}
      <View style={styles.divider} />
    </RecordDetailScreen>
  );
}

const styles = StyleSheet.create({
  withoutPicture: { height: 300, alignItems: 'center', justifyContent: 'center' },
  noImage: { width: 95, height: 95 },
  divider: { height: 1, backgroundColor: Palette.whiteGrey },
});
