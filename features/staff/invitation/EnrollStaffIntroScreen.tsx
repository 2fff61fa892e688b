/*
 * Lays out a scrolling page that explains how staff are enrolled and offers a button that sends an
 * invitation. The hook holds the state: a press calls its invite, the frame shows that it is busy
 * meanwhile, and a modal opens once the message flag turns true. The modal calls finish when it
 * has hidden, so the message is gone before the page closes or the walkthrough moves on.
 */
import { Image, ScrollView, StyleSheet, Text, View, type ColorValue } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { FButton } from '#/ui/buttons/FButton';
import { getImgPath } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { TextOnlyModal } from '#/ui/modals/TextOnlyModal';
import { HighlightWord } from '#/ui/text/HighlightWord';
import { fontFamily, Palette, Typography } from '#/ui/theme';
import { useEnrollStaffIntro } from './useEnrollStaffIntro';

/**
 * Declaration merging adds this scene's parameters to the shared SceneProps interface, so the
 * screen and its hook can both read them as SceneProps['enrollStaffIntro'].
 */
declare module '#/core/scenes' {
  interface SceneProps {
    enrollStaffIntro: WalkThroughStepProps & {
      /** Opened from a notification, with no home below it. */
      fromNoti?: boolean;
    };
  }
}

/**
 * Used for the highlighted words of the first description and for the second group of tasks, so a
 * change here shows in both.
 */
const blue = '#00abfb';
const green = '#8ac248';

/** The two ways in which people join a workplace: by invitation, or by applying. */
export function EnrollStaffIntroScreen(properties: SceneProps['enrollStaffIntro']) {
  const { isBusy, invite, isMessageShown, finish } = useEnrollStaffIntro(properties);
  return (
    <Screen isBusy={isBusy}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.enrollStaffIntroMethod1Title}
        </Text>
        <Text style={[styles.text, styles.description]}>
          <HighlightWord
            string={strings.enrollStaffIntroDesc1}
            highlight={strings.enrollStaffIntroDesc1Hightlight}
            highlightStyle={[styles.text, styles.highlight]}
          />
        </Text>
        <FButton rounded bgColor={Palette.deepSkyBlue} style={styles.button} onPress={invite}>
          <FButton.MainText>{strings.inviteStaff}</FButton.MainText>
        </FButton>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.enrollStaffIntroMethod2Title}
        </Text>
        <Tasks
          who={strings.enrollStaffIntroSubtitle2_1}
          color={green}
          tasks={[
            strings.enrollStaffIntroDesc2_1_1,
            strings.enrollStaffIntroDesc2_1_2,
            strings.enrollStaffIntroDesc2_1_3,
          ]}
        />
        <Tasks who={strings.enrollStaffIntroSubtitle2_2} color={blue} tasks={[strings.enrollStaffIntroDesc2_2_1]} />
        <Image source={getImgPath().inviteImg} style={styles.picture} />
      </ScrollView>
      <TextOnlyModal isModalVisible={isMessageShown} modalText={strings.inviteMessageSent} onModalHide={finish} />
    </Screen>
  );
}

/**
 * Numbers the tasks by position, so three of them start with "1.", "2." and "3.". Each text is
 * also its React key, so the texts within one group must differ.
 */
function Tasks({ who, color, tasks }: { who: string; color: ColorValue; tasks: string[] }) {
  return (
    <View style={styles.tasks}>
      <Text style={[styles.text, { color }]}>{`<${who}>`}</Text>
      {tasks.map((task, index) => (
        <Text key={task} style={styles.text}>{`${index + 1}. ${task}`}</Text>
      ))}
    </View>
  );
}

/**
 * The highlight style and the colour given to Tasks stand after text in their arrays, so they
 * replace its dark colour but keep its font and line height.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 30 },
  title: { ...Typography.subtitle1, marginTop: 30, marginBottom: 12, color: Palette.dark },
  text: { fontFamily, fontSize: 15, lineHeight: 22, color: Palette.dark },
  highlight: { fontWeight: 'normal', color: blue },
  description: { marginBottom: 20 },
  button: { height: 50 },
  tasks: { marginBottom: 14 },
  picture: { alignSelf: 'center', maxWidth: '100%', marginTop: 16, resizeMode: 'contain' },
});
