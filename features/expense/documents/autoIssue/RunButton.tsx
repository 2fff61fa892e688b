import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';
import { Turning } from '#/ui/shapes/Turning';
import { Palette } from '#/ui/theme';

interface RunButtonProps {
  /** Whose documents it stops or starts, for screen readers. */
  name: string;
  isPaused: boolean;
  onPress: () => Promise<void>;
}

const turnDuration = 3000;

/** Pauses a recurring document or lets it go on. A ring turns around it while it runs. */
export function RunButton({ name, isPaused, onPress }: RunButtonProps) {
  const { send } = useSending();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${name} 자동 발행 ${isPaused ? '재개' : '일시정지'}`}
      onPress={() => void send(onPress)}
      style={styles.button}
    >
      {!isPaused && (
        <Turning duration={turnDuration} style={StyleSheet.absoluteFill}>
          <Image source={ImageAssets.loopCircle} style={styles.ring} />
        </Turning>
      )}
      <View style={styles.circle}>
        {isPaused ? (
          <View style={styles.triangle} />
        ) : (
          <>
            <View style={styles.bar} />
            <View style={styles.bar} />
          </>
        )}
      </View>
    </TouchableOpacity>
  );
}

const size = { width: 44, height: 44 };
const centred = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  button: { ...size, ...centred },
  ring: size,
  circle: { ...centred, width: 28, height: 28, gap: 4, borderRadius: 14, backgroundColor: Palette.deepSkyBlue },
  bar: { width: 3, height: 12, backgroundColor: Palette.white },
  triangle: {
    marginLeft: 3,
    borderLeftWidth: 11,
    borderTopWidth: 7,
    borderBottomWidth: 7,
    borderColor: 'transparent',
    borderLeftColor: Palette.white,
  },
});
