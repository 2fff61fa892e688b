import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { languageService } from '#/core/language';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

interface ConsentRowProps {
  title: string;
  /** Of the page that says what is consented to. */
  address: string;
  isGiven: boolean;
  onToggle: () => void;
}

export function ConsentRow({ title, address, isGiven, onToggle }: ConsentRowProps) {
  return (
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="checkbox" aria-checked={isGiven} onPress={onToggle} style={styles.choice}>
        <Image source={isGiven ? ImageAssets.icCheckCircle : ImageAssets.icUnCheckCircle} style={styles.icon} />
        <Text style={[styles.title, isGiven && styles.given]}>{title}</Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="link"
        accessibilityLabel={`${title} 내용 보기`}
        onPress={() => void languageService.openLink(address)}
        style={styles.link}
      >
        <Image source={ImageAssets.btn_arrow_gray} style={styles.icon} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  link: { width: 44, alignItems: 'flex-end', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
  title: { ...Typography['font-15'], flex: 1, color: Palette.greyblue },
  given: { color: Palette.dark },
});
