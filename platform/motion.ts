import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const remember = (reduces: boolean) => void (isReduced = reduces);
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

/** The user has asked the system to keep things from sliding about. */
export const wantsLessMotion = (): boolean => isReduced;
