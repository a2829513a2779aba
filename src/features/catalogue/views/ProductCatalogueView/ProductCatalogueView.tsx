/*
 * Shows the products of one subcategory under a header with the subcategories, the filter bar and
 * the note on VAT. The route says where to start, `useProductCatalogue` turns that into products
 * and load states, and `ProductList` draws them. A change of subcategory goes back into the hook
 * through `onSubCategoryChange`.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { PriceWithVatBar, SafeView } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, NoFilterResult } from '@/components/molecules';
import { ProductListBar, SubCategoryContainer } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useLanguage } from '@/content/useLanguage';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { useProductCatalogue } from '@/features/catalogue/hooks/useProductCatalogue';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

export function ProductCatalogueView() {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { params } = useRoute<RouteProp<RouteParameters, 'ProductCatalogueView'>>();
  // The subcategory can arrive nested or flat, and the nested one wins: `{ subCategoryId: 'a',
  // params: { subCategoryId: 'b' } }` gives `'b'`. With neither, the hook gets `undefined`.
  const catalogue = useProductCatalogue({
    isFocused: useIsFocused(),
    routeTypeId: params?.routeTypeId,
    subCategoryId: params?.params?.subCategoryId ?? params?.subCategoryId,
  });
  const { selectedSubCategoryProducts: products, allSubCategories, permission } = catalogue;

  const header = (
    <View {...identified('vw_list_header_component')}>
      <SubCategoryContainer
        loading={catalogue.isLoading}
        allSubCategories={allSubCategories}
        selectedSubCategoryId={catalogue.selectedSubCategoryId}
        fetchSelectedBrandProducts={catalogue.onSubCategoryChange}
        currentLanguageCode={currentLanguageCode}
      />
      <ProductListBar {...catalogue.sheet} shownCount={products.length} permission={permission} />
      {!isBrowseOnly(permission) && <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />}
    </View>
  );
  // The loader depends on the product list's own flag, the message on `loadState`;
  // `NoFilterResult` is handed over as the content for a list that has loaded and is empty.
  const empty = (
    <>
      {catalogue.isProductListLoading && <ListLoader />}
      <EmptyList loadState={catalogue.loadState}>
        <NoFilterResult noResultTitle={texts.PointsBreakdownView_NoDataFound_Message} />
      </EmptyList>
    </>
  );

  // The header hangs on the subcategories and not on the products. A filter that leaves 0 products
  // therefore keeps its bar, and the store can loosen it again.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <ProductList
        products={products}
        permission={permission}
        hasContractualDiscounts={catalogue.hasContractualDiscounts}
        header={allSubCategories.length > 0 ? header : null}
        empty={empty}
      />
    </SafeView>
  );
}
