/*
 * Lets the user search for an address in an embedded page and passes each pick to the opener's
 * callback. The pick is cut down to four fields on the way, with the full address put together by
 * fullRoadAddress.
 */
import { StyleSheet } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Screen } from '#/ui/layout/Screen';
import { PostcodeSearchView } from '#/ui/web/PostcodeSearchView';
import { WebPageFrame } from '#/ui/web/WebPageFrame';
import { fullRoadAddress } from './fullRoadAddress';

export interface PostcodeAddress {
  zonecode: string;
  fullRoadAddr: string;
  sido: string;
  sigungu: string;
}

declare module '#/core/scenes' {
  interface SceneProps {
    daumPostcode: {
      /** Called with each pick. The scene stays open until the opener closes it. */
      daumPostcode?: (address: PostcodeAddress) => void;
    };
  }
}

/** Finds a Korean address and its postal code. */
export function PostcodeSearchScreen({ daumPostcode }: SceneProps['daumPostcode']) {
  return (
    <Screen>
      <WebPageFrame style={styles.fill}>
        <PostcodeSearchView
          jsOptions={{ maxSuggestItems: 5 }}
          onSelected={(picked) => {
            const { zonecode, sido, sigungu } = picked;
            // Without a callback the pick is dropped. An example of the built address is "서울 송파구
            // 올림픽로 435 (신천동, 파크리오)".
            daumPostcode?.({ zonecode, fullRoadAddr: fullRoadAddress(picked), sido, sigungu });
          }}
        />
      </WebPageFrame>
    </Screen>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
