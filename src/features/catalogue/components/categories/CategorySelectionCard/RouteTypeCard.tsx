import { useLanguage } from '@/content/useLanguage';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import { useAppSelector } from '@/state/hooks';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';
import { textIn } from '@/utils/texts';

import { MexicoCategorySelectionCard } from './MexicoCategorySelectionCard';

/** The card of one of the store's categories, with the basket's count when the basket is of it. */
export function RouteTypeCard({ category, onPress }: { category: RouteTypeCategory; onPress(title: string): void }) {
  const { currentLanguageCode } = useLanguage();
  const title = textIn(category.title, currentLanguageCode);
  const totalCartItems = useAppSelector(({ productCart: { cartProducts, productsCount } }) =>
    isSameCategoryType(title, cartProducts.cartproducts[0]?.product.categoryType) ? productsCount : 0,
  );
  return (
    <MexicoCategorySelectionCard
      testID={category.routeTypeId}
      title={title}
      categoryImage={textIn(category.thumbnail, currentLanguageCode)}
      deliveryDate={GetDate(category.nextVisitDate, DateFormat.DDMMYYYY)}
      totalCartItems={totalCartItems}
      onPress={() => onPress(title)}
    />
  );
}
