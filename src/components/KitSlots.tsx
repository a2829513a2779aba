import { type ComponentType, createContext } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface StorePickerProps {
  isDisabled?: boolean;
  pickerContainer?: StyleProp<ViewStyle>;
  pickerText?: StyleProp<TextStyle>;
  arrowIcon?: StyleProp<TextStyle>;
}

interface ClubLogoProps {
  totalRewardPoints?: number | null;
  pointFormat?: (points: number) => string;
  withPlusSymb?: boolean;
  withPointsEarnedText?: boolean;
  earnedPointsCardStyle?: StyleProp<ViewStyle>;
}

/** Parts of features that components of the kit draw. */
interface Slots {
  /** The current store, below the header's row. */
  StorePicker?: ComponentType<StorePickerProps>;
  NotificationBellIcon?: ComponentType<{ callApi?: boolean }>;
  ClubLoyaltyCardLogo?: ComponentType<ClubLogoProps>;
  /** Every window over the app has one, or toasts would show below it. */
  ToastHost?: ComponentType;
}

/** The app fills it, since the kit can't import features. An empty slot draws nothing. */
export const KitSlots = createContext<Slots>({});
