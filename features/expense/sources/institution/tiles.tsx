import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';
import type { FinanceInstitution } from '../../service/sources';
import { FinanceRegisterStyles } from '../FinanceRegisterStyles';
import { logoOf } from './bankLogos';

interface TileProps {
  institution: FinanceInstitution;
  width: number;
  isChosen: boolean;
  onPress: () => void;
}

export function BankTile({ institution: { code, name }, width, isChosen, onPress }: TileProps) {
  const logo = logoOf(code);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={textOf(name) || textOf(code)}
      aria-checked={isChosen}
      onPress={onPress}
      style={[FinanceRegisterStyles.frame, styles.tile, { width, height: 67 }]}
    >
      {logo ? (
        <Image
          source={ImageAssets[logo.image]}
          resizeMode="contain"
          style={{ width: logo.width, height: logo.height, maxWidth: '100%' }}
        />
      ) : (
        <Text style={FinanceRegisterStyles.name}>{textOf(name)}</Text>
      )}
      {isChosen && <View style={[StyleSheet.absoluteFill, styles.tint]} />}
    </Pressable>
  );
}

export function CardCompanyTile({ institution, width, isChosen, onPress }: TileProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        FinanceRegisterStyles.frame,
        isChosen && FinanceRegisterStyles.chosenFrame,
        styles.tile,
        { width, height: width },
      ]}
    >
      <Text style={FinanceRegisterStyles.name}>{textOf(institution.name)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  tint: { backgroundColor: 'rgba(0, 125, 255, 0.1)' },
});
