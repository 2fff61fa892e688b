/** The system has the app's main face; the headers' is packaged. Texts drawn before it has come take the system's. */
import { loadAsync } from 'expo-font';

export function provideTypeFaces(): void {
  loadAsync({
    NanumSquare_acR: require('#/assets/fonts/VontrelSquareR.ttf'),
    NanumSquare_acB: require('#/assets/fonts/VontrelSquareB.ttf'),
  }).catch(() => {});
}
