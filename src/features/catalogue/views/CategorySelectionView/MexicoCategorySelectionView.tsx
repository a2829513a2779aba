/*
 * Lists the route-type categories as cards and lets the store pick one. A tap and an arrival that
 * already names a category both end in `handleCategorySelection` of `useCategorySelection`, which
 * also holds the loading state, the pop-up about switching and the bottom sheet. The view itself
 * only decides which of these to draw.
 */
import { FlatList } from 'react-native';

import { SafeView } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, SuggestedOrderPopUp } from '@/components/molecules';
import { SuggestedOrderBottomSheet } from '@/components/organisms';
import { useEnv } from '@/config/build';
import { ExpressOrderPopUpType } from '@/config/constants/orders';
import type { CategoryArrival } from '@/config/routes/routeParameters';
import { RouteTypeCard } from '@/features/catalogue/components/categories/CategorySelectionCard';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { useCategoryRedirect } from '@/features/catalogue/hooks/categories/useCategoryRedirect';
import { useCategorySelection } from '@/features/catalogue/hooks/categories/useCategorySelection';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** The route-type categories, each with its own visit and its own part of the catalogue. */
export function MexicoCategorySelectionView(arrival: CategoryArrival) {
  const { Translate: texts } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const selection = useCategorySelection(arrival.isComingFromHomePageBannerMexico);
  // The redirect gets the same handler as the cards, so an arrival with a category follows the
  // same rules as a tap, the question about switching included.
  useCategoryRedirect(arrival, selection.handleCategorySelection);
  // Either source is enough for the loader. The global flag matters because a home banner can lead
  // here with that flag already on, while the choice is still awaited.
  const isLoading = useAppSelector(state => state.global.loading) || selection.isFetching;
  const productsCount = useAppSelector(state => state.productCart.productsCount);
  const { visible, selectedCategory } = selection.switchingCategoryModal;

  // The card hands back its title alone; the id of the route type is added here, from the item it
  // was drawn for.
  const renderCard = ({ item }: { item: RouteTypeCategory }) => (
    <RouteTypeCard category={item} onPress={title => selection.handleCategorySelection(item.routeTypeId, title)} />
  );

  // No categories can mean a failed load as well as an empty answer, so `loadState` goes along
  // with the texts for a failure.
  const list =
    selection.categories.length > 0 ? (
      <FlatList
        data={selection.categories}
        keyExtractor={({ routeTypeId }) => String(routeTypeId)}
        renderItem={renderCard}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      />
    ) : (
      <EmptyList
        loadState={selection.loadState}
        failure={{
          title: texts.Category_generic_error_title,
          subTitle: texts.Category_generic_error_subtitle,
          button: texts.Category_generic_error_button,
        }}
      />
    );

  // The pop-up and the sheet stand outside the choice between loader and list, so a reload that
  // takes the cards away does not close them.
  return (
    <SafeView {...identified('vw_categories_safeview')} style={styles.screen}>
      {isLoading ? <ListLoader /> : list}
      {visible && (
        <SuggestedOrderPopUp
          visible
          PopupType={ExpressOrderPopUpType.SwitchingCategory}
          translate={texts}
          API_SITE_ID={API_SITE_ID}
          count={productsCount}
          extraData={{ categoryName: selectedCategory?.name }}
          onGoToBasket={() => selection.handleCategorySwitching(arrival.screen)}
          onContinueShoppingClick={selection.hideSwitchingCategoryModal}
          onDismiss={selection.hideSwitchingCategoryModal}
        />
      )}
      <SuggestedOrderBottomSheet testID="home-banner" {...selection.sheet} />
    </SafeView>
  );
}
