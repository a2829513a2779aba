/*
 * Turns an order's counts of snacks and beverages into one line each, leaving out a category with
 * nothing in it. The filtered list also decides whether amounts appear, so the filter has to run
 * before the lines are drawn.
 */
import { View } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { Text } from '@/components/atoms/Text';
import { facts } from '@/features/orders/components/factStyles';
import { useTranslate } from '@/hooks/formats/useTranslate';

export interface CategoryDetails {
  snacksCount?: number;
  bevCount?: number;
  snackTotalPrice?: string;
  bevTotalPrice?: string;
}

/** A line for each category of an order. With only one, its amount is the order's and is not said again. */
export function OrderCategoryDetails({
  snacksCount = 0,
  bevCount = 0,
  snackTotalPrice,
  bevTotalPrice,
}: CategoryDetails) {
  const { Translate } = useTranslate();
  // With 3 snacks and 0 beverages one entry is left, so its line shows no amount; with 3 and 2
  // both lines show theirs, and a missing or empty amount reads '0'.
  const categories = [
    { key: 'snacks', name: Translate.OrderHistory_category_snack, count: snacksCount, amount: snackTotalPrice },
    { key: 'beverages', name: Translate.OrderHistory_category_beverage, count: bevCount, amount: bevTotalPrice },
  ].filter(({ count }) => count > 0);

  return categories.map(({ key, name, count, amount }) => (
    <View key={key} style={facts.line}>
      <Text style={[facts.text, facts.shrinking]} numberOfLines={1}>
        {name}
      </Text>
      <Dot containerStyle={facts.dotBox} dotStyle={facts.dot} />
      <Text style={facts.text}>{`${count} ${Translate.Order_Content_Products}`}</Text>
      {categories.length > 1 && <Text>{amount || '0'}</Text>}
    </View>
  ));
}
