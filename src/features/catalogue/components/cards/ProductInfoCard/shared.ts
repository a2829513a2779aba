import type { ViewStyle } from 'react-native';

import type { Id, OrderProduct } from '@/pricing/products/types';
import { share } from '@/theme';
import type { Translations } from '@/translations/useTranslation';

export interface ListCardProps {
  data: OrderProduct;
  testID: Id;
  translate: Translations['Translate'];
  permission?: string | null;
  /** The card's place in its list, and the list's length. */
  index?: number;
  dataLength?: number;
}

export const controlIds = {
  testIDContext: 'product_info',
  minusButtonTestID: 'decrease_product_quantity',
  textFieldTestID: 'change_product_quantity',
  plusButtonTestID: 'increase_product_quantity',
};

/** The first card has more room above it, and the last has `roomAtEnd` below. */
export const marginsOf = ({ index, dataLength = 0 }: ListCardProps, roomAtEnd: number): ViewStyle => ({
  marginTop: share(index === 0 ? 5 : 2.5),
  marginBottom: share(index === dataLength - 1 ? roomAtEnd : 2.5),
});
