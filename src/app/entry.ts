import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { finishSignInWindow } from '@/platform/oidc/wayBack';

import { App } from './App';
import { prepareProcess } from './start';

// The window in which a user signed in comes back to this page and closes: the app runs in the other one.
if (!finishSignInWindow()) {
  prepareProcess();

  AppRegistry.registerComponent('quorvamobile', () => App);
  // Also as "main", the name that the native shell and the browser page ask for.
  registerRootComponent(App);
}
