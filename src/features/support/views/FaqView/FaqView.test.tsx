/*
 * Checks that the help card appears only when its content has a text in the current language.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { SentContent } from '@/state/global/types';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { inScreen } from '@/testing/inScreen';

import { FaqView } from './FaqView';

// Replaces send alone and keeps the rest of the module real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

test.each<[SentContent['content'], boolean]>([
  [{ en: 'Ask away' }, true],
  // Also where null was sent.
  [{}, false],
])('with the text %j the help card is there: %s', async (content, isThere) => {
  answerCalls({ faqs: [200, { data: [] }] });
  // The title is there in both rows, so only the content can make the difference.
  const contentData = [{ id: 'help', title: { en: 'How can we help?' }, content }];
  const store = createTestStore({ global: { currentLanguage: 'en', contentData } });
  render(
    <InSafeArea>
      <FaqView />
    </InSafeArea>,
    { wrapper: inScreen(store).wrapper },
  );
  // Lets the mocked answer settle inside act before the screen is read.
  await act(async () => {});
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('How can we help?') !== null).toBe(isThere);
});
