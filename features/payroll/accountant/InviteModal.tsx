import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { strings } from '#/core/texts/strings';
import { storeTime } from '#/core/time';
import { BlueH50Button } from '#/ui/buttons/buttonKit';
import { ImageAssets } from '#/ui/images';
import { BaseModal } from '#/ui/modals/BaseModal';
import { Palette, Typography } from '#/ui/theme';

interface InviteModalProps {
  isVisible: boolean;
  link?: string;
  dueDate?: number;
  onInvite: () => void;
  onClose: () => void;
}

export function InviteModal({ isVisible, link, dueDate, onInvite, onClose }: InviteModalProps) {
  return (
    <BaseModal isVisible={isVisible} accessibilityLabel={strings.shareInviteLink} contentStyle={styles.content}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.close}
        onPress={onClose}
        style={styles.close}
      >
        <Image source={ImageAssets.close} tintColor="#99adc2" style={styles.closeIcon} />
      </TouchableOpacity>
      <Text style={styles.title}>{strings.shareInviteLink}</Text>
      <Text style={styles.text}>{strings.uponJoinTaxAccountant}</Text>
      <Text selectable style={styles.link}>
        {link}
      </Text>
      <Text style={styles.period}>
        {dueDate ? strings.formatString(strings.availablePeriod, storeTime(dueDate).format('lll')) : ''}
      </Text>
      <BlueH50Button text={strings.invite} onPress={onInvite} />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20, paddingTop: 44 },
  close: { position: 'absolute', top: 0, right: 0, padding: 7 },
  closeIcon: { width: 30, height: 30 },
  title: { ...Typography.subtitle1, textAlign: 'center', color: Palette.dark },
  text: { ...Typography.body2, marginTop: 12, textAlign: 'center', color: Palette.metallicBlue },
  link: { ...Typography.subtitle2, marginTop: 24, textAlign: 'center', color: Palette.dark },
  period: { ...Typography.caption1, marginTop: 4, marginBottom: 24, textAlign: 'center', color: Palette.metallicBlue },
});
