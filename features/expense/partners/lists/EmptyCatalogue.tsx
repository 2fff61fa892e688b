import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { nanumSquare, Palette } from '#/ui/theme';
import { Link } from '../../documents/listKit/listParts';

interface EmptyCatalogueProps {
  message: string;
  createTitle: string;
  onCreate: () => void;
  /** Left out once the tax portal is linked. */
  onLinkTaxPortal?: () => void;
}

export function EmptyCatalogue({ message, createTitle, onCreate, onLinkTaxPortal }: EmptyCatalogueProps) {
  return (
    <View style={styles.empty}>
      <Image source={ImageAssets.character} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>
        {`${message}\n`}
        {onLinkTaxPortal && (
          <>
            <Link text="홈택스 데이터를 동기화" onPress={onLinkTaxPortal} />
            {'하시거나,\n'}
          </>
        )}
        첫 <Link text={createTitle} onPress={onCreate} />
        해보세요.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingTop: 60 },
  picture: { width: 120, height: 120 },
  text: { fontFamily: nanumSquare.regular, fontSize: 15, lineHeight: 28, textAlign: 'center', color: Palette.black },
});
