/*
 * Shows two carousels: suggested products, and promotion banners in flat colours. The banners are
 * passed as props, but the suggestions read a Redux state, so that part builds a store with
 * prepared products and wraps the carousel in its own provider. The rest of the page keeps the
 * outer store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';

import { InMarket } from '@/controls/InMarket';
import { useSampleProducts } from '@/controls/sampleProducts';
import { styles } from '@/controls/styles';
import { ProductItem } from '@/features/catalogue/components/cards/ProductItem';
import { ProductPromotionCarouselCard } from '@/features/catalogue/components/cards/PromotionCarouselCard';
import { entryOf } from '@/state/global/contentEntries';
import { useAppSelector } from '@/state/hooks';
import { createAppStore } from '@/state/store';

/**
 * Builds entries flat-0 and flat-1, which differ in background colour, and marks the first alone
 * as active.
 */
const banners = ['#FFF4D6', '#E6F5EB'].map((value, place) => ({
  ...entryOf({
    id: `flat-${place}`,
    title: { en: '3 + 1' },
    excerpt: { en: 'Crisps' },
    content: { en: 'Buy 3, get 1 free' },
    parameters: [{ key: 'background-color', value }],
  }),
  isPromotionActive: place === 0,
}));

/** In a state of its own, where a store has products that it often buys. */
function Suggestions() {
  // Read from the outer store, as this hook runs above the inner provider. ProductItem below it
  // sees the new store instead.
  const global = useAppSelector(state => state.global);
  const products = useSampleProducts();
  // Without the memo every render would create a new store and drop whatever had been dispatched
  // to the old one. The same happens when global or the products change identity.
  const store = useMemo(() => {
    // This first store serves only to obtain a complete initial state, which is then copied with a
    // few parts replaced.
    const empty = createAppStore().getState();
    const { extraData, dataLoaded } = empty.productCart;
    const marks = { formattedProductsLoaded: true, allPromotionalProductsLoaded: true, splitRulesLoaded: true };
    // One chunk of two products and one of a single product. The copies get ids of their own,
    // apart from those of the samples.
    const frequentlyBoughtProductsChunks = [
      [
        { ...products.promoted, id: 'often' },
        { ...products.reduced, id: 'too' },
      ],
      [{ ...products.plain, id: 'alone' }],
    ];
    // At each level the spread comes first and the replacement after it; in the other order the
    // initial values would win.
    return createAppStore({
      ...empty,
      global,
      store: { ...empty.store, currentStore: { permissions: 'DO' } },
      productCart: {
        ...empty.productCart,
        dataLoaded: { ...dataLoaded, ...marks },
        extraData: { ...extraData, frequentlyBoughtProductsChunks },
      },
    });
  }, [global, products]);

  return (
    <Provider store={store}>
      <ProductItem isSuggestedSKUCarousel showSeeAllBtn={false} />
    </Provider>
  );
}

export default function ProductCarousels() {
  return (
    <InMarket>
      <NavigationContainer>
        <View style={styles.wholeWidth}>
          <Suggestions />
          <ProductPromotionCarouselCard promotions={banners} currentLanguageCode="en" onPress={() => {}} />
        </View>
      </NavigationContainer>
    </InMarket>
  );
}
