/*
 * Lists the basket's lines inside the sheet, with a summary above them and two buttons below. The
 * lines and totals are read from the store, so the sheet follows the basket while it is open. The
 * same ActionContainer is used twice: as the list's footer and as a copy floating over the list.
 * The isFloating state decides whether the copy is shown, and scrolling or reaching the end of the
 * list updates it.
 */
import { useState } from 'react';
import { FlatList, type NativeScrollEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { Banner } from '@/components/molecules/Banner';
import { useLanguage } from '@/content/useLanguage';
import { CheckoutProductCard } from '@/features/basket/components/lines/CheckoutProductCard';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { followScroll } from '@/hooks/scrolling/followScroll';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { SheetTitle } from './SheetTitle';
import { styles } from './styles';

export interface SheetActions {
  /** Begins every test id. */
  testID: string;
  onAddMoreProductPress(): void;
  onGoToBasketPress(): void;
}

/**
 * Sets just the first guess: 3 lines start without the floating buttons, 4 lines start with them.
 */
const LINES_IN_VIEW = 3;

/**
 * True while more than 100 units of content lie below the visible part. With content 1200 high in
 * a view of 600, an offset of 400 leaves 200 and gives true; an offset of 500 leaves exactly 100
 * and gives false.
 */
const isFarFromEnd = ({ contentSize, layoutMeasurement, contentOffset }: NativeScrollEvent) =>
  contentSize.height - layoutMeasurement.height - contentOffset.y > 100;

/**
 * The floating copy passes containerStyle, the footer does not. Both handlers are called through
 * arrow functions, so the press event is not handed on to them. Both copies carry the same test
 * ids, so while the floating one is shown a test can find two matches.
 */
function ActionContainer({
  testID,
  containerStyle,
  ...presses
}: SheetActions & { containerStyle?: StyleProp<ViewStyle> }) {
  const { Translate: texts } = useTranslate();
  return (
    <View style={[styles.actions, containerStyle]}>
      <Button
        title={texts.SuggestedOrderBottomSheet_label_add_product_button}
        leftIcon={<Icon type={Icon.Types.Feather} name="plus" style={styles.buttonIcon} />}
        rightIcon={<Icon type={Icon.Types.Feather} name="arrow-right" style={styles.buttonIcon} />}
        onPress={() => presses.onAddMoreProductPress()}
        style={styles.button}
        textStyle={styles.buttonText}
        testID={`${testID}-list-footer-add-product-button`}
      />
      <Button
        title={texts.SuggestedOrderBottomSheet_label_goto_basket_button}
        onPress={() => presses.onGoToBasketPress()}
        style={styles.link}
        textStyle={styles.linkText}
        testID={`${testID}-list-footer-goto-basket-button`}
      />
    </View>
  );
}

function Summary({ testID }: { testID: string }) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // May be absent, in which case the title's second line is left empty instead of reading
  // "undefined".
  const category = useAppSelector(state => state.product.selectedCategoryType);
  // This is the store's productsCount, not the number of lines that BasketLines renders.
  const quantity = useAppSelector(state => state.productCart.productsCount);
  const amount = useAppSelector(state => state.productCart.foodSummaryDataValue.checkoutSummary.finalAmount);
  return (
    <>
      <SheetTitle testID={testID} title={`${texts.SuggestedOrderBottomSheet_title}\n${category ?? ''}`} />
      <Text testID={`${testID}-subtitle-text`} style={[styles.inset, styles.subtitle]}>
        {texts.SuggestedOrderBottomSheet_subtitle}
      </Text>
      <Banner
        testID={`${testID}-total-quantity-banner`}
        title={getMessageFromTemplate(texts.SuggestedOrderBottomSheet_total_quantity, { quantity })}
        bannerContainerStyle={[styles.inset, styles.banner]}
      >
        <Text testID={`${testID}-final-amount-badge`} style={styles.amount}>
          {getMessageFromTemplate(texts.SuggestedOrderBottomSheet_final_amount, { amount: currencyFormat(amount) })}
        </Text>
      </Banner>
    </>
  );
}

/** The buttons float over the list while its own are out of view. */
export function BasketLines(actions: SheetActions) {
  const { testID } = actions;
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  const { currentLanguageCode } = useLanguage();
  const lines = useAppSelector(state => state.productCart.foodsProducts.cartproducts);
  // The length counts at mount only; lines added or removed later do not reset the state,
  // scrolling does. The sheet renders nothing while hidden, so this component mounts anew, with a
  // new first guess, at each opening.
  const [isFloating, setFloating] = useState(lines.length > LINES_IN_VIEW);

  // The floating buttons come after the list so that they are drawn over it. The end threshold is
  // a fraction of the visible height: in a view of 600, 0.15 means within 90 of the end, where
  // isFarFromEnd is already false, so the two handlers agree.
  return (
    <>
      <FlatList
        data={lines}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CheckoutProductCard
            data={item}
            style={styles.inset}
            translate={texts}
            currencyFormat={currencyFormat}
            currentLanguageCode={currentLanguageCode}
            testID={`${testID}-checkout-product-card-${item.id}`}
          />
        )}
        ListHeaderComponent={<Summary testID={testID} />}
        ListFooterComponent={<ActionContainer {...actions} />}
        {...followScroll(({ nativeEvent }) => setFloating(isFarFromEnd(nativeEvent)))}
        // A list that fits the sheet never scrolls.
        onEndReached={() => setFloating(false)}
        onEndReachedThreshold={0.15}
        scrollEventThrottle={50}
        contentContainerStyle={styles.list}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      {isFloating && <ActionContainer {...actions} containerStyle={styles.floating} />}
    </>
  );
}
