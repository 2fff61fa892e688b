/*
 * Offers three ways of adding a client as cards and passes the chosen one on to useClientWays. The
 * flow the scene was opened with goes to that hook unchanged, and the hook gives back the actions
 * and the busy state shown by Screen.
 */
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import type { WayBack } from '../../sources/linkFlow';
import { AddWayCardList, type AddWay } from './AddWayCardList';
import { useClientWays } from './useClientWays';

declare module '#/core/scenes' {
  interface SceneProps {
    addClientWayList: WayBack;
  }
}

export function AddClientWayListScreen(flow: WayBack) {
  const { isBusy, takeFromTaxPortal, openForm } = useClientWays(flow);
  // Each highlightDescription repeats a piece of its description word for word, so a change to one
  // text has to be made in the other as well.
  const ways: AddWay[] = [
    {
      picture: ImageAssets.homeTaxSync,
      title: '국세청 홈택스 내역연동',
      description: '국세청 홈택스와 연동하여,\n그동안 발행했던 세금계산서 내역으로\n거래처 정보를 자동으로 추가합니다.',
      highlightDescription: ['거래처 정보를 자동으로 추가합니다.'],
      convenience: 3,
      accuracy: 2,
      onPress: takeFromTaxPortal,
    },
    {
      picture: ImageAssets.ocrCamera,
      title: '사업자등록증을 업로드해주세요.',
      description:
        '추가하려는 거래처의 사업자등록증을\n사진 촬영 또는 파일첨부해주세요.\n문자인식을 통해, 자동입력됩니다.',
      highlightDescription: ['문자인식을 통해, 자동입력'],
      convenience: 3,
      accuracy: 2,
      // The card for the business registration document and the one for typing by hand open the
      // same form; this flag is the only difference between the two calls.
      onPress: () => openForm(true),
    },
    {
      picture: ImageAssets.writeDocument,
      title: '직접 입력하기',
      description: '추가하려는 거래처의 상세정보를\n앱에서 직접 입력해주세요.',
      highlightDescription: [],
      convenience: 1,
      accuracy: 3,
      onPress: () => openForm(false),
    },
  ];
  return (
    <Screen header={<CloseTitleHeader title="거래처 추가" />} isBusy={isBusy}>
      <AddWayCardList ways={ways} pictureHeight={88} />
    </Screen>
  );
}
