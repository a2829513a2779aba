/*
 * Draws the priced basket as one scrolling list, with the header and footer sections inside it so
 * that they move along with the lines. The priced cart comes from the store, listedLines turns it
 * into rows, and each row becomes a product card with its own gift, if it has one, beneath it. The
 * caller owns the list ref: the list fills it, and the back-to-top button scrolls by it.
 */
import { type RefObject, useDeferredValue, useMemo } from 'react';
import { FlatList, View } from 'react-native';

import { PromoProductsCard, ScrollToTop } from '@/components/molecules';
import { BasketProductCard } from '@/components/organisms';
import { listedLines } from '@/features/basket/lines/listedLines';
import { useLanguage, useTranslate } from '@/hooks';
import { followScroll } from '@/hooks/scrolling/followScroll';
import type { CartProduct } from '@/pricing/basket/types';
import { useAppSelector } from '@/state/hooks';

import { CartFooter, type CartHandlers, CartHeader } from './CartSections';
import { styles } from './styles';
import { useBackToTop } from './useBackToTop';

const keyOf = (line: CartProduct) => String(line.id);

/** The basket as one list. Its rows are not reused: a card holds what was typed and whether it asks. */
export function CartProducts({ list, ...handlers }: CartHandlers & { list: RefObject<FlatList<CartProduct> | null> }) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const priced = useAppSelector(state => state.productCart.cartProducts);
  // Tied to the cart object in the store: the extra render that brings in the footer keeps the
  // same array of rows.
  const lines = useMemo(() => listedLines(priced), [priced]);
  // onScroll goes to the list, while the rest, lastOffset and style, is spread into the button,
  // which stands outside the list.
  const { onScroll, ...backToTop } = useBackToTop();
  // The lines show first. Nothing stands below the footer that it could push away from a finger.
  const areLinesSeen = useDeferredValue(true, false);

  // isLastProduct goes by the number of rows, so a single row is the last product whatever its
  // quantity. A card with a gift loses its bottom border, which would otherwise part the two.
  const renderLine = ({ item: line }: { item: CartProduct }) => (
    <View style={styles.inset}>
      <BasketProductCard
        data={line}
        testID={keyOf(line)}
        translate={Translate}
        currentLanguageCode={currentLanguageCode}
        isLastProduct={lines.length === 1}
        emptyBasket={handlers.emptyBasket}
        style={line.freeProduct && styles.aboveGift}
      />
      {line.freeProduct && (
        <PromoProductsCard
          data={line.freeProduct}
          freeOffer={Translate.PromoProductCard_Free_Offer}
          currentLanguageCode={currentLanguageCode}
          isLastItem
          testID={String(line.freeProduct.product.id)}
        />
      )}
    </View>
  );

  return (
    <>
      <View testID="basket_view_cart_product" style={styles.list}>
        <FlatList
          ref={list}
          testID="scroll_list"
          data={lines}
          keyExtractor={keyOf}
          renderItem={renderLine}
          ListHeaderComponent={<CartHeader {...handlers} />}
          ListFooterComponent={areLinesSeen ? <CartFooter {...handlers} /> : null}
          {...followScroll(onScroll)}
          scrollEventThrottle={50}
          windowSize={7}
          // Android would take the focus from a field that the keyboard pushes out of sight.
          removeClippedSubviews={false}
          bounces={false}
          showsVerticalScrollIndicator={false}
        />
      </View>
      <ScrollToTop scrollRef={list} {...backToTop} />
    </>
  );
}
