/*
 * Draws a card with one row per suggested order, and below them a footer with the time left for
 * the selected one. The chosen routeTypeId is the card's only state; expressRows turns it and the
 * orders into rows that carry isSelected and isNearestNextVisitDate. A press on a row changes the
 * choice, while a press on its cart button also passes the order to showSuggestedOrderPopup. The
 * basket count is read straight from the store rather than passed down.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useLanguage } from '@/content/useLanguage';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { CategorySuggestedOrder } from '@/features/suggestedOrder/byRouteType';
import { countdownOf, type ExpressOrderCategory, expressRows } from '@/features/suggestedOrder/expressOrder';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { Translations } from '@/translations/useTranslation';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';
import { getMessageFromTemplate, textIn } from '@/utils/texts';

import { smallText, styles } from './styles';

interface Worded {
  translate: Translations['Translate'];
}

interface ExpressOrderProps extends Worded {
  suggestedOrders: readonly CategorySuggestedOrder[];
  showSuggestedOrderPopup(suggestedOrder: CategorySuggestedOrder): void;
  style?: StyleProp<ViewStyle>;
}

/** By itself, so that a change of the basket draws nothing else of the card. */
function BasketCount() {
  return <BasketBadge value={useAppSelector(state => state.productCart.productsCount)} containerStyle={styles.badge} />;
}

function NextVisit({ suggestedOrder, isNearestNextVisitDate, translate }: ExpressOrderCategory & Worded) {
  const { routeTypeId, nextVisitDate } = suggestedOrder.category;
  // A missing or empty date ends here, so GetDate below is given a non-empty value.
  if (!nextVisitDate) {
    return (
      <View testID={`express-order-no-next-visit-date-${routeTypeId}`}>
        <Text isHtml value={translate.ExpressOrder_no_next_visit_date} textStyle={smallText} />
      </View>
    );
  }
  const date = GetDate(nextVisitDate, DateFormat.DDMMYYYY);
  // Just the row flagged as nearest gets the highlighted pill and the worded template; the others
  // show the bare date in grey.
  if (!isNearestNextVisitDate) return <Text style={styles.grey}>{date}</Text>;
  return (
    <View testID={`express-order-next-visit-date-${routeTypeId}`} style={styles.pill}>
      <Text
        isHtml
        value={getMessageFromTemplate(translate.ExpressOrder_next_visit_date, { date })}
        textStyle={smallText}
      />
    </View>
  );
}

/**
 * What is left in row after the two handlers includes translate, which is why spreading it is
 * enough to feed NextVisit. When isHeld is true the button turns from filled to outlined and gains
 * the badge, whose number is the basket's productsCount and not a count for this category.
 */
function Row({ onSelect, onOrder, ...row }: ExpressOrderCategory & Worded & { onSelect(): void; onOrder(): void }) {
  const { currentLanguageCode } = useLanguage();
  const { category, isAtLeastOneInBasket: isHeld } = row.suggestedOrder;
  const id = category.routeTypeId;
  // The outer Pressable is not accessible as a unit, so that a screen reader can still reach the
  // button inside it. A touch on that button goes to the inner Pressable alone and does not fire
  // onSelect.
  return (
    <Pressable
      accessible={false}
      testID={`express-order-row-${id}`}
      onPress={onSelect}
      style={[styles.row, row.isSelected && styles.selected]}
    >
      <FastImage
        imagePath={textIn(category.thumbnail, currentLanguageCode)}
        imageWrapperStyle={styles.picture}
        testID={`express-order-image-${id}`}
      />
      <View style={styles.words}>
        <Text style={styles.name}>{textIn(category.title, currentLanguageCode)}</Text>
        <NextVisit {...row} />
      </View>
      <Pressable
        {...identified(`express-order-button-${id}`)}
        onPress={onOrder}
        style={[styles.button, isHeld && styles.outlined]}
      >
        <Icon type={Icon.Types.Feather} name="shopping-cart" style={[styles.cart, isHeld && styles.blue]} />
        {isHeld && <BasketCount />}
      </Pressable>
    </Pressable>
  );
}

function Footer({ category, translate }: Worded & { category: RouteTypeCategory }) {
  // Measured against the clock at each render. An undefined result means that there is no
  // countdown to show.
  const left = countdownOf(category, new Date());
  // With days at 2 the text counts days on the calm colours; with days at 0 it counts hours on the
  // urgent ones. Without a countdown the template goes unused, and the footer shows a calendar and
  // the come-back-later text, also on the urgent colours.
  const template = left?.days ? translate.ExpressOrder_countdown_in_days : translate.ExpressOrder_countdown_in_hours;
  return (
    <View style={[styles.footer, left?.days ? styles.calm : styles.urgent]}>
      <Icon type={Icon.Types.Feather} name={left ? 'clock' : 'calendar'} style={styles.clock} />
      <View testID={left ? 'express-order-countdown' : 'express-order-come-back-later'} style={styles.notice}>
        {left ? (
          <Text isHtml value={getMessageFromTemplate(template, left)} textStyle={smallText} />
        ) : (
          <Text style={smallText}>{translate.ExpressOrder_come_back_later}</Text>
        )}
      </View>
    </View>
  );
}

/** Each category's suggested order with its next visit, and how long the selected one can still be ordered. */
export function ExpressOrder({ translate, suggestedOrders, showSuggestedOrderPopup, style }: ExpressOrderProps) {
  // Undefined until the first press, which leaves the initial selection to expressRows. Keeping
  // the id rather than the row lets the choice carry over when suggestedOrders is replaced.
  const [chosen, choose] = useState<Id>();
  const rows = expressRows(suggestedOrders, chosen);
  const selected = rows.find(({ isSelected }) => isSelected);
  if (rows.length === 0) return null;

  return (
    <View testID="express-order" style={[styles.card, style]}>
      <View style={styles.header}>
        <Text style={styles.title}>{translate.ExpressOrder_title}</Text>
        <Text style={styles.grey}>{translate.ExpressOrder_subtitle}</Text>
      </View>
      {rows.map(row => {
        const { routeTypeId } = row.suggestedOrder.category;
        // Chooses the row itself because the row's own onPress does not run for this button;
        // without it the footer could go on describing another category.
        const onOrder = () => {
          choose(routeTypeId);
          showSuggestedOrderPopup(row.suggestedOrder);
        };
        return (
          <Row
            key={routeTypeId}
            {...row}
            translate={translate}
            onSelect={() => choose(routeTypeId)}
            onOrder={onOrder}
          />
        );
      })}
      {selected && <Footer category={selected.suggestedOrder.category} translate={translate} />}
    </View>
  );
}
