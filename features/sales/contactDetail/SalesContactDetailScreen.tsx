/*
 * Loads one contact and shows the portrait, three ways to reach the person, and those details that
 * have a value. The contact is undefined until a load has brought it, and the reads allow for
 * that, so the layout is drawn at once with its values left out. The link builders turn phone and
 * email into links, and Way opens them or stays disabled when the link is empty.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { callLink, mailLink, messageLink } from '#/core/contactLinks';
import { openURL } from '#/core/openUrl';
import type { SceneProps } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { CloseTitleHeader } from '#/ui/layout/CloseTitleHeader';
import { Screen } from '#/ui/layout/Screen';
import { useLoad } from '#/ui/loading/useLoad';
import { fontFamily, Palette } from '#/ui/theme';
import { SalesProfileImage } from '../frame/SalesProfileImage';
import { getContactDetail } from '../service/SalesService';

/**
 * Adds this scene's parameters to the shared SceneProps by declaration merging, which is what lets
 * the component below take its props from there. Both ids are required, since getContactDetail is
 * called with the two of them.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    salesContactDetail: { storeId: number; contactId: number };
  }
}

/**
 * Each pair holds a key of strings and then a key of the contact. They differ for the phone, whose
 * label is phoneNumber and whose field is phone. The rows appear in this order, and as const keeps
 * the keys as literal types for the two lookups.
 */
const fields = [
  ['name', 'name'],
  ['company', 'company'],
  ['department', 'department'],
  ['position', 'position'],
  ['phoneNumber', 'phone'],
  ['email', 'email'],
] as const;

/** One contact, and the ways to reach them. */
export function SalesContactDetailScreen({ storeId, contactId }: SceneProps['salesContactDetail']) {
  const { value: contact, isLoading } = useLoad(() => getContactDetail(storeId, contactId));
  // One text serves both the call link and the message link, so the two buttons use the same
  // number.
  const phone = textOf(contact?.phone);
  return (
    <Screen header={<CloseTitleHeader title="상세정보" />} isBusy={isLoading}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.portrait}>
          <SalesProfileImage size={111} profileImage={contact?.profileImageUri} />
        </View>
        <View style={styles.ways}>
          <Way image={ImageAssets.call} label={strings.makingAPhoneCall} link={callLink(phone)} />
          <Way image={ImageAssets.talk} label={strings.sendMessage} link={messageLink(phone)} />
          <Way
            image={ImageAssets.message}
            label={strings.sendEmail}
            link={contact ? mailLink(textOf(contact.email)) : ''}
          />
        </View>
        <View style={styles.heading}>
          <Text accessibilityRole="header" style={styles.headingText}>
            기본정보
          </Text>
        </View>
        {fields.map(
          ([label, field]) =>
            textOf(contact?.[field]) !== '' && (
              <View key={field} style={styles.row}>
                <Text style={styles.label}>{strings[label]}</Text>
                <Text numberOfLines={2} selectable style={styles.value}>
                  {contact?.[field]}
                </Text>
              </View>
            ),
        )}
      </ScrollView>
    </Screen>
  );
}

/** Does nothing without a link. */
function Way({ image, label, link }: { image: ImageRequireSource; label: string; link: string }) {
  // An empty link is falsy and disables the button, so openURL is not called with an empty text.
  // void marks the promise as deliberately not awaited.
  return (
    <TouchableOpacity accessibilityRole="button" disabled={!link} onPress={() => void openURL(link)} style={styles.way}>
      <Image source={image} style={styles.wayImage} />
      <Text style={styles.wayLabel}>{label}</Text>
    </TouchableOpacity>
  );
}

/**
 * The three ways each have flex 1 and so share their row equally, however long their labels are.
 * In the detail rows the label holds its width of 93, which lets the values start at one edge, and
 * minWidth 0 allows a long email to narrow to the space left.
 */
const styles = StyleSheet.create({
  content: { padding: 20 },
  portrait: { alignItems: 'center', marginTop: 15 },
  ways: { flexDirection: 'row', marginVertical: 30 },
  way: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 8 },
  wayImage: { width: 28, height: 28 },
  wayLabel: { fontFamily, fontSize: 14, textAlign: 'center', color: Palette.dark },
  heading: { paddingBottom: 12, marginBottom: 8, borderBottomWidth: 1, borderBottomColor: Palette.black },
  headingText: { fontFamily, fontSize: 16, fontWeight: 'bold', color: Palette.black },
  row: { flexDirection: 'row', paddingVertical: 10 },
  label: { width: 93, flexShrink: 0, fontFamily, fontSize: 16, color: Palette.black },
  value: { flex: 1, minWidth: 0, fontFamily, fontSize: 16, color: Palette.brownGreyFive },
});
