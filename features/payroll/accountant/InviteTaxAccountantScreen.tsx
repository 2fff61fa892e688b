import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { BlueH50Button } from '#/ui/buttons/buttonKit';
import { DEVICE_WINDOW } from '#/ui/deviceSize';
import { ImageAssets } from '#/ui/images';
import { AutoHeightImage } from '#/ui/layout/AutoHeightImage';
import { Screen } from '#/ui/layout/Screen';
import { WordHighlighter } from '#/ui/text/WordHighlighter';
import { Palette, Typography } from '#/ui/theme';
import { InviteModal } from './InviteModal';
import { useAccountantInvitation } from './useAccountantInvitation';

const steps = [1, 2, 3] as const;

/** What the workplace's tax accountant gains by joining, and the link that lets them. */
export function InviteTaxAccountantScreen() {
  const { invitation, isShown, isBusy, create, share, close } = useAccountantInvitation();
  return (
    <Screen isBusy={isBusy}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <AutoHeightImage
            source={ImageAssets.img_accountant_invite}
            width={DEVICE_WINDOW.PORTRAIT.width - 32}
            defaultHeight={190}
          />
          <View style={styles.texts}>
            <Text style={styles.title}>{strings.inviteTaxAccountantDesc1}</Text>
            <Text style={styles.appeal}>{strings.inviteTaxAccountantDesc2}</Text>
            <Text style={styles.text}>{strings.inviteTaxAccountantDesc3}</Text>
          </View>
        </View>
        <View style={[styles.card, styles.texts]}>
          <Text style={styles.title}>{strings.howToInviteTaxAccountant}</Text>
          {steps.map((step) => (
            <StepRow key={step} step={step} />
          ))}
        </View>
        <Text style={styles.notice}>{strings.noticeAlreadyAccountAddTaxAccountant}</Text>
        <BlueH50Button text={strings.inviteTaxAccountant} onPress={create} />
      </ScrollView>
      <InviteModal
        isVisible={isShown}
        link={invitation?.link_url}
        dueDate={invitation?.due_date}
        onInvite={share}
        onClose={close}
      />
    </Screen>
  );
}

function StepRow({ step }: { step: (typeof steps)[number] }) {
  return (
    <View style={styles.step}>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{`STEP ${step}`}</Text>
      </View>
      <WordHighlighter
        text={strings[`howToInviteTaxAccountantStep${step}`]}
        words={[strings[`howToInviteTaxAccountantStep${step}Highlight`]]}
        style={[styles.text, styles.stepText]}
        highlightStyle={Typography.subtitle3}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: { overflow: 'hidden', borderWidth: 1, borderColor: Palette.lightPeriwinkle, borderRadius: 3 },
  texts: { gap: 12, padding: 16 },
  title: { ...Typography.subtitle1, color: Palette.dark },
  appeal: { ...Typography.subtitle3, color: Palette.themeColor },
  text: { ...Typography.body2, color: Palette.dark },
  step: { flexDirection: 'row', gap: 10 },
  pill: {
    width: 58,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Palette.themeColor,
  },
  pillText: { ...Typography.subtitle4, color: Palette.white },
  stepText: { flex: 1, paddingTop: 2 },
  notice: { ...Typography.caption1, color: Palette.brownGreyFive },
});
