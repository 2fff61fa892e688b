import { Platform } from 'react-native';

/** Tells screen readers that a button stands for something chosen; browsers know another word for it than phones. */
export const chosenState = (isChosen: boolean): object =>
  Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { 'aria-selected': isChosen };
