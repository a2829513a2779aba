import type { Properties, Recorder } from './types';

interface Recording {
  events: { name: string; properties: Properties }[];
  pages: string[];
  userVariables: Properties[];
}

declare global {
  /** All that the recorder was told since the start; a browser sends it nowhere. */
  var recording: Recording | undefined;
}

const recorded: Recording = { events: [], pages: [], userVariables: [] };
globalThis.recording = recorded;

export const recorder: Recorder = {
  event: (name, properties = {}) => {
    recorded.events.push({ name, properties });
  },
  startPage: name => {
    recorded.pages.push(name);
  },
  setUserVariables: variables => {
    recorded.userVariables.push(variables);
  },
};
