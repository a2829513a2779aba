import { backend } from '@sandbox/backend';

/** The maker's main API, the same in both versions. */
export const main = backend().get('/featuresList', context =>
  context.json({ featureFlags: context.get('site').world.featureFlags }),
);
