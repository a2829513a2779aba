/*
 * Reads one flag out of a test store and pins the fallback: only a missing value gives way to the
 * default, and false stands in when there is no default. An empty text counts as sent, so '' wins
 * over 'v1'.
 */
import { featureFlagViews } from '@/config/flags/remoteFlags';
import { createTestStore } from '@/testing/createTestStore';

import { queryFeatureFlag } from './queryFeatureFlag';

test.each`
  sent         | defaultValue | read
  ${'false'}   | ${'v1'}      | ${'false'}
  ${''}        | ${'v1'}      | ${''}
  ${undefined} | ${'v1'}      | ${'v1'}
  ${undefined} | ${undefined} | ${false}
`('$sent with the default $defaultValue is read as $read', ({ sent, defaultValue, read }) => {
  const featureFlag = featureFlagViews.Config_ProductApiVersion;
  const featureFlags = [{ uid: `FF.Poland.${featureFlag}`, enable: sent }];
  const state = createTestStore({ global: { featureFlags } }).getState();
  expect(queryFeatureFlag({ state, featureFlag, defaultValue, countryIdentifier: 'Poland' })).toBe(read);
});
