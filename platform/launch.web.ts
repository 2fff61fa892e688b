import { AppRegistry } from 'react-native';
import { browserHost, type LaunchProperties } from './browserHost';
import { answerKeyPresses } from './keyPresses';

/** In a browser nobody else does it: the page starts the root with the launch properties of its host. */
export function launchRoot(name: string, prepare: (properties: LaunchProperties) => Promise<void>): void {
  const rootTag = document.getElementById('root');
  if (!rootTag) return;
  answerKeyPresses();
  const initialProps = browserHost()?.launchProperties ?? {};
  // In a browser the registry returns the root that it has mounted, which the types do not say.
  const mount = () => AppRegistry.runApplication(name, { rootTag, initialProps }) as unknown as { unmount(): void };
  const start = () => {
    let root = mount();
    const host = browserHost();
    if (host) host.root = { unmount: () => root.unmount(), mount: () => void (root = mount()) };
  };
  prepare(initialProps).then(start, start);
}
