/*
 * A field that shows one country and, when pressed, opens a scene with all of them. On loading it
 * fetches the list and, unless the owner passes a `value`, the app's current country. That start
 * and a later choice by the user both go through `take`, which updates the app's country, the
 * field and the owner in this order.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { countryService, type CountryInfo } from '#/core/country';
import { openScene, popScene } from '#/core/scenes';
import { textOf } from '#/core/serverValues';
import { strings } from '#/core/texts/strings';
import { tell } from '#/ui/alerts';
import { ImageAssets } from '#/ui/images';
import { useLoad } from '#/ui/loading/useLoad';
import { fontFamily, Palette } from '#/ui/theme';

export const CountryCodePickerType = { PhoneCode: 'PhoneCode', Name: 'Name' } as const;

interface CountryCodePickerFieldProps {
  /** Without one it shows both the name and the calling code. */
  type?: keyof typeof CountryCodePickerType;
  /** Wins over the field's own choice. */
  value?: CountryInfo;
  /** A field without a `value` also reports the country it starts with; `isChosen` tells the user's choice from that. */
  onValueChange?: (country: CountryInfo, isChosen: boolean) => void;
  hideArrow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * For a country named Korea with the code 82, `PhoneCode` gives "+82", `Name` gives "Korea", and
 * no type gives "Korea (+82)".
 */
function titleOf({ country_name, country_phone_code }: CountryInfo, type?: string): string {
  const [name, callingCode] = [textOf(country_name), `+${textOf(country_phone_code)}`];
  if (type === CountryCodePickerType.PhoneCode) return callingCode;
  return type === CountryCodePickerType.Name ? name : `${name} (${callingCode})`;
}

/** Shows a country and opens the list of all. The choice also becomes the app's current country. */
export function CountryCodePickerField({ type, value, onValueChange, hideArrow, style }: CountryCodePickerFieldProps) {
  // Set on every choice, but seen only while there is no `value`. An owner that passes one must
  // update it in `onValueChange`, or the field keeps showing the old country.
  const [own, setOwn] = useState<CountryInfo>();
  const take = (country: CountryInfo, isChosen: boolean) => {
    countryService.setCurrentCountryCode(country.country_code);
    setOwn(country);
    onValueChange?.(country, isChosen);
  };

  const countries = useLoad(async () => {
    const all = await countryService.getCountryInfo();
    // With a `value` the current country is not even asked for, so loading neither reports
    // anything nor touches the app's country.
    const current = value ? undefined : await countryService.getCurrentCountryInfo();
    if (current) take(current, false);
    return all;
  });

  const goSelectCountry = async () => {
    // If the list is not there yet, a press loads it again and waits. Only when that brings
    // nothing either is the user told to check the network.
    const globalInfo = countries.value ?? (await countries.reload());
    if (!globalInfo) return tell(strings.checkYourNetwork);
    openScene('selectCountry', {
      globalInfo,
      onPressItem(country) {
        // The choice is taken first and the scene closed after it, so the field already has the
        // new country when it is seen again.
        take(country, true);
        popScene();
      },
    });
  };

  const shown = value ?? own;
  // Until a country is known the field takes no room.
  if (!shown) return null;
  const title = titleOf(shown, type);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${strings.selectCountry} ${title}`}
      onPress={goSelectCountry}
      style={[styles.box, style]}
    >
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {!hideArrow && <Image source={ImageAssets.btn_arrow_updown} resizeMode="contain" style={styles.arrow} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 15,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: Palette.lightPeriwinkle,
    borderRadius: 3,
    backgroundColor: Palette.white,
  },
  title: { flex: 1, fontFamily, fontSize: 15, color: Palette.dark },
  arrow: { width: 20, height: 20 },
});
