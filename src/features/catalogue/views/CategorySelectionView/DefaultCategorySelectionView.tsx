/*
 * Offers the store a choice between beverages and snacks on two cards under the suggested-order
 * banner. Either card ends in `choose`, which asks for the products of the whole range and then
 * records the chosen type. The screen keeps no state of its own: the pictures come from the
 * product state, the words from the translations, and what follows a press is up to the two hooks.
 */
import { SafeView, Text } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { ScrollView } from '@/components/organisms';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { ALL_PRODUCTS } from '@/features/catalogue/categories/subCategoryEntries';
import { DefaultCategorySelectionCard } from '@/features/catalogue/components/categories/CategorySelectionCard';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { SuggestedOrderBannerItem } from '@/features/suggestedOrder/components/SuggestedOrderBannerItem';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { ProductsType } from '@/pricing/basket/warehouses';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** Beverages or snacks. It does not navigate: with a type chosen, the tab's first screen is the catalogue. */
export function DefaultCategorySelectionView() {
  const { Translate: texts } = useTranslate();
  const { fetchSelectedBrandProducts } = useProduct();
  const { handleSetSelectedCategoryType } = useProductCounter();
  // The two pictures are selected one by one, so other changes in the product state do not draw
  // this screen again.
  const beverages = useAppSelector(state => state.product.beverageProductImageURL);
  const snacks = useAppSelector(state => state.product.snackProductImageURL);

  // Both cards share this path and differ only in the type they pass. The request uses
  // `ALL_PRODUCTS` in place of a single subcategory, so the chosen type starts with its range not
  // narrowed to one part.
  function choose(type: string) {
    fetchSelectedBrandProducts(ALL_PRODUCTS);
    handleSetSelectedCategoryType(type);
  }

  return (
    <SafeView {...identified('vw_category_selection_safeview')} style={styles.screen}>
      <ScrollView {...identified('vw_category_selection_scrollview')} contentContainerStyle={styles.content}>
        <SuggestedOrderBannerItem />
        <Text testID="category_selection_title_text" style={styles.title}>
          {texts.OrderView_select_category_title}
        </Text>
        <DefaultCategorySelectionCard
          testID="beverages"
          categoryImage={beverages}
          buttonTitle={texts.OrderView_select_category_card_order_beverages}
          buttonOnPress={() => choose(ProductsType.BEVERAGES)}
          containerStyle={styles.card}
        />
        <DefaultCategorySelectionCard
          testID="snacks"
          categoryImage={snacks}
          buttonTitle={texts.OrderView_select_category_card_order_snacks}
          buttonOnPress={() => choose(ProductsType.SNACKS)}
          containerStyle={styles.card}
        />
        <PrivacyPolicyFooter />
      </ScrollView>
    </SafeView>
  );
}
