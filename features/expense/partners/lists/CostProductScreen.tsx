import { openScene } from '#/core/scenes';
import { numberOf, textOf } from '#/core/serverValues';
import { priceLine } from '../../documents/wizard/rowTexts';
import { ProductPicture } from '../../frame/ProductPicture';
import { getProductList, type ProductRecord } from '../../service/products';
import { CatalogueRow } from './CatalogueRow';
import { CatalogueScreen, type Catalogue } from './CatalogueScreen';

const products: Catalogue<ProductRecord> = {
  route: 'costProduct',
  selectIndex: 4,
  addScene: 'productDirectInput',
  texts: {
    search: '상품명으로 검색',
    add: '+ 상품 추가하기',
    empty: '아직 생성된 상품(품목) 정보가 없습니다.',
    create: '상품(품목) 정보를 생성',
  },
  getPage: getProductList,
  idOf: ({ productId }) => productId,
  checksSyncAtFirst: false,
  renderRow: (product, reload, showEdited) => (
    <ProductRow product={product} onRefreshMain={reload} showEdited={showEdited} />
  ),
};

export function CostProductScreen() {
  return <CatalogueScreen catalogue={products} />;
}

interface ProductRowProps {
  product: ProductRecord;
  onRefreshMain: () => void;
  showEdited: (product: ProductRecord) => void;
}

function ProductRow({ product, onRefreshMain, showEdited }: ProductRowProps) {
  const { productId, productName, productImage, amount } = product;
  return (
    <CatalogueRow
      picture={<ProductPicture productImage={productImage} />}
      name={textOf(productName)}
      details={priceLine(Math.round(numberOf(amount)), product)}
      onPress={() =>
        openScene('productDetail', {
          productId,
          onRefreshMain,
          onEdited: (edited) => showEdited({ ...product, ...edited, productId }),
        })
      }
    />
  );
}
