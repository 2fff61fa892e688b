import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type TextStyle } from 'react-native';
import { openScene } from '#/core/scenes';
import { LeadButton } from '#/ui/buttons/buttonKit';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { LeadPage } from '../LeadPage';
import { leaveFirstPage, leaveFunnel, type FunnelProps } from '../leaving';

const { width } = DEVICE_SCREEN.PORTRAIT;

const pages = {
  1: { next: 'leadStep2', box: { width: width - 80, height: 260 } },
  2: { next: 'leadStep3', box: { width: width - 80, height: 260 } },
  3: { next: 'leadStep4', box: { width: width - 80, height: 429 } },
  4: { next: 'leadStep5', box: { width: width - 56, height: 311 } },
  5: { next: 'leadStep6', box: { width: width - 90, height: 357 } },
  6: { next: 'leadStep7', box: { width: width - 58, height: 178 } },
} as const;

interface PitchPageProps {
  page: keyof typeof pages;
  funnel: FunnelProps;
  children: ReactNode;
}

/** A picture, what it stands for, and the way to the next page. */
export function PitchPage({ page, funnel, children }: PitchPageProps) {
  const { next, box } = pages[page];
  const leave = page === 1 ? leaveFirstPage : leaveFunnel;
  return (
    <LeadPage onClose={() => leave(funnel)}>
      <View style={[styles.pictureBox, box]}>
        <Image source={ImageAssets[`leadStep${page}`]} resizeMode="contain" style={box} />
      </View>
      <View style={styles.texts}>{children}</View>
      <LeadButton text={`다음 (${page}/8)`} onPress={() => openScene(next, { ...funnel })} />
    </LeadPage>
  );
}

function textOfLook(look: TextStyle) {
  return function PitchText({ isLeft = false, children }: { isLeft?: boolean; children: ReactNode }) {
    return <Text style={[look, isLeft ? styles.left : styles.centred]}>{children}</Text>;
  };
}

export const Sentence = textOfLook({ ...Typography.body1, color: Palette.dark });
export const Aside = textOfLook({ ...Typography['font-13'], lineHeight: 19, color: Palette.battleshipGrey });
export const Figure = textOfLook({ ...Typography['font-34-bold'], lineHeight: 42, color: Palette.deepSkyBlue });
export const ClosingLine = textOfLook({ ...Typography['font-22-bold'], lineHeight: 32, color: Palette.black });

const styles = StyleSheet.create({
  // The pictures' own ground fills what they leave of the box.
  pictureBox: { borderRadius: 15, overflow: 'hidden', backgroundColor: Palette.paleGrey },
  texts: { flexGrow: 1, width: width - 80, justifyContent: 'center', gap: 14 },
  left: { textAlign: 'left' },
  centred: { textAlign: 'center' },
});
