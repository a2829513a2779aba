import type { StyleProp, ViewStyle } from 'react-native';

import type { StepperIds } from '@/features/basket/components/adding/IncrementCounter/IncrementCounter';
import type { FormattedReward } from '@/features/rewards/types';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

export type CountedProduct = BasketProduct & {
  /** The most racks of a deposit. */
  returnMaximumQuantity?: number | null;
};

type Line = { isRewardBasket?: false; item: CountedProduct } | { isRewardBasket: true; item: FormattedReward | null };

interface Settings extends StepperIds {
  /** Of the line, where it is not the item's: "deposit_" and the product's id. */
  id?: Id;
  /** Of the add button. */
  title?: string;
  translate: Translations['Translate'];
  DepositTranslation?: Translations['DepositTranslation'];
  isSuggestedOrder?: boolean;
  isDepositRack?: boolean;
  isReturn?: boolean;
  /** The control keeps the quantity itself, and reports it to `onChangeQuantity` instead of the basket. */
  isSkuModal?: boolean;
  onChangeQuantity?: (quantity: number) => void;
  /** Such a store can't step beyond a deposit's maximum. */
  isAfhStore?: boolean | null;
  isSuggestedSKUCarousel?: boolean;
  disableAdd?: boolean;
  hideSoldMultipleLabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the stepper with its label. */
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** Of the add button. */
  btnStyle?: StyleProp<ViewStyle>;
  /** Of minus and plus. */
  btnContainerStyle?: StyleProp<ViewStyle>;
}

export type AddToBasketProps = Line & Settings;

export type LineProps = AddToBasketProps & { id: Id };
