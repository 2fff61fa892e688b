/*
 * Draws one web application: the person and a delete button on top, then the message, cut to two
 * lines until it is opened, and buttons for the résumé, a call and an email. Server texts pass
 * through textOf first, and an email that comes out empty leaves out its button. Removal is handed
 * to the caller, while the contact buttons open the PDF scene or call the functions of
 * contactApplicant themselves.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import type { WebApplicantRecord } from '#/api/clients/staff';
import { openScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Portrait } from '#/ui/profileImage/Portrait';
import { ReadMoreText } from '#/ui/text/ReadMoreText';
import { fontFamily, Palette } from '#/ui/theme';
import { callApplicant, writeToApplicant } from './contactApplicant';

interface WebApplicantRowProps {
  applicant: WebApplicantRecord;
  /**
   * Called at once on a press, without a question here. In the joining list the hook's remove asks
   * for confirmation before it deletes.
   */
  onRemove: () => void;
}

/** Somebody who applied on the web and has no account yet. */
export function WebApplicantRow({ applicant, onRemove }: WebApplicantRowProps) {
  const name = textOf(applicant.applicantName);
  const email = textOf(applicant.applicantEmail);
  // Both the button's text and the title of the PDF scene: the name 박지호 gives 이력서_박지호.
  const resumeTitle = `이력서_${name}`;
  // The delete icon is only 20 by 20; a hitSlop of 12 on each side makes the touch area 44 by 44.
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <Portrait source={{ uri: '' }} widthStyle="42" heightStyle="42" />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${strings.delete} ${name}`}
          hitSlop={12}
          onPress={onRemove}
        >
          <Image source={ImageAssets.closedGray} style={styles.close} />
        </TouchableOpacity>
      </View>
      <View style={styles.application}>
        <ReadMoreText
          numberOfLines={2}
          readMoreText="더보기"
          readLessText=" 줄이기"
          readMoreStyle={styles.toggle}
          readLessStyle={styles.toggle}
        >
          {textOf(applicant.applicantMessage)}
        </ReadMoreText>
        <View style={styles.buttons}>
          <ContactButton
            icon={ImageAssets.pdfImage}
            title={resumeTitle}
            onPress={() => openScene('pdf', { uri: textOf(applicant.applicantResumeUrl), naviTitle: resumeTitle })}
          />
          <ContactButton
            icon={ImageAssets.icLocalPhone}
            title="전화걸기"
            onPress={() => callApplicant(textOf(applicant.applicantPhone))}
          />
          {email !== '' && (
            <ContactButton icon={ImageAssets.icEmail} title="이메일 전송" onPress={() => writeToApplicant(email)} />
          )}
        </View>
      </View>
    </View>
  );
}

interface ContactButtonProps {
  /**
   * The number that require gives for a bundled image, so an object with a uri does not fit here.
   */
  icon: ImageRequireSource;
  title: string;
  onPress: () => void;
}

/**
 * The title takes what the icon and arrow leave: 145 less 2 of border, 14 of padding, 35 of images
 * and 8 of gaps is 86. Longer titles, such as a résumé with a long name, are cut to one line.
 */
function ContactButton({ icon, title, onPress }: ContactButtonProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
      <Image source={icon} style={styles.icon} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Image source={ImageAssets.btn_arrow_gray} style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * Two contact buttons and their gap take 300, three take 455, so on a narrower screen the third
 * wraps to a centred second line.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: 15, backgroundColor: Palette.white },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 74,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Palette.whiteGrey,
  },
  name: { flex: 1, fontFamily, fontSize: 16, fontWeight: 'bold', color: Palette.dark },
  close: { width: 20, height: 20 },
  application: { paddingVertical: 16, backgroundColor: Palette.whiteTwo },
  toggle: { color: Palette.metallicBlue },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10, marginTop: 16 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    width: 145,
    height: 50,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  icon: { width: 25, height: 25 },
  title: { flex: 1, fontFamily, fontSize: 13, color: Palette.dark },
  arrow: { width: 10, height: 10 },
});
