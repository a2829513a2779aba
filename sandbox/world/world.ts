import type { Market } from '@/config/markets';

import { type Content, createContent } from './content';
import { createExperiments, type Experiments } from './experiments';
import { createFaqs, type FaqCategory } from './faqs';
import { createFeatureFlags, type FeatureFlags } from './featureFlags';
import { createNotifications, type Notifications } from './notifications';

/** Everything that the back ends of one market know. Endpoints read and change it and hold nothing themselves. */
export interface World {
  market: Market;
  featureFlags: FeatureFlags;
  experiments: Experiments;
  content: Content;
  faqs: FaqCategory[];
  notifications: Notifications;
}

export function createWorld(market: Market): World {
  return {
    market,
    featureFlags: createFeatureFlags(market),
    experiments: createExperiments(market),
    content: createContent(market),
    faqs: createFaqs(market),
    notifications: createNotifications(market),
  };
}
