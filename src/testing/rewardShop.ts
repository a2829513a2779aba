import type { answerCalls } from './answerCalls';
import { createTestStore } from './createTestStore';

/** A back end whose catalogue has one reward. */
export const oneReward: Parameters<typeof answerCalls>[0] = {
  rewards: [200, { items: [{ id: 1, points: 1, inStock: true }] }],
};

/** A shop whose points are known, which the catalogue's load waits for. */
export const shopWithPoints = () =>
  createTestStore({
    user: { loginstatus: true, userRewardPointsCalled: true },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
  });
