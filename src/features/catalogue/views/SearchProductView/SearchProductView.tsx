/*
 * Searches the catalogue by a typed phrase and lists what is found. `useSearchProduct` owns the
 * phrase, the results and the load state; `SearchBar` writes to it and the rest of the screen
 * reads from it. `Backstage` chooses between the results and what stands in their place: a loader,
 * an invitation to search, or word that nothing was found.
 */
import { View } from 'react-native';

import { PriceWithVatBar, ProductDisplayCountCard, SafeView, WavyBorder } from '@/components/atoms';
import { Backstage } from '@/components/atoms/Backstage';
import { identified } from '@/components/atoms/identified';
import { EmptyList, PrivacyPolicyFooter } from '@/components/molecules';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { SearchBar } from '@/features/catalogue/components/lists/SearchBar';
import { useSearchProduct } from '@/features/catalogue/hooks/search/useSearchProduct';
import { useStandIns } from '@/features/catalogue/hooks/search/useStandIns';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { findProducts } from '@/features/catalogue/search/actions';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { OrderProduct } from '@/pricing/products/types';

import { styles } from './styles';

/**
 * `foundBy` is the phrase behind the results; it is passed on to the list along with the rows.
 */
interface ResultsProps {
  found: readonly OrderProduct[];
  foundBy: string;
  permission?: string | null;
}

/**
 * `useStandIns` turns the found products into the rows, with the priced catalogue and the search
 * function at hand. From here on `products` counts and not `found`, so the number in the header
 * agrees with the rows below it.
 */
function Results({ found, foundBy, permission }: ResultsProps) {
  const { catalogue } = usePricedProducts();
  const products = useStandIns(found, catalogue, findProducts);
  const { Translate: texts } = useTranslate();
  // The plural starts at two: one result reads as the singular, two as the plural. The VAT note
  // goes with prices, so a store that only browses does not get it.
  const header = (
    <>
      <ProductDisplayCountCard
        productsCount={products.length}
        resultText={products.length > 1 ? texts.SearchProduct_results : texts.SearchProduct_result}
        containerStyle={styles.count}
        testID="organisms_product_display_search_result_count"
      />
      <View {...identified('vw_wavy_border_container')} style={styles.borderBox}>
        <WavyBorder style={styles.border} />
      </View>
      {!isBrowseOnly(permission) && <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />}
    </>
  );
  return (
    <ProductList
      foundBy={foundBy}
      testID="vw_flatlist_searched_product"
      products={products}
      permission={permission}
      header={header}
    />
  );
}

/** Finds the store's products by name. */
export function SearchProductView() {
  const { Translate } = useTranslate();
  const search = useSearchProduct();
  // Before a phrase is typed, the load state counts as `'loaded'`. The invitation then shows at
  // once, even if the catalogue is still loading or has failed; with a phrase, the true state
  // takes over.
  return (
    <SafeView avoidsKeyboard testID="vw_searched_product" style={styles.screen}>
      <SearchBar
        search={search}
        onSearch={search.getSearchedProductsList}
        onClear={search.setClearSearchedProductList}
        searchBarPlaceHolder={Translate.SearchProduct_searchbar_placeholder}
      />
      <Backstage
        isShown={search.searchedProducts.length > 0}
        instead={
          <View style={styles.aboveBar}>
            {search.searchText && search.isLoading && <ListLoader />}
            <EmptyList loadState={search.searchText ? search.loadState : 'loaded'}>
              <NothingFound {...search} invitation={Translate.SearchProduct_start_search} />
            </EmptyList>
            <PrivacyPolicyFooter />
          </View>
        }
      >
        <Results found={search.searchedProducts} foundBy={search.searchText} permission={search.permission} />
      </Backstage>
    </SafeView>
  );
}
