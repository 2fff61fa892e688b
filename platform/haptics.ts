/** Short impulses that the user feels; phones without them vibrate, and where nothing moves nothing happens. */
import { impactAsync, ImpactFeedbackStyle, notificationAsync, NotificationFeedbackType } from 'expo-haptics';
import { Vibration } from 'react-native';

const vibration = 10;

export function lightImpact(): void {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => Vibration.vibrate(vibration));
}

export function successPattern(): void {
  notificationAsync(NotificationFeedbackType.Success).catch(() => Vibration.vibrate(vibration));
}
