/** The host may open any scene, with less than the app's own screens give it. */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { CountryInfo } from '#/core/country';
import { strings } from '#/core/texts/strings';
import { BigMapScreen } from './bigMap/BigMapScreen';
import { CertificationPopUpScreen } from './certificationPopUp/CertificationPopUpScreen';
import { CountrySelectScreen } from './selectCountry/CountrySelectScreen';

// The strings of the first row must come out as numbers cut to five decimals, so 37.564362 shows
// as 37.56436. Zero is a real coordinate, while null and an empty string, which JavaScript would
// turn into 0, must count as no place.
test.each([
  ['37.564362', '126.977011', /37\.56436, 126\.97701/],
  [0, -0.1275, /0\.00000, -0\.12750/],
  [undefined, undefined, strings.noResults],
  [null, '', strings.noResults],
])('the map of %p, %p shows %s', (lat, lng, shown) => {
  render(<BigMapScreen lat={lat as string} lng={lng as string} />);
  screen.getByText(shown);
});

test('the verification stands without the address', () => {
  render(<CertificationPopUpScreen {...({ sendType: 1 } as Parameters<typeof CertificationPopUpScreen>[0])} />);
  screen.getByText(strings.mobileCodeSent);
});

test('the countries are found whatever their records lack, and stay when nobody takes the choice', () => {
  render(<CountrySelectScreen />);
  screen.getByText(strings.noResults);
  const globalInfo = [{ country_code: 'KR', country_name: null, country_phone_code: 82 }] as unknown as CountryInfo[];
  // The list arrives only with the second render, so the screen has to take it up after it has
  // already shown its empty state.
  screen.rerender(<CountrySelectScreen globalInfo={globalInfo} />);
  // The leading space and the small letters must still match the code KR, and the null name must
  // not break the search.
  fireEvent.changeText(screen.getByPlaceholderText(strings.countryNameGuide), ' kr');
  fireEvent.press(screen.getByText('+82'));
  screen.getByText('+82');
});
