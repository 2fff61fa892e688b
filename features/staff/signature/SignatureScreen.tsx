import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { SignaturePad, type SignaturePadHandle } from '#/platform/SignaturePad';
import { useOrientation } from '#/ui/layout/useOrientation';
import { DashedLine } from '#/ui/shapes/DashedLine';
import { Palette, Typography } from '#/ui/theme';
import { DarkScreen } from './DarkScreen';

interface SignatureScreenProps {
  isBusy: boolean;
  /** The user is done, and has drawn something. It stays on the pad for another try. */
  onSigned: (image: string) => void;
}

/** Takes the employer's signature, with the phone held sideways. */
export function SignatureScreen({ isBusy, onSigned }: SignatureScreenProps) {
  useOrientation('landscape');
  const pad = useRef<SignaturePadHandle>(null);

  const cancel = () => {
    pad.current?.clear();
    popScene();
  };

  const bar = (
    <View style={styles.bar}>
      <BarButton text="취소" onPress={cancel} />
      <Text accessibilityRole="header" style={styles.text}>
        서명하기
      </Text>
      <BarButton text="완료" onPress={() => pad.current?.read()} />
    </View>
  );

  return (
    <DarkScreen header={bar} isBusy={isBusy}>
      <View style={styles.sheet}>
        <SignaturePad ref={pad} label="서명란" onSignature={onSigned} />
        <DashedLine dash={10} color="#979797" style={styles.guide} />
      </View>
    </DarkScreen>
  );
}

function BarButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.button}>
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 30 },
  text: { ...Typography['font-18'], color: Palette.white },
  sheet: { flex: 1, backgroundColor: Palette.white },
  guide: { position: 'absolute', left: 100, right: 100, bottom: 53 },
});
