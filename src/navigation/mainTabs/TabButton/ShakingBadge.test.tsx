/*
 * Checks the badge at its limits: nothing for an empty basket, the plain number up to 999 and
 * "999+" from 1000 on.
 */
import { render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ShakingBadge } from './ShakingBadge';

test.each([
  [0, []],
  [999, ['999']],
  [1000, ['999+']],
])('%s in the basket: %j', (productsCount, badge) => {
  const store = createTestStore({ productCart: { productsCount } });
  render(<ShakingBadge isFocused={false} />, { wrapper: appProviders(store) });
  expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(badge);
});
