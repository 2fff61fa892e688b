import { StyleSheet, Text, View } from 'react-native';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { Palette, Typography } from '#/ui/theme';

interface PolicyIntroProps {
  title: string;
  text: string;
  /** The words of the text that say why the policy matters. */
  highlight: string;
}

/** Heads a page on which a policy is set. */
export function PolicyIntro({ title, text, highlight }: PolicyIntroProps) {
  return (
    <View style={styles.intro}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>
        <HighlightWord string={text} highlight={highlight} highlightStyle={styles.highlight} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: 8 },
  title: { ...Typography.h2, color: Palette.dark },
  text: { ...Typography.body1, color: Palette.metallicBlue },
  highlight: Typography.subtitle2,
});
