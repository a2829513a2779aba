/*
 * Renders the club page from a test store that holds one English content list, and checks that a
 * step whose number has no text in that language gets no badge.
 */
import { render, screen } from '@testing-library/react-native';

import { contentID } from '@/config/content/contentTags';
import type { ContentList } from '@/state/global/types';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { inScreen } from '@/testing/inScreen';

import { AboutLumoraView } from './AboutLumoraView';
import { styles } from './styles';

test('only a step that has a number shows a badge', () => {
  const items: ContentList['items'] = [
    { number: { en: '1' }, content: { en: 'Order' } },
    { number: {}, content: { en: 'Collect' } },
  ];
  const club = { id: 'club', tags: ['loyalty-club'], lists: [{ id: contentID.LOYALTY_CLUB_TARGET, items }] };
  const store = createTestStore({ global: { currentLanguage: 'en', contentDataWithToken: [club] } });
  render(
    <InSafeArea>
      <AboutLumoraView />
    </InSafeArea>,
    { wrapper: inScreen(store).wrapper },
  );
  // The component and the host view beneath it can carry the same style, so one badge may match
  // several times. Only host nodes have a string as their type, which leaves one match per badge.
  const badges = screen.UNSAFE_getAllByProps({ style: styles.badge }).filter(({ type }) => typeof type === 'string');
  expect(badges).toHaveLength(1);
});
