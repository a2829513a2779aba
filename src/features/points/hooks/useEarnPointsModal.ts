/*
 * Holds whether a modal is open and picks its translated steps from the caller's hint; the
 * sell-more and target views have three steps each.
 */
import { useState } from 'react';

import { permissions } from '@/config/constants/stores';
import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

export function useEarnPointsModal({ showEarnPointsHint }: { showEarnPointsHint?: string } = {}) {
  const [visible, setVisible] = useState(false);
  const { EarnPointsTranslation: translate } = useTranslate();
  const onlyCollects = useAppSelector(state => state.store.storeType === permissions.CE);

  function getEarnPointsData(): string[] {
    if (showEarnPointsHint === views.sellMore)
      return [translate.activity_ps_step_1, translate.activity_ps_step_2, translate.activity_ps_step_3];
    // A missing hint or one for another view gives an empty list, not an error. Below, only the
    // first target step depends on the store's type.
    if (showEarnPointsHint !== views.target) return [];
    return [
      onlyCollects ? translate.targets_step_1_ce : translate.targets_step_1,
      translate.targets_step_2,
      translate.targets_step_3,
    ];
  }

  return {
    visible,
    translate,
    getEarnPointsData,
    onOpenModal: () => setVisible(true),
    onCloseModal: () => setVisible(false),
  };
}
