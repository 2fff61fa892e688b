import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { PointingBox } from '#/ui/layout/PointingBox';
import { WordHighlighter } from '#/ui/text/WordHighlighter';
import { fontFamily, Palette } from '#/ui/theme';
import { privacyNotice, privacyNoticeHighlights } from './legalTexts';

export function PrivacyTip() {
  return (
    <PointingBox>
      <InfoLine text="본트렐 TIP [통신비밀보호법]" fontSize={13} />
      <WordHighlighter
        text={privacyNotice}
        words={privacyNoticeHighlights}
        style={styles.notice}
        highlightStyle={styles.highlight}
      />
    </PointingBox>
  );
}

export function InfoLine({ text, fontSize }: { text: string; fontSize: number }) {
  return (
    <View style={styles.line}>
      <Image source={ImageAssets.icInfo} style={styles.icon} />
      <Text style={[styles.info, { fontSize }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 32, height: 32 },
  info: { flex: 1, fontFamily, color: '#2e2e2e' },
  notice: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Palette.battleshipGrey },
  highlight: { color: Palette.deepSkyBlue },
});
