/** A stand-alone development build on a phone has no host to sign in: against the played back ends this does it. */
import { useEffect, useState } from 'react';
import { AppRegistry } from 'react-native';
import { AppRoot } from '#/app/AppRoot';
import { withGestures } from '#/app/withGestures';
import { BASE_DOMAIN } from '#/core/configuration';
import { AuthService } from '#/core/storage/AuthService';
import { accounts } from '../accounts';
import standinValues from '../configuration.json';
import { signInOf } from './signIn';

function SignedInRoot() {
  const [isSignedIn, setIsSignedIn] = useState(false);
  useEffect(() => {
    const values = Object.entries(signInOf(accounts[0]!));
    const writes = values.map(([key, value]) => AuthService.getInstance().setItem(key, value));
    void Promise.all(writes).then(() => setIsSignedIn(true));
  }, []);
  return isSignedIn && <AppRoot />;
}

if (BASE_DOMAIN.endsWith(standinValues.API_URL))
  AppRegistry.registerComponent('main', () => withGestures(SignedInRoot));
