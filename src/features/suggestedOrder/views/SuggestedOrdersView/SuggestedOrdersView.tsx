/*
 * Draws the suggested order as one list, with an introduction above the lines and an add-all
 * button both below them and in a band outside the list. The hook useSuggestedOrders supplies the
 * category choice, the add-all handler and the dialogs, while the lines come in as a prop. Count
 * and AddAll read their totals from the store themselves, so a changed quantity reaches them
 * without passing through the page.
 */
import type { ListRenderItem } from '@shopify/flash-list';
import { useCallback } from 'react';
import { View } from 'react-native';

import {
  ButtonRightArrow,
  PriceWithVatBar,
  ProductDisplayCountCard,
  SafeView,
  Text,
  WavyBorder,
} from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { CategoryTypes, EasyOrderBanner } from '@/components/molecules';
import { BasketProductCard, PagingFlatList } from '@/components/organisms';
import { useLanguage } from '@/content/useLanguage';
import type { SuggestedOrderLine } from '@/features/basket/types';
import { AddAllBand } from '@/features/orders/components/AddAllBand';
import { reorderStyles as styles } from '@/features/orders/components/reorderStyles';
import { SuggestedOrderDialogs } from '@/features/suggestedOrder/components/SuggestedOrderDialogs';
import { useSuggestedOrders } from '@/features/suggestedOrder/hooks/useSuggestedOrders';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { ProductsType } from '@/pricing/basket/warehouses';
import { useAppSelector } from '@/state/hooks';

const idOf = ({ id }: SuggestedOrderLine) => String(id);
/**
 * Created once, outside the component, so the list is handed the same object at every render.
 */
const scrollToTop = { enabled: true, style: styles.toTop };

// The totals are read where they are drawn, so that a plus draws no other card again.

function Count() {
  const { Translate: texts } = useTranslate();
  const count = useAppSelector(state => state.productCart.extraData.soTotalQuantity);
  // With a total of 0 or less the count is left out altogether, instead of being shown as 0.
  if (count <= 0) return null;
  return <ProductDisplayCountCard productsCount={count} resultText={texts.OrderView_product_catalogue_products} />;
}

/**
 * Drawn twice by the page with the same handler, so the test ID is what tells the two buttons
 * apart. Both show the same amount, as each reads it from the store.
 */
function AddAll({ testID, onPress }: { testID: string; onPress(): void }) {
  const { Translate: texts } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  const amount = useAppSelector(state => state.productCart.extraData.soFinalAmount);
  return (
    <ButtonRightArrow
      title={texts.EasyOrders_easy_orders_add_all_to_basket}
      subTitle={currencyFormat(amount)}
      onPress={() => onPress()}
      style={styles.addAll}
      titleStyle={styles.addAllText}
      subTitleStyle={[styles.addAllText, styles.amount]}
      testID={testID}
      touchableOpacityTestID={testID}
    />
  );
}

/**
 * Takes the whole result of the page's hook, so its props follow that hook's return type. The two
 * category buttons appear only when isBeveragesAndSnacks holds, and singleType decides which of
 * them is marked as chosen.
 */
function Introduction({ singleType, handleCategorySelection, ...page }: ReturnType<typeof useSuggestedOrders>) {
  const { Translate: texts } = useTranslate();
  return (
    <>
      <View testID="suggested_order_banner_onselect" style={styles.greyBand}>
        <EasyOrderBanner translate={texts} onButtonPress={page.onBrowseHistory} />
      </View>
      <View style={styles.head}>
        <Text style={styles.heading}>{texts.Easy_orders_suggested_order}</Text>
        <Text style={styles.note}>{texts.Easy_orders_suggested_order_txt_desc}</Text>
        {page.isBeveragesAndSnacks && (
          <CategoryTypes
            titleFirst={texts.Your_favourite_empty_state_suggested_beverages}
            titleSecond={texts.Your_favourite_empty_state_suggested_snacks}
            enableBeverages={singleType === ProductsType.BEVERAGES}
            enableSnacks={singleType === ProductsType.SNACKS}
            onBeveragesClick={() => handleCategorySelection(ProductsType.BEVERAGES)}
            onSnacksClick={() => handleCategorySelection(ProductsType.SNACKS)}
          />
        )}
        <Count />
        <WavyBorder style={styles.border} />
      </View>
      <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />
    </>
  );
}

/** The suggested lines, each with a quantity to change, and one button for all of them. */
export function SuggestedOrdersView({ products }: { products: readonly SuggestedOrderLine[] }) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const page = useSuggestedOrders(products);

  // The function keeps its identity until the texts or the language change. A new function at
  // every render would make the list draw all its visible cards again, so anything added to the
  // card from outside the item must also join the dependencies.
  const renderItem: ListRenderItem<SuggestedOrderLine> = useCallback(
    ({ item }) => (
      // A recycled stepper would carry a half-typed quantity to another product.
      <BasketProductCard
        key={item.id}
        isSuggestedOrder
        data={item}
        style={styles.card}
        testID={idOf(item)}
        translate={texts}
        currentLanguageCode={currentLanguageCode}
      />
    ),
    [texts, currentLanguageCode],
  );

  // The footer's button scrolls with the lines, while the band lies beside the list and stays in
  // view. Both open the same popup, which is why the dialogs are placed once, after the page's
  // content.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <View style={styles.screen}>
        <PagingFlatList
          {...identified('suggested_order_flatlist')}
          data={products}
          keyExtractor={idOf}
          renderItem={renderItem}
          ListHeaderComponent={<Introduction {...page} />}
          ListFooterComponent={
            <View style={styles.end}>
              <WavyBorder style={styles.border} />
              <AddAll testID="vw_add_all_to_basket_button" onPress={page.showAddAllToBasketPopup} />
            </View>
          }
          keyboardShouldPersistTaps="handled"
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollToTop={scrollToTop}
        />
        <AddAllBand>
          <AddAll
            testID="vw_basket_product_summary_basket_CheckOutView_header"
            onPress={page.showAddAllToBasketPopup}
          />
        </AddAllBand>
      </View>
      <SuggestedOrderDialogs {...page.dialogs} />
    </SafeView>
  );
}
