/*
 * Shows the explanations of the rounding rule and the break rule as popups. The caller holds the
 * topic: a value makes the matching popup visible, and undefined hides both. Both popups share one
 * frame, and the one for rounding adds examples with pictures.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import { strings } from '#/core/texts/strings';
import { getImgPath } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { CloseIcon } from '#/ui/modals/CloseIcon';
import { Palette, Typography } from '#/ui/theme';

/**
 * CommuteTimePolicyScreen sets one of these when the info icon of the matching section is pressed.
 */
export type PolicyTopic = 'approvedTime' | 'breakTime';

interface CommutePolicyInfoModalProps {
  /** Closed without one. */
  topic: PolicyTopic | undefined;
  /**
   * Has to clear the topic. The popups have no state of their own and stay visible until it
   * changes.
   */
  onClose: () => void;
}

/** Explains one of the two rules. Each has a popup of its own, which keeps its words while it fades. */
export function CommutePolicyInfoModal({ topic, onClose }: CommutePolicyInfoModalProps) {
  // Both are rendered whatever the topic is, and only isVisible changes. A single popup fed from
  // the topic would have no title or text left as soon as the topic is undefined.
  return (
    <>
      <Explanation isVisible={topic === 'approvedTime'} title={strings.enuriTimeIs} onClose={onClose}>
        <Text style={styles.text}>{strings.enuriTimeDesc}</Text>
        <RoundingExamples />
      </Explanation>
      <Explanation isVisible={topic === 'breakTime'} title={strings.breakTimeIs} onClose={onClose}>
        <Text style={styles.text}>{strings.breakTimeDetail}</Text>
      </Explanation>
    </>
  );
}

/**
 * The title serves twice, as the heading and as the name that a screen reader gives the popup.
 */
interface ExplanationProps {
  isVisible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/**
 * The close icon stands outside the ScrollView, so it does not scroll away with a long
 * explanation.
 */
function Explanation({ isVisible, title, onClose, children }: ExplanationProps) {
  return (
    <BaseModal isVisible={isVisible} onPressOutside={onClose} accessibilityLabel={title}>
      <ScrollView contentContainerStyle={styles.body}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children}
      </ScrollView>
      <CloseIcon onPress={onClose} />
    </BaseModal>
  );
}

/**
 * Each picture follows the sentence that it illustrates, so texts and pictures have to be
 * exchanged together.
 */
function RoundingExamples() {
  const pictures = getImgPath();
  return (
    <>
      <Text style={styles.examples}>{strings.enuriExampleTitle}</Text>
      <Text style={styles.text}>{strings.enuriExampleContent1}</Text>
      <Image source={pictures.artwork_time_01} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{strings.enuriExampleContent2}</Text>
      <Image source={pictures.artwork_time_02} resizeMode="contain" style={styles.picture} />
    </>
  );
}

/**
 * A picture takes the full width at a fixed height of 150. With the resize mode "contain" it is
 * scaled to fit that space and not cropped.
 */
const styles = StyleSheet.create({
  body: { gap: 12, padding: 20, paddingTop: 32 },
  title: { ...Typography['font-20-600'], marginRight: 24, color: Palette.dark },
  text: { ...Typography.body2, color: Palette.metallicBlue },
  examples: { ...Typography['font-14-bold'], marginTop: 8, color: Palette.dark },
  picture: { width: '100%', height: 150 },
});
