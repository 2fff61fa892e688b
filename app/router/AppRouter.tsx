/** Draws the open scenes as cards that slide over one another. */
import {
  BaseNavigationContainer,
  CommonActions,
  createNavigationContainerRef,
  DefaultTheme,
  LinkingContext,
  LocaleDirContext,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { Easing } from 'react-native';
import { sceneTable } from '#/app/scenes/sceneTable';
import { sceneKeys } from '#/core/sceneKeys';
import { connectRouter, openScene, type SceneKey } from '#/core/scenes';
import * as backKey from '#/platform/backKey';
import { listenToHost, showOpenScenesToHost } from '#/platform/host';
import { Palette } from '#/ui/theme';
import { openSceneKeys, openScenes, sceneRouter } from './openScenes';
import { SceneCard } from './SceneCard';
import { trackScene } from './tracking';

connectRouter(sceneRouter);
showOpenScenesToHost(openSceneKeys);

// Before any screen listens, so that each is asked before the router.
backKey.listen(() => {
  if (sceneRouter.current() === 'scheduleTutorial') return true;
  if (openScenes.get().length === 1) return false;
  sceneRouter.pop();
  return true;
});

// The host opens the scenes that no screen opens. It may be of another version and know others.
listenToHost((event, body) => {
  if (event !== 'openScene') return;
  const { key, props } = body as { key: SceneKey; props?: Record<string, unknown> };
  if (sceneKeys.includes(key)) openScene(key, props);
});

const Stack = createStackNavigator<{ scene: undefined; modal: undefined }>();
const navigation = createNavigationContainerRef<{ scene: undefined; modal: undefined }>();

/** The library is told which cards lie there, and no more than that. */
function cards() {
  const scenes = openScenes.get();
  return {
    index: scenes.length - 1,
    routes: scenes.map(({ key, number }) => ({
      key: String(number),
      name: sceneTable[key].isModal ? ('modal' as const) : ('scene' as const),
    })),
  };
}

const redraw = () => navigation.dispatch((state) => CommonActions.reset({ ...state, ...cards() }));

export function AppRouter() {
  useEffect(() => {
    redraw();
    return openScenes.subscribe(redraw);
  }, []);
  return (
    <LinkingContext value={withoutLinks}>
      <LocaleDirContext value="ltr">
        <BaseNavigationContainer ref={navigation} initialState={cards()} theme={DefaultTheme}>
          <Stack.Navigator screenOptions={slideIn} screenListeners={{ transitionEnd: () => trackScene('') }}>
            <Stack.Screen name="scene" component={SceneCard} />
            <Stack.Screen name="modal" component={SceneCard} options={comeUp} />
          </Stack.Navigator>
        </BaseNavigationContainer>
      </LocaleDirContext>
    </LinkingContext>
  );
}

const withoutLinks = { options: { enabled: false, prefixes: [] } };

const slide = { animation: 'timing', config: { duration: 400, easing: Easing.out(Easing.cubic) } } as const;

const slideIn: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
  transitionSpec: { open: slide, close: slide },
  cardStyle: { flex: 1, backgroundColor: Palette.background },
};

const comeUp: StackNavigationOptions = { animation: 'slide_from_bottom' };
