/*
 * Checks the two ways to write to the shared data through a real provider: one merges into a
 * route's record, the other replaces it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';

import { CommonContext, CommonProvider } from './CommonContext';

test('screens leave word for each other without touching what is left for others', () => {
  const { result } = renderHook(() => useContext(CommonContext), { wrapper: CommonProvider });
  act(() => {
    result.current.handleUpdateData({ PlaceRewardOrder: { index: 2, isSelected: false }, Games: {} });
    // The second change must see the first one.
    result.current.useCommonData('PlaceRewardOrder').setContextData({ isSelected: true });
  });
  expect(result.current.useCommonData('PlaceRewardOrder').contextData).toEqual({ index: 2, isSelected: true });

  const { Games } = result.current.commonData;
  // Replacing with an empty record drops `index` and `isSelected`, whereas the record of `Games`
  // must remain the very same object.
  act(() => result.current.handleUpdateData({ PlaceRewardOrder: {} }));
  expect(result.current.commonData.PlaceRewardOrder).toEqual({});
  expect(result.current.commonData.Games).toBe(Games);
});
