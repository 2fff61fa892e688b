/** For the payroll screens that draw their own title bar. */
import { Image, Pressable, StyleSheet, type ColorValue, type ImageRequireSource } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';

interface LeaveProps {
  /** In place of closing the scene. */
  onPress?: () => void;
  color?: ColorValue;
}

interface BarButtonProps extends LeaveProps {
  image: ImageRequireSource;
  label: string;
}

function BarButton({ image, label, color = Palette.black, onPress }: BarButtonProps) {
  const scene = useOwnScene();
  const press = onPress ?? (() => scene.close());
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={() => press()} style={styles.area}>
      <Image source={image} tintColor={color} style={styles.image} />
    </Pressable>
  );
}

export function NavBarBackButton(leave: LeaveProps) {
  return <BarButton image={ImageAssets.icBack} label={spokenName('back')} {...leave} />;
}

export function NavBarCloseButton(leave: LeaveProps) {
  return <BarButton image={ImageAssets.close} label={strings.close} {...leave} />;
}

const styles = StyleSheet.create({
  area: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  image: { width: 26, height: 26 },
});
