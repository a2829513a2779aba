import { useEnv } from '@/config/build';

import type { Device } from './types';

export const device: Device = {
  async id() {
    // One browser stands for a phone of each market.
    const key = `deviceId.${useEnv().API_SITE_ID}`;
    let id = localStorage.getItem(key);
    if (!id) {
      id = crypto.randomUUID();
      localStorage.setItem(key, id);
    }
    return id;
  },
};
