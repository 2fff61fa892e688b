/*
 * Shows a document's page in small with a button to its full view, or a placeholder picture when
 * there is no file. `DocumentFileView` makes that choice, and `Preview` keeps the state that
 * belongs to one file: whether it is still being drawn and whether the full view is open. The
 * small view is given the whole page record, the full view only its `html`.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import type { PrintedPage } from '#/platform/printedPage';
import { PrintedPageView } from '#/platform/PrintedPageView';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { LoadingSpinner } from '#/ui/loading/LoadingSpinner';
import { nanumSquare, Palette } from '#/ui/theme';
import { DocumentHtmlModal } from './DocumentHtmlModal';

interface DocumentFileViewProps {
  file: PrintedPage | undefined;
  /** The name of the document's kind. */
  title: string;
  /** Given after a failure, it offers another try. */
  onRetry?: () => unknown;
  /** Gives it its height. */
  style?: StyleProp<ViewStyle>;
}

/** The preview of a document with the way to its full view, or a picture that says there is none. */
export function DocumentFileView({ file, title, onRetry, style }: DocumentFileViewProps) {
  // A missing file looks the same while loading and after a failure. Only `onRetry` makes the
  // difference visible.
  if (!file) {
    return (
      <View style={[styles.missing, style]}>
        <Image source={ImageAssets.noImage} style={styles.noImage} />
        {onRetry && <LoadFailed onRetry={onRetry} />}
      </View>
    );
  }
  // The path as key gives a new file a fresh `Preview`. Without it a reloaded document would keep
  // the finished loading state of the old one and show no spinner.
  return (
    <View style={style}>
      <Preview key={file.filePath} file={file} title={title} />
    </View>
  );
}

/**
 * `isLoading` goes from true to false once and is never set back, so this component must not be
 * reused for another file.
 */
function Preview({ file, title }: { file: PrintedPage; title: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const [isInFull, setIsInFull] = useState(false);
  return (
    <>
      <PrintedPageView page={file} label={`${title} 미리보기`} onSettled={() => setIsLoading(false)} />
      {isLoading && <LoadingSpinner />}
      <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={() => setIsInFull(true)} style={styles.button}>
        <Text style={styles.buttonText}>전체보기</Text>
      </TouchableOpacity>
      <DocumentHtmlModal isVisible={isInFull} title={title} html={file.html} backAction={() => setIsInFull(false)} />
    </>
  );
}

/**
 * The button is placed from the corner of the View that carries the caller's `style`, and lies
 * over the page. `missing` cuts off what a low height cannot hold.
 */
const styles = StyleSheet.create({
  missing: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  noImage: { width: 95, height: 95 },
  button: {
    position: 'absolute',
    top: 10,
    right: 10,
    zIndex: 3,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  buttonText: { fontFamily: nanumSquare.bold, fontSize: 13, color: Palette.white },
});
