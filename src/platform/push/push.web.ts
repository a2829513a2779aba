import type { Push, PushMessage, PushSettings } from './types';

interface PushDevice {
  settings?: PushSettings;
  user: string | null;
}

declare global {
  /** What the push service was told; a browser sends it nowhere. */
  var pushDevice: PushDevice | undefined;
}

const device: PushDevice = { user: null };
globalThis.pushDevice = device;

/** The page around this one stands for the service. Who sends a message there wants to see what a tap on it does. */
function messageIn({ origin, data }: MessageEvent): PushMessage | undefined {
  return origin === window.location.origin && data?.type === 'push' ? data.message : undefined;
}

export const push: Push = {
  async start(settings) {
    device.settings = settings;
  },
  channelId: async () => 'browser',
  async setUser(name) {
    device.user = name;
  },
  clearMessages: async () => {},
  listen(listener) {
    const hear = (event: MessageEvent) => {
      const message = messageIn(event);
      if (message) listener(message);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  },
};
