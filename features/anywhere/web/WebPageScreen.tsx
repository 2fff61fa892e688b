import type { SceneProps } from '#/core/scenes';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { Typography } from '#/ui/theme';
import { WebPageView } from '#/ui/web/WebPageView';

declare module '#/core/scenes' {
  interface SceneProps {
    web: {
      /** Addresses other than http and https show an empty page. */
      uri: string;
      naviTitle: string;
      /** For titles that are long, such as a linked page's own. */
      smallTitle?: boolean;
    };
  }
}

/** Any page of the web. */
export function WebPageScreen({ uri, naviTitle, smallTitle = false }: SceneProps['web']) {
  return (
    <Screen isHeadless>
      <CloseTitleHeader title={naviTitle} titleStyle={Typography[smallTitle ? 'font-14-500' : 'font-18-500']} />
      <WebPageView uri={uri} title={naviTitle} />
    </Screen>
  );
}
