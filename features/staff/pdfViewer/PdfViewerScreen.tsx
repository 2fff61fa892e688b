import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { PdfView } from '#/platform/PdfView';
import { isWebAddress } from '#/platform/webAddress';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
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
      <View style={styles.document}>
        {isDocumentAddress && <PdfView uri={uri} onLoad={endLoading} onFail={endLoading} />}
        {/* Covers the document alone: the user may leave while it loads. */}
        {isLoading && <LoadingSpinner />}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
