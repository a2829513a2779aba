import { useState } from 'react';
import { View } from 'react-native';

import { PriceWithVatBar, ProductDisplayCountCard, SafeView, WavyBorder } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { SearchNavigationBar } from '@/components/organisms';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { NothingFound } from '@/features/catalogue/components/lists/NothingFound';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { useSearchProduct } from '@/features/catalogue/hooks/search/useSearchProduct';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

type Search = ReturnType<typeof useSearchProduct>;

/** Holds what is typed, so that a key draws nothing else again. */
function Bar(search: Search) {
  const { Translate } = useTranslate();
  const [inputVal, setInputVal] = useState('');
  return (
    <SearchNavigationBar
      isLeftContainer
      inputVal={inputVal}
      setInputVal={setInputVal}
      searchText={search.searchText}
      recentSearchText={search.recentSearchText}
      getSearchedProductsList={search.getSearchedProductsList}
      getRecentSearchedText={search.getRecentSearchedText}
      addToRecentSearches={search.addToRecentSearches}
      clearSearchedListAndRecentSearchInputText={search.setClearSearchedProductList}
      Translate={Translate}
    />
  );
}

function Results({ searchedProducts: products, permission }: Search) {
  const { Translate: texts } = useTranslate();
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
    <ProductList testID="vw_flatlist_searched_product" products={products} permission={permission} header={header} />
  );
}

/** Finds the store's products by name. */
export function SearchProductView() {
  const { Translate } = useTranslate();
  const search = useSearchProduct();
  return (
    <SafeView testID="vw_searched_product" style={styles.screen}>
      <Bar {...search} />
      {search.searchedProducts.length > 0 ? (
        <Results {...search} />
      ) : (
        <View style={styles.aboveBar}>
          {search.searchText && !search.isLoaded ? (
            <ListLoader />
          ) : (
            <NothingFound {...search} invitation={Translate.SearchProduct_start_search} />
          )}
          <PrivacyPolicyFooter />
        </View>
      )}
    </SafeView>
  );
}
