/*
 * Draws the screen on which a customer picks products to return. The view calls
 * useReturnProductCatalogue once and spreads the whole result into Heading, so that the
 * sub-category row, the filter bar, the cards and the loader all show the same state. A choice
 * made in the heading goes back through the hook's callbacks and returns as a new product list.
 * Prices are hinted at only for stores that are not browse-only.
 */
import { View } from 'react-native';

import { Loader, SafeView, Text, Title, WavyBorder } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, NoFilterResult } from '@/components/molecules';
import { PagingFlatList } from '@/components/organisms';
import { BackToBasket } from '@/features/basket/components/checks/BackToBasket';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { ReturnProductInfoCard } from '@/features/catalogue/components/cards/ProductInfoCard';
import { SubCategoryContainer } from '@/features/catalogue/components/categories/SubCategoryContainer';
import { PriceWithVatBar } from '@/features/catalogue/components/lists/PriceWithVatBar';
import { ProductListBar } from '@/features/catalogue/components/lists/ProductListBar';
import { useLanguage, useTranslate } from '@/hooks';

import { styles } from './styles';
import { useReturnProductCatalogue } from './useReturnProductCatalogue';

/**
 * The props are typed as the hook's own result, so a field added there can be used here without a
 * second declaration. The sub-category block depends on allSubCategories, which comes from all
 * returnable products and not from the filtered ones. A filter that leaves 0 cards therefore keeps
 * the row and the bar on screen, and the choice can still be undone; with nothing returnable at
 * all, only the title and border remain.
 */
function Heading(catalogue: ReturnType<typeof useReturnProductCatalogue>) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  return (
    <>
      <View {...identified('vw_return_product_catalogue_heading')} style={styles.heading}>
        <Title
          title={Translate.ReturnProductCatalogueView_title}
          textStyle={styles.title}
          testID="txt_return_product_catalogue_heading"
        />
        <Text {...identified('vw_return_product_catalogue_secondary_title')} style={styles.subTitle}>
          {Translate.ReturnProductCatalogueView_sub_title}
        </Text>
      </View>
      <View {...identified('vw_return_product_catalogue_wavy_border_container')}>
        <WavyBorder style={styles.border} />
      </View>
      {catalogue.allSubCategories.length > 0 && (
        <View {...identified('vw_return_product_catalogue_list_header_component')}>
          <SubCategoryContainer
            allSubCategories={catalogue.allSubCategories}
            selectedSubCategoryId={catalogue.selectedSubCategoryId}
            fetchSelectedBrandProducts={catalogue.onSubCategoryChange}
            currentLanguageCode={currentLanguageCode}
          />
          <View {...identified('vw_return_product_catalogue_subCategory_info_container')}>
            <ProductListBar
              {...catalogue.sheet}
              shownCount={catalogue.products.length}
              permission={catalogue.permission}
            />
          </View>
          {!isBrowseOnly(catalogue.permission) && <PriceWithVatBar title={Translate.HomeView_price_with_vat_text} />}
        </View>
      )}
    </>
  );
}

/**
 * Call the hook here alone: a second call in Heading would have its own selected sub-category and
 * filters, and the cards would no longer follow the heading.
 */
export function ReturnProductCatalogueView() {
  const { Translate } = useTranslate();
  const catalogue = useReturnProductCatalogue();
  const { products, permission, isDataLoading, loadState } = catalogue;

  // The heading is passed as an element, not as an inline component, so a new render updates it in
  // place; a component function made here would be a new type each time and lose the state below
  // it. Ids go through String because an Id may be a number, while list keys are strings.
  return (
    <SafeView avoidsKeyboard testID="return_product_catalogue_scrollview" style={styles.screen}>
      <PagingFlatList
        {...identified('vw_flatlist_product_return_catalogue')}
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <ReturnProductInfoCard
            data={item}
            index={index}
            dataLength={products.length}
            testID={item.id}
            translate={Translate}
            permission={permission}
          />
        )}
        ListHeaderComponent={<Heading {...catalogue} />}
        ListEmptyComponent={
          <EmptyList isCompact loadState={loadState}>
            <NoFilterResult noResultTitle={Translate.PointsBreakdownView_NoDataFound_Message} />
          </EmptyList>
        }
        ListFooterComponent={
          <BackToBasket
            title={Translate.ReturnProductCatalogueView_go_back_to_basket}
            testID="vw_return_product_catalogue_add_rack_to_deposit"
          />
        }
        contentContainerStyle={styles.content}
        maintainVisibleContentPosition={{ disabled: true }}
        scrollToTop={{ enabled: true, style: styles.backToTop }}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <Loader loading={isDataLoading} size={Loader.Size.LARGE} />
    </SafeView>
  );
}
