import { StyleSheet, View } from 'react-native';
import { LineIcon } from '#/ui/shapes/LineIcon';
import { WordHighlighter } from '#/ui/text/WordHighlighter';
import { Palette } from '#/ui/theme';

export function CheckedLine({ text, highlight = '' }: { text: string; highlight?: string }) {
  return (
    <View style={styles.line}>
      <LineIcon name="check" size={30} color={Palette.deepSkyBlue} />
      <WordHighlighter text={text} words={[highlight]} style={styles.text} highlightStyle={styles.highlight} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, fontSize: 17, lineHeight: 24, color: Palette.black },
  highlight: { color: Palette.deepSkyBlue },
});
