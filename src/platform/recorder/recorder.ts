import { TurboModuleRegistry } from 'react-native';

import type { Recorder } from './types';

// A build without an `org` has no native module, and without that the package throws while it loads.
const kit: typeof import('@fullstory/react-native') | undefined = TurboModuleRegistry.get('FullStory')
  ? require('@fullstory/react-native')
  : undefined;

export const recorder: Recorder = {
  event: (name, properties = {}) => kit?.default.event(name, properties),
  startPage: name => kit && new kit.FSPage(name).start(),
  setUserVariables: variables => kit?.default.setUserVars(variables),
};
