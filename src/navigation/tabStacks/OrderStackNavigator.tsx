/*
 * Decides what the order tab opens with and how its headers look, depending on the result of
 * useOrderStart. That result picks the first component, sets the title and search of the headers
 * and fills the initial parameters when a category is needed. The route parameters add the
 * category name for the catalogue header, and the fixed later screens complete the list for
 * TabStack.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { BrowseBrands } from '@/features/catalogue/views/BrowseBrands';
import { CategorySelectionView } from '@/features/catalogue/views/CategorySelectionView';
import { ProductCatalogueView } from '@/features/catalogue/views/ProductCatalogueView';
import { ProductProofView } from '@/features/catalogue/views/ProductProofView';
import { SearchProductView } from '@/features/catalogue/views/SearchProductView';
import { EasyOrderDetail } from '@/features/easyOrders/views/EasyOrderDetail';
import { EasyOrders } from '@/features/easyOrders/views/EasyOrders';
import { OrdersTopNavigator } from '@/navigation/topTabs/OrdersTopNavigator';
import { ProductsCatalogueTopNavigator } from '@/navigation/topTabs/ProductsCatalogueTopNavigator';
import { useAppSelector } from '@/state/hooks';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';
import { useOrderStart } from './useOrderStart';

type OrderStart = ReturnType<typeof useOrderStart>;

/**
 * These need nothing from the hook, so they stay outside the component.
 */
const laterScreens: StackScreen[] = [
  { name: views.easyOrders, getComponent: () => EasyOrders },
  { name: views.easyOrderDetail, getComponent: () => EasyOrderDetail },
  { name: views.searchProduct, getComponent: () => SearchProductView },
  { name: views.productProof, getComponent: () => ProductProofView },
];

/**
 * Search stays off as long as a category has yet to be chosen.
 */
function OrderHeader({ needsCategory, hasTopTabs }: OrderStart) {
  const loading = useAppSelector(state => state.global.loading);
  return (
    <StackHeader
      title={({ Translate: texts }) => {
        // Loading comes first, so the title is blank until then and does not switch between the
        // two texts.
        if (loading) return '';
        return needsCategory ? texts.OrderView_select_category_header : texts.OrderView_headerTitle;
      }}
      isLeftContainer
      isSearchActive={!needsCategory}
      showStoreSelector
      hideHeaderShadow={hasTopTabs}
    />
  );
}

interface CatalogueHeaderProps extends OrderStart {
  categoryName: string | undefined;
}

/**
 * The category name shows just when the categories API is in use and the name is not empty;
 * otherwise the general order title takes its place.
 */
function CatalogueHeader({ categoryName, usesCategoriesAPI, hasTopTabs }: CatalogueHeaderProps) {
  return (
    <StackHeader
      title={texts => (usesCategoriesAPI && categoryName) || texts.Translate.OrderView_headerTitle}
      numberOfLines={1}
      isLeftContainer
      isSearchActive
      showStoreSelector
      hideHeaderShadow={hasTopTabs}
    />
  );
}

/**
 * Used for the first screen and for the catalogue route, so both show products in the same form.
 */
const catalogueScreen = (hasTopTabs: boolean) => (hasTopTabs ? ProductsCatalogueTopNavigator : ProductCatalogueView);

/**
 * The page outranks the tabs: 'categories' gives the category selection even if hasTopTabs is
 * true. With any page other than these two, hasTopTabs chooses between the orders navigator and
 * the brands.
 */
const firstScreen = ({ page, hasTopTabs }: OrderStart): ComponentType => {
  if (page === 'categories') return CategorySelectionView;
  if (page === 'products') return catalogueScreen(hasTopTabs);
  return hasTopTabs ? OrdersTopNavigator : BrowseBrands;
};

export function OrderStackNavigator() {
  const start = useOrderStart();
  const { currentLanguageCode } = useLanguage();
  const { params } = useRoute<RouteProp<RouteParameters, 'OrderTab'>>();
  // Screens of other tabs open the catalogue of a category by its name.
  const categoryName = params?.screen === views.productCatalogueView ? params.params?.routeTypeName : undefined;
  const { needsCategory, firstCategory, hasTopTabs } = start;

  return (
    <TabStack
      screens={[
        {
          name: views.order,
          // Reads the start of the current render, hence a list built inside the component. The
          // category id and title below may be undefined, if there is no first category or it has
          // no title in the current language.
          getComponent: () => firstScreen(start),
          header: <OrderHeader {...start} />,
          initialParams: needsCategory
            ? {
                subCategoryId: 0,
                routeTypeId: firstCategory?.routeTypeId,
                routeTypeName: firstCategory?.title?.[currentLanguageCode],
              }
            : undefined,
        },
        {
          name: views.productCatalogueView,
          getComponent: () => catalogueScreen(hasTopTabs),
          header: <CatalogueHeader {...start} categoryName={categoryName} />,
        },
        ...laterScreens,
      ]}
    />
  );
}
