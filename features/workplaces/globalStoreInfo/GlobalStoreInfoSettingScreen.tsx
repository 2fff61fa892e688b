/*
 * Shows the stored information of a workplace abroad, with buttons that lead to the edit form and
 * to the store policy. The data and the actions come from useGlobalStoreInfo, and the code here
 * only turns them into text. Until the information is there, info is undefined, so each row has to
 * cope with a missing value. A failed load puts a retry above the rows without removing them.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import type { InterfaceProps } from './storeInfo';
import { useGlobalStoreInfo } from './useGlobalStoreInfo';

declare module '#/core/scenes' {
  // Adds this scene and its optional flag to the shared list of scene props; the declaration
  // exists for the type checker only.
  interface SceneProps {
    'storeInfoSetting@Global': { needToUpdate?: boolean };
  }
}

/**
 * Tests with || and not ??, so that an empty text gets the dash as well as a missing one.
 */
const orDash = (text?: string) => text || '-';

/**
 * With calling code 82 and number 377 the result is +82 377, and a code like 1-684 keeps its dash.
 * Without a code the number stands alone, with no plus sign. Without a number the result is empty,
 * even when a country is known.
 */
function phoneText(info?: InterfaceProps): string {
  if (!info?.store_phone) return '';
  const callingCode = info.phoneCountryInfo?.country_phone_code;
  return callingCode ? `+${callingCode} ${info.store_phone}` : info.store_phone;
}

/** The information of a workplace abroad. */
export function GlobalStoreInfoSettingScreen() {
  const { info, timeZone, hasFailed, reload, edit, openPolicy } = useGlobalStoreInfo();
  // The test of info before the address lines are joined gives orDash undefined while nothing is
  // loaded; reading address1 directly would throw. The store name and phone number do not pass
  // through orDash, so these rows stay blank instead of showing a dash. The hitSlop of the edit
  // button extends the touch area of its small icon.
  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.page}>
        {hasFailed && <LoadFailed onRetry={reload} />}
        <View style={styles.headingRow}>
          <Text accessibilityRole="header" style={styles.heading}>
            {strings.basicInfo}
          </Text>
          <TouchableOpacity accessibilityRole="button" accessibilityLabel={strings.modify} hitSlop={12} onPress={edit}>
            <Image source={ImageAssets.btn_edit} resizeMode="contain" style={styles.icon} />
          </TouchableOpacity>
        </View>
        <View style={styles.box}>
          <Fact label={strings.storeName} value={info?.store_name} />
          <Fact label={strings.phoneNumber} value={phoneText(info)} />
        </View>
        <View style={styles.box}>
          <Fact label={strings.address} value={orDash(info && info.address1 + info.address2)} />
          <Fact label={strings.cityName} value={orDash(info?.cityName)} />
          <Fact label={strings.state} value={orDash(info?.region)} />
          <Fact label={strings.zip} value={orDash(info?.postal_code)} />
          <Fact label={strings.country} value={orDash(info?.country_name)} />
        </View>
        <View style={styles.box}>
          <Fact label={strings.timezone} value={timeZone} />
        </View>
        <View style={styles.box}>
          <Fact label={strings.storeId} value={orDash(info?.nick_id)} />
        </View>
        <View style={styles.headingRow}>
          <Text accessibilityRole="header" style={styles.heading}>
            {strings.basicInfoDetail}
          </Text>
        </View>
        <TouchableOpacity accessibilityRole="button" onPress={openPolicy} style={styles.band}>
          <Text style={styles.policy}>{strings.storePolicy}</Text>
          <Image source={ImageAssets.iconArrowRight} resizeMode="contain" style={styles.arrow} />
        </TouchableOpacity>
      </ScrollView>
    </Screen>
  );
}

/**
 * Label and value share the width 2 to 3, so a long value wraps within its own column. An
 * undefined value renders as nothing and leaves the label in place.
 */
function Fact({ label, value }: { label: string; value?: string }) {
  return (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * Shared by label and value, so that their lines have the same height and stay level within a row.
 */
const text = { fontFamily, fontSize: 14, lineHeight: 21 };

/**
 * The heading takes the free width with flex: 1, which pushes the edit icon to the right edge. In
 * label and value the spread comes first, so that keys added after it would win.
 */
const styles = StyleSheet.create({
  page: { gap: 10, padding: 16, paddingBottom: 40 },
  headingRow: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  heading: { flex: 1, fontFamily, fontSize: 16, fontWeight: fontWeight('600'), color: Palette.dark },
  icon: { width: 28, height: 28 },
  box: { gap: 12, padding: 16, borderRadius: 3, backgroundColor: Palette.whiteTwo },
  fact: { flexDirection: 'row' },
  label: { ...text, flex: 2, color: Palette.metallicBlue },
  value: { ...text, flex: 3, textAlign: 'right', color: Palette.dark },
  band: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    borderRadius: 3,
    backgroundColor: Palette.paleGrey,
  },
  policy: { flex: 1, fontFamily, fontSize: 15, color: Palette.dark },
  arrow: { width: 16, height: 16 },
});
