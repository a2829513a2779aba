/*
 * Checks that the market's flag decides which card is drawn, by pressing a text that only the
 * expected card shows and looking at which handler ran.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { CategorySelectionCard } from './CategorySelectionCard';

test.each([
  ['true', 'Snacks', 'card'],
  ['false', 'Order', 'button'],
])('with the flag %s a press on "%s" is one on the %s', (enable, text, pressed) => {
  setMarket('Mexico');
  // The flag's value is given as text, and its uid names the same market that is set above.
  const featureFlags = [{ uid: 'FF.Mexico.ProductCatalog.UseCategoriesAPI', enable }];
  const press = jest.fn();
  render(
    <CategorySelectionCard
      testID="snacks"
      title="Snacks"
      buttonTitle="Order"
      onPress={() => press('card')}
      buttonOnPress={() => press('button')}
    />,
    { wrapper: appProviders(createTestStore({ global: { featureFlags } })) },
  );
  fireEvent.press(screen.getByText(text));
  // The whole list of calls is compared, so a press that ran both handlers would fail as well.
  expect(press.mock.calls).toEqual([[pressed]]);
});
