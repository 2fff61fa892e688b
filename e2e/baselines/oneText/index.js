/* What the toolkit itself costs: one line of text. */
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text>Scene 0</Text>);
