/*
 * Turns a route-type category into the props of its card: title and picture in the current
 * language, a formatted visit date and a count from the basket. A press hands the title, as shown,
 * to the caller.
 */
import { useLanguage } from '@/content/useLanguage';
import { routeTypeOf } from '@/features/basket/lines/oneOrder';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import { useAppSelector } from '@/state/hooks';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';
import { textIn } from '@/utils/texts';

import { MexicoCategorySelectionCard } from './MexicoCategorySelectionCard';

/** The card of one of the store's categories, with the basket's count when its route delivers the basket. */
export function RouteTypeCard({ category, onPress }: { category: RouteTypeCategory; onPress(title: string): void }) {
  const { currentLanguageCode } = useLanguage();
  const title = textIn(category.title, currentLanguageCode);
  // The count belongs to the whole basket and shows on the card whose route type equals the
  // basket's. With 5 products for one route type, its card gets 5 and the others 0. The selector
  // returns a plain number, so basket changes that leave it the same cause no render here.
  const totalCartItems = useAppSelector(({ productCart: { productsData, productsCount } }) =>
    routeTypeOf(productsData) === category.routeTypeId ? productsCount : 0,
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
