import { useState } from 'react';
import type { SceneProps } from '#/core/scenes';
import { PdfView } from '#/platform/PdfView';
import { isWebAddress } from '#/platform/webAddress';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { LoadingOverlay } from '#/ui/loading/LoadingOverlay';
import { Typography } from '#/ui/theme';

declare module '#/core/scenes' {
  interface SceneProps {
    pdf: { uri: string; naviTitle: string };
  }
}

/** A PDF document of the web, such as an applicant's résumé. What is no such document leaves the page empty. */
export function PdfViewerScreen({ uri, naviTitle }: SceneProps['pdf']) {
  const isDocumentAddress = isWebAddress(uri);
  const [isLoading, setIsLoading] = useState(isDocumentAddress);
  const endLoading = () => setIsLoading(false);
  return (
    <Screen isHeadless>
      <CloseTitleHeader title={naviTitle} titleStyle={Typography['font-18-500']} />
      {isDocumentAddress && <PdfView uri={uri} onLoad={endLoading} onFail={endLoading} />}
      <LoadingOverlay visible={isLoading} />
    </Screen>
  );
}
