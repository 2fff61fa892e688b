import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WEB_SERVER } from '#/core/configuration';
import { strings } from '#/core/texts/strings';
import { WebView } from '#/platform/WebView';
import { postcodePage, readSelection, type PostcodeOptions, type PostcodeSelection } from './postcodePage';

export type { PostcodeOptions, PostcodeSelection };

interface PostcodeSearchViewProps {
  jsOptions?: PostcodeOptions;
  /** Comes with every pick. The view stays: its owner takes it away. */
  onSelected: (picked: PostcodeSelection) => void;
  style?: StyleProp<ViewStyle>;
}

/** The public search for Korean addresses and their postal codes, to put into a page or a popup. */
export function PostcodeSearchView({ jsOptions = {}, onSelected, style }: PostcodeSearchViewProps) {
  const [html] = useState(() => postcodePage(jsOptions, strings.checkYourNetwork));
  return (
    <WebView
      page={{ html, hasScripts: true, baseUrl: WEB_SERVER }}
      label={strings.search}
      onMessage={(text) => {
        const picked = readSelection(text);
        if (picked) onSelected(picked);
      }}
      style={style}
    />
  );
}
