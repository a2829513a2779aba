/*
 * Checks which word follows the points in a Polish tag, where the form depends on the number.
 */
import { render, screen } from '@testing-library/react-native';

import { entryOf } from '@/state/global/contentEntries';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { ActivityTag } from './ActivityTag';

const translation = { Points_Keys: { pl_PL: '["pkt","punkt","punkty","punktów"]' } };

// With "pkt", one of the listed forms, the word is chosen by number: 0 takes "punktów" and 3 takes
// "punkty". "do zdobycia" isn't listed, so it stays as given.
test.each([
  [0, 'pkt', '0 punktów'],
  [3, 'pkt', '3 punkty'],
  [3, 'do zdobycia', '3 do zdobycia'],
])('in Polish %s and "%s" read "%s"', (points, pointsWord, text) => {
  setMarket('Poland');
  const store = createTestStore({ global: { currentLanguage: 'pl_PL', translation } });
  render(
    <ActivityTag item={entryOf({ id: 'v', points })} pointsWord={pointsWord} completedText="Gotowe" testID="v" />,
    {
      wrapper: appProviders(store),
    },
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});
