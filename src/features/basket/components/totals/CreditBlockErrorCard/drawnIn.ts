import { Icon } from '@/components/atoms/Icon';
import type { CreditLook } from '@/features/orders/creditUsage';

/** The card's properties for the look of a credit level. */
export const drawnIn = ({ alertIcon, bgColor, fillColor }: CreditLook) => ({
  iconType: Icon.Types.Feather,
  iconName: alertIcon,
  style: { backgroundColor: bgColor, borderColor: fillColor },
});
