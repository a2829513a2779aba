/*
 * Shows a titled carousel of products, filled from either of two lists that `useProductItem`
 * chooses between. That hook also supplies the loading state, the navigation and the modal's
 * state. `ProductItem` defers the pages and the loading flag, so that drawing the cards gives way
 * to more urgent work, and hands the pages to a memoised wrapper. The wrapper adds the
 * translations, language and permission that the cards need.
 */
import { memo, useDeferredValue } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { useLanguage } from '@/content/useLanguage';
import { RouteTypeErrorModal } from '@/features/basket/components/adding/RouteTypeErrorModal';
import { ProductCarouselCard } from '@/features/catalogue/components/cards/ProductCarouselCard';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { OrderProduct } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';
import { useProductItem } from './useProductItem';

interface CarouselSettings {
  cardStyle?: StyleProp<ViewStyle>;
  /** Shows what the store often buys and the basket lacks, in place of a few products of the catalogue. */
  isSuggestedSKUCarousel?: boolean;
  loop?: boolean;
  autoplay?: boolean;
}

/**
 * The memo is what makes the deferring pay: in the urgent render `products` is still the previous
 * array, so the cards are skipped while the other props are unchanged. A `cardStyle` built anew on
 * each render would defeat this.
 */
const ProductCarouselCardWrapper = memo(function ProductCarouselCardWrapper(
  props: CarouselSettings & { products: OrderProduct[][] },
) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // Stays undefined when the store has no permissions.
  const permission = useAppSelector(state => state.store.currentStore.permissions?.toUpperCase());
  // Exactly one page takes the style with the bottom margin; an empty list gets the plain band, as
  // several pages do.
  const onBand = props.products.length === 1 ? styles.onlyPageOnBand : styles.band;
  return (
    <ProductCarouselCard
      {...props}
      translate={Translate}
      currentLanguageCode={currentLanguageCode}
      permission={permission}
      containerStyle={props.isSuggestedSKUCarousel ? onBand : undefined}
    />
  );
});

/** A section with products to discover. While it is shown, the store's credit is kept fresh. */
export function ProductItem({
  showSeeAllBtn = true,
  isSuggestedSKUCarousel: isSuggested = false,
  loop = false,
  autoplay = false,
  cardStyle,
}: CarouselSettings & { showSeeAllBtn?: boolean }) {
  const { Translate } = useTranslate();
  const { isShown, isLoading, productsChunks, navigateToOrders, showModal, closeModal } = useProductItem(isSuggested);
  // The cards are drawn in pieces, between which the screen takes taps. Until then the loader stays.
  const pages = useDeferredValue(productsChunks);
  // The right side turns the loader on at once when loading starts. When loading ends, the
  // deferred value is still true in the urgent render, so the loader stays until the render that
  // brings the new pages is ready.
  const isDrawing = useDeferredValue(isLoading) || isLoading;

  // The hooks stand above this return because React needs the same ones to run in every render.
  if (!isShown) return null;
  // The see-all title follows `isLoading` itself and not the deferred flag, so it can appear while
  // the loader is still up.
  return (
    <>
      {showModal && <RouteTypeErrorModal visible onCloseModal={closeModal} />}
      <CarouselSection
        header={isSuggested ? Translate.SuggestedProduct_notMissTitle : Translate.HomeView_discover_products_header}
        headerStyle={isSuggested && styles.suggestedHeader}
        carouselContainerStyle={isSuggested && styles.suggestedSection}
        showWavyBorder={isSuggested}
        title={showSeeAllBtn && !isLoading ? Translate.homeview_see_all_btn.toUpperCase() : undefined}
        onPress={navigateToOrders}
        renderCarouselCard={() => (
          <>
            <Loader loading={isDrawing} withModal={false} type={Loader.Types.COMPACT} style={styles.loader} />
            <ProductCarouselCardWrapper
              products={pages}
              cardStyle={cardStyle}
              isSuggestedSKUCarousel={isSuggested}
              loop={loop}
              autoplay={autoplay}
            />
          </>
        )}
      />
    </>
  );
}
