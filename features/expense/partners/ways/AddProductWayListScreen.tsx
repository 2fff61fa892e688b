/*
 * Offers the ways of registering a product as rated cards, with the texts, ratings and actions set
 * here and the drawing left to the card list. The `route` and `onRefresh` this scene was opened
 * with are not used here: they are handed on to the direct-input form, which so receives the same
 * way back.
 */
import { openScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import type { WayBack } from '../../sources/linkFlow';
import { AddWayCardList, type AddWay } from './AddWayCardList';

/**
 * Merges this scene's name and props into the shared interface, so the entry has to stay in step
 * with what the component below takes.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    addProductWayList: WayBack;
  }
}

export function AddProductWayListScreen({ route, onRefresh }: WayBack) {
  const ways: AddWay[] = [
    {
      picture: ImageAssets.icAddProfile,
      title: '직접 입력하기',
      description: '추가하려는 상품(품목)의 상세정보를\n앱에서 직접 입력해주세요.',
      highlightDescription: [],
      convenience: 1,
      accuracy: 3,
      onPress: () => openScene('productDirectInput', { route, onRefresh }),
    },
    // Shown, but leads nowhere: the back end takes no spreadsheet.
    {
      picture: ImageAssets.icAddProfile,
      title: '엑셀 일괄업로드(구글드라이브)',
      description: '구글드라이브 엑셀(시트) 포맷에 정보를\n입력해주세요. 다수의 상품(품목)를\n일괄로 등록해드립니다.',
      highlightDescription: ['다수의 상품(품목)를', '일괄로 등록'],
      convenience: 2,
      accuracy: 3,
    },
  ];
  return (
    <Screen header={<CloseTitleHeader title="상품 등록" />}>
      <AddWayCardList ways={ways} pictureHeight={32} />
    </Screen>
  );
}
