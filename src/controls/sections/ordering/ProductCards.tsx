/*
 * Shows the sorting control, the price bar, product cards for several kinds of sample product, a
 * return card and a discount banner. The sorting control keeps its own state and is not connected
 * to the cards, so a chosen option changes its label but not the order of the products.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { InMarket } from '@/controls/InMarket';
import { useSampleProducts } from '@/controls/sampleProducts';
import { styles } from '@/controls/styles';
import { ProductInfoCard, ReturnProductInfoCard } from '@/features/catalogue/components/cards/ProductInfoCard';
import { ContractualDiscountBanner } from '@/features/catalogue/components/lists/ContractualDiscountBanner';
import { PriceWithVatBar } from '@/features/catalogue/components/lists/PriceWithVatBar';
import { ProductSorting } from '@/features/catalogue/components/lists/ProductSorting';
import type { ProductSortOption } from '@/features/catalogue/filters/SortOptionAttributes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { SortType } from '@/utils/sortType';

function Sorting() {
  const { Translate: translate } = useTranslate();
  const [isOpen, setOpen] = useState(false);
  // Undefined until an option is picked. Until then both the label and the sort type fall back to
  // relevance, so the control has a valid value from the first render.
  const [option, setOption] = useState<ProductSortOption>();
  // Passed to two props of ProductSorting, which therefore cannot disagree. The panel closes in
  // two ways: applying sets the flag to false, while the other callback hands its own argument
  // straight to setOpen.
  const sortType = option?.sortType ?? SortType.RELEVANCE;
  return (
    <ProductSorting
      translate={translate}
      sortOptionForSelector={option?.selectedVal ?? translate.Sort_opt_relevance}
      sortOptionValue={sortType}
      sortOptionValueForSortType={sortType}
      showSorting={isOpen}
      onSortingButtonClick={() => setOpen(!isOpen)}
      handleSortOption={setOption}
      onCloseSortingContainerWithSetValues={setOpen}
      handleApplySorting={() => setOpen(false)}
      handleProductsSorting={() => {}}
    />
  );
}

function Cards() {
  const { Translate: translate } = useTranslate();
  // The promoted product is drawn twice, the second time with the CE permission and a test id of
  // its own, so the two cards can be told apart. The plain one goes to the return card.
  const { plain, promoted, reduced, soldOut } = useSampleProducts();
  // Spread into every ProductInfoCard so that they share one language; the return card takes
  // translate alone.
  const texts = { translate, currentLanguageCode: 'en' };
  return (
    <View style={styles.wholeWidth}>
      <Sorting />
      <PriceWithVatBar title={translate.HomeView_price_with_vat_text} />
      {[promoted, reduced, soldOut].map(product => (
        <ProductInfoCard key={product.id} {...texts} data={product} testID={product.id} />
      ))}
      <ProductInfoCard {...texts} data={promoted} testID="browsed" permission="CE" />
      <ReturnProductInfoCard translate={translate} data={plain} testID="returned" />
      <ContractualDiscountBanner translate={translate} />
    </View>
  );
}

export default function ProductCards() {
  return (
    <InMarket>
      <NavigationContainer>
        <Cards />
      </NavigationContainer>
    </InMarket>
  );
}
