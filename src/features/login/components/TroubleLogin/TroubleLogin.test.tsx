/*
 * Checks that the help banner depends on an answer in the current language.
 */
import { render, screen } from '@testing-library/react-native';

import type { SentContent } from '@/state/global/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { TroubleLogin } from './TroubleLogin';

test.each<[SentContent['content'], boolean]>([
  [{ en: '<p>Try this</p>' }, true],
  // Also where null was sent.
  [{}, false],
])('with the answers %j the banner is there: %s', (content, isThere) => {
  // The language is English in both cases, so an empty content object means no answer.
  const htmlContentData = [{ id: 'faq', tags: ['MigrationFAQ'], content }];
  const store = createTestStore({ global: { currentLanguage: 'en', htmlContentData } });
  render(<TroubleLogin isMigrationSite />, { wrapper: appProviders(store) });
  // The query returns null for a missing banner instead of throwing.
  expect(screen.queryByTestId('Banner') !== null).toBe(isThere);
});
