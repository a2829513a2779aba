/*
 * Takes the racks-and-coolers targets from the activity state, keeps those of the given section,
 * and opens the detail view of a pressed one. The section decides the filter and the view alike,
 * so the list and the handler returned belong together.
 */
import { SellMoreType } from '@/config/constants/activities';
import { views } from '@/config/routes/views';
import type { DisplayTarget } from '@/features/activities/types';
import { getIsCoolerShelvesType, isMoneyTarget } from '@/features/sellMore/targetKinds';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

export type DisplaySection = (typeof SellMoreType)['Availability' | 'RacksAndCoolersTarget'];

/** One list serves two sections: the cooler shelves, and all else. */
export function useAvailabilityDisplay(type: DisplaySection) {
  const { RedirectToView } = useNavigate();
  const targets = useAppSelector(state => state.activity.racksAndCoolersData?.data);
  const showsShelves = type === SellMoreType.RacksAndCoolersTarget;

  // `availabilityData` is undefined while the state has no targets, and an empty list when none is
  // of this section's kind.
  return {
    showsShelves,
    availabilityData: targets?.filter(target => getIsCoolerShelvesType(target.mustHaveTargetType) === showsShelves),
    // Outside the shelves a money target leads nowhere: a press on it does nothing.
    handleSnacksBeveragesSelection(data: DisplayTarget) {
      if (showsShelves) RedirectToView(views.coolerShelfDetailView, { data });
      else if (!isMoneyTarget(data.mustHaveTargetType)) RedirectToView(views.sellMoreAvailabilityDisplay, { data });
    },
  };
}
