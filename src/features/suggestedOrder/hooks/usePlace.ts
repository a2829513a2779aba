import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useStableHandler } from '@/hooks/useStableHandler';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

/**
 * Whether a section of the screen has its place during this visit. What comes later would push away what the user is
 * about to tap, so it waits for the next one.
 */
export function usePlace(isExpected: boolean): boolean {
  const storeId = useAppSelector(currentStoreId);
  const [decided, decide] = useState({ storeId, hasPlace: isExpected });
  if (decided.storeId !== storeId) decide({ storeId, hasPlace: isExpected });
  const decideAgain = useStableHandler(() => decide({ storeId, hasPlace: isExpected }));
  useFocusEffect(useCallback(() => decideAgain(), [decideAgain]));
  return decided.hasPlace;
}
