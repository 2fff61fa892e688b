/* What a stack of scenes costs that is built with the usual library: each shows one line of text. */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();

window.baseline = {
  open: (name) => navigation.dispatch(StackActions.push('scene', { name })),
  close: () => navigation.dispatch(StackActions.pop()),
};

const Scene = ({ route }) => <Text>Scene {route.params?.name ?? 0}</Text>;

registerRootComponent(() => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="scene" component={Scene} />
    </Stack.Navigator>
  </NavigationContainer>
));
