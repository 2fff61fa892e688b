import { AppRegistry } from 'react-native';
import { browserHost, type LaunchProperties } from './browserHost';
import { answerKeyPresses } from './keyPresses';

/** In a browser nobody else does it: the page starts the root with the launch properties of its host. */
export function launchRoot(name: string, prepare: (properties: LaunchProperties) => Promise<void>): void {
  const rootTag = document.getElementById('root');
  if (!rootTag) return;
  answerKeyPresses();
  const initialProps = browserHost()?.launchProperties ?? {};
  const start = () => AppRegistry.runApplication(name, { rootTag, initialProps });
  prepare(initialProps).then(start, start);
}
