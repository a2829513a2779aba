import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from './App';
import { prepareProcess } from './start';

prepareProcess();

AppRegistry.registerComponent('quorvamobile', () => App);
// Also as "main", the name that the native shell and the browser page ask for.
registerRootComponent(App);
