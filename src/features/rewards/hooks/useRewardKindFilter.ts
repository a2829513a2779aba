import { useState } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import type { MultiFilterOptions } from '@/hooks/multiFilter/useMultiFilter';
import { useMultiFilter } from '@/hooks/multiFilter/useMultiFilter';
import { RewardView } from '@/translations/keys/rewards';

type Options = Omit<MultiFilterOptions, 'checkBoxList' | 'isDynamicCheckBoxList'>;

/** A filter sheet with a check box for each kind of reward. The first kinds to arrive stay: later ones would shift the ticks. */
export function useRewardKindFilter(latestKinds: readonly string[], options: Options) {
  const { translateTo } = useTranslate();
  const [kinds, setKinds] = useState(latestKinds);
  if (kinds.length === 0 && latestKinds.length > 0) setKinds(latestKinds);

  const filter = useMultiFilter({
    ...options,
    isDynamicCheckBoxList: true,
    checkBoxList: kinds.map((kind, index) => ({
      id: index + 1,
      title: translateTo(RewardView.reward_type + kind),
      filterType: kind,
      isSelected: false,
      chipTitle: '',
      chipCloseIcon: true,
    })),
  });

  // A single kind is no choice.
  const filterArray = filter.filterArray.map(group =>
    group.type === 'checkbox' ? { ...group, enabled: kinds.length > 1 } : group,
  );
  return { ...filter, sheet: { ...filter.sheet, filterArray } };
}
