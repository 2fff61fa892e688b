import { Text } from 'react-native';
import { strings } from '#/core/texts/strings';

export function AppRouter() {
  return <Text>{strings.confirm}</Text>;
}
