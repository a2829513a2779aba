/*
 * Gives components the figures of the bag, worked out again only when an input changes. Whether
 * the points warning was on is one of those inputs, so the last result feeds the next.
 */
import { useMemo, useState } from 'react';

import { useTopUpPaymentConfig } from '@/features/rewards/hooks/useTopUpPaymentConfig';
import { useAppSelector } from '@/state/hooks';

import type { BagFigures } from './figures';
import { bagFigures } from './figures';
import { selectBalance } from './selectors';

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
  // comparison stops this as soon as flag and figures agree.
  if (figures.showPointsValidation !== wasWarning) setWasWarning(figures.showPointsValidation);
  return figures;
}
