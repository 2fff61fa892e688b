/*
 * Draws a tip in a box that can point at what it explains. Below the icon and title come the plain
 * lines, then the warning, then the free text, and each of these is left out when not given.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { PointingBox } from '#/ui/layout/PointingBox';
import { WordHighlighter } from '#/ui/text/WordHighlighter';
import { nanumSquare, Palette } from '#/ui/theme';
import { wizardStyles } from './wizardStyles';

interface TipBoxProps {
  /** Stands in brackets in the title. */
  subject: string;
  /**
   * Each line is also its React key, so no two may be the same.
   */
  lines?: readonly string[];
  /**
   * Looked for in every one of `lines`, but not in the warning or the children.
   */
  highlights?: readonly string[];
  /** A last line, in red. */
  warning?: string;
  hasPointer?: boolean;
  /**
   * Width and height alike, so the icon's frame is square.
   */
  iconSize?: number;
  /** A text that needs more than highlights. */
  children?: ReactNode;
}

/** Explains the choice above it, at which it points. */
export function TipBox({
  subject,
  lines = [],
  highlights = [],
  warning,
  hasPointer = true,
  iconSize = 18,
  children,
}: TipBoxProps) {
  // The children are put inside a Text, so they should be strings or nested Text elements, which
  // take on its small style.
  return (
    <PointingBox hasPointer={hasPointer}>
      <View style={styles.titleLine}>
        <Image source={ImageAssets.icInfo} style={{ width: iconSize, height: iconSize }} />
        <Text style={styles.title}>{`본트렐 TIP [${subject}]`}</Text>
      </View>
      {lines.map((line) => (
        <WordHighlighter
          key={line}
          text={line}
          words={highlights}
          style={wizardStyles.smallText}
          highlightStyle={wizardStyles.accent}
        />
      ))}
      {warning && <Text style={[wizardStyles.smallText, styles.warning]}>{warning}</Text>}
      {children && <Text style={wizardStyles.smallText}>{children}</Text>}
    </PointingBox>
  );
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 6 },
  warning: { color: Palette.noticeRed },
  title: { flexShrink: 1, fontFamily: nanumSquare.bold, fontSize: 13, color: Palette.deepSkyBlue },
});
