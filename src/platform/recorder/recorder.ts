import FullStory, { FSPage } from '@fullstory/react-native';

import type { Recorder } from './types';

export const recorder: Recorder = {
  event: (name, properties = {}) => FullStory.event(name, properties),
  startPage: name => new FSPage(name).start(),
  setUserVariables: variables => FullStory.setUserVars(variables),
};
