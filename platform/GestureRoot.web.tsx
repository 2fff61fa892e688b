/** A browser's gestures need no common root, and the first screen none of their code. */
export { View as GestureRoot } from 'react-native';
