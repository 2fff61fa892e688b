/** Registers the root with the host that loads this code, and starts it where no host does. */
import 'expo';
import { AppRegistry } from 'react-native';
import { languageService } from '#/core/language';
import { startCrashReporter } from '#/platform/crashReporter';
import { launchRoot } from '#/platform/launch';
import '#/platform/motion';
import { mendNestedLists } from '#/platform/nestedLists';
import { loadSharedChunkWithScenes } from '#/platform/sharedChunk';
import { provideTypeFaces } from '#/platform/typeFaces';
import { AppRoot } from './AppRoot';
import { withGestures } from './withGestures';

startCrashReporter();
// Early, so that the texts travel while the rest runs: the root is mounted only once they have come.
launchRoot('KelvoOwner', ({ usedLanguage }) => languageService.prepare(usedLanguage));
loadSharedChunkWithScenes();
provideTypeFaces();
mendNestedLists();
AppRegistry.registerComponent('KelvoOwner', () => withGestures(AppRoot));
// The name that the generated stand-alone apps start.
AppRegistry.registerComponent('main', () => withGestures(AppRoot));
