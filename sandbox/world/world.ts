import type { Market } from '@/config/markets';

/** Everything that the back ends of one market know. Endpoints read and change it and hold nothing themselves. */
export interface World {
  market: Market;
  featureFlags: { uid: string; enable: string }[];
}

export function createWorld(market: Market): World {
  return { market, featureFlags: [] };
}
