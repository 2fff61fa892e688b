/** Shows a PDF document, with scrolling and zoom of its own. */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

export interface PdfViewProps {
  /** Of a document on the web or of a local file. No credentials of the app go with the request. */
  uri: string;
  /** On phones: one page at a time, and no zoom. */
  isPaged?: boolean;
  /** All pages are there. */
  onLoad?: () => void;
  /** It could not be had, or is no PDF. The view then stays empty. */
  onFail?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PdfView({ uri, isPaged, onLoad, onFail, style }: PdfViewProps) {
  return (
    <Pdf
      source={{ uri }}
      // The library would take any certificate if it were not told.
      trustAllCerts={false}
      fitPolicy={0}
      {...(isPaged && { enablePaging: true, minScale: 1, maxScale: 1 })}
      renderActivityIndicator={() => <></>}
      onLoadComplete={onLoad}
      onError={onFail}
      style={[styles.fill, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: '#ffffff' } });
