/*
 * Draws the button that reads the phone's current network, the dialog that asks to confirm it and
 * the notice of success. State and requests live in useWifiRegistration; this component shows them
 * and passes presses back. The first press fills in the ssid and opens the dialog, whose own
 * button sends the registration. Once the notice has hidden, finishRegistration takes over with
 * the scene.
 */
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { strings } from '#/core/texts/strings';
import { FilledButton } from '#/ui/buttons/FilledButton';
import { DEVICE_SCREEN } from '#/ui/deviceSize';
import { getImgPath } from '#/ui/images';
import { Screen } from '#/ui/layout/Screen';
import { TextOnlyModal } from '#/ui/modals/TextOnlyModal';
import { Palette, Typography } from '#/ui/theme';
import { finishRegistration, type RegistrationProps } from '../registration';
import { useWifiRegistration } from './useWifiRegistration';
import { WifiConfirmModal } from './WifiConfirmModal';

/**
 * Declaration merging adds this scene to the shared interface, which is where the component below
 * and useWifiRegistration get the type of their properties.
 */
declare module '#/core/scenes' {
  interface SceneProps {
    wifiRegister: RegistrationProps & {
      /** How long the notice of success stays, in milliseconds. */
      walkThroughDelay?: number;
    };
  }
}

/** Makes the network that the phone is on the workplace's device. */
export function WifiRegisterScreen(properties: SceneProps['wifiRegister']) {
  // Read during render because it is a hook; the notice's callback runs later and needs the scene
  // then.
  const scene = useOwnScene();
  // isSending belongs to the registration, so the screen does not turn busy while readNetwork is
  // still at work.
  const { ssid, isModalVisible, isCompleteModalVisible, isSending, readNetwork, cancel, register } =
    useWifiRegistration(properties);
  return (
    <Screen isBusy={isSending}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {strings.wifiRegisterTitle}
        </Text>
        <Text style={styles.description}>{strings.wifiRegisterDesc}</Text>
        <Image source={getImgPath().wifi2} resizeMode="contain" style={styles.picture} />
        <FilledButton
          buttonText={strings.register}
          bgColor={Palette.deepSkyBlue}
          activeBgColor={Palette.deepSkyBlue}
          onPress={readNetwork}
        />
      </ScrollView>
      <WifiConfirmModal isVisible={isModalVisible} ssid={ssid} onCancel={cancel} onRegister={register} />
      <TextOnlyModal
        isModalVisible={isCompleteModalVisible}
        modalText={strings.wifiRegisterCompleted}
        onModalHide={() => finishRegistration(properties, scene)}
      />
    </Screen>
  );
}

/**
 * The picture may be as wide as the portrait screen less 32, which is the content's padding of 16
 * on both sides.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: 12, padding: 16, paddingTop: 40 },
  title: { ...Typography.h2, textAlign: 'center', color: Palette.dark },
  description: { ...Typography.body2, textAlign: 'center', color: Palette.metallicBlue },
  picture: { maxWidth: DEVICE_SCREEN.PORTRAIT.width - 32, marginVertical: 'auto' },
});
