/*
 * Computes the bag's figures from the store and the top-up settings. The last warning state is
 * itself an input, so the hook keeps it and feeds it back into the calculation.
 */
import { useMemo, useState } from 'react';

import type { BagFigures } from '@/features/rewards/bag/figures';
import { bagFigures } from '@/features/rewards/bag/figures';
import { selectBalance } from '@/features/rewards/bag/selectors';
import { useTopUpPaymentConfig } from '@/features/rewards/hooks/useTopUpPaymentConfig';
import { useAppSelector } from '@/state/hooks';

/** The bag's figures, which follow its lines, the balance, the language and the top-up settings. */
export function useBagFigures(): BagFigures {
  const lines = useAppSelector(state => state.rewardCart.rewardsData);
  const balance = useAppSelector(selectBalance);
  const settings = useTopUpPaymentConfig();
  const [wasWarning, setWasWarning] = useState(false);

  const figures = useMemo(
    () => bagFigures(lines, balance, settings, wasWarning),
    [lines, balance, settings, wasWarning],
  );
  // Setting state while rendering makes React render again at once with the new flag. The
  // condition ends this as soon as the result repeats the flag it was given.
  if (figures.showPointsValidation !== wasWarning) setWasWarning(figures.showPointsValidation);
  return figures;
}
