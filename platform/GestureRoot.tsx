/** The touch-gesture system of phones works below this view only. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
