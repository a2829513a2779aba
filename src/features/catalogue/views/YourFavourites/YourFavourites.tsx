/*
 * Lists the products a store buys often, with a switch between beverages and snacks where it has
 * both. `YourFavourites` ties the whole screen to the current store, and `FavouritesOfStore` calls
 * the hook once and hands its result down as `Page`. The same introduction heads the list and the
 * empty state, so both offer the switch.
 */
import { View } from 'react-native';

import { Loader, PriceWithVatBar, SafeView, Text, WavyBorder } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { CategoryTypes, EmptyList, EmptyResult } from '@/components/molecules';
import { ProductListBar } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { useYourFavourites } from '@/features/catalogue/hooks/useYourFavourites';
import { SortingScreenType } from '@/filters/sorting';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { ProductsType } from '@/pricing/basket/warehouses';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/**
 * All parts below read one hook result. Calling the hook again in a part would give that part a
 * state of its own.
 */
type Page = ReturnType<typeof useYourFavourites>;

/**
 * Without favourites the two types are titled as suggestions. The switch is drawn only where the
 * store has both types; a press goes to the hook, which decides what is then enabled.
 */
function Introduction({ hasFavourites, handleCategorySelection, ...page }: Page) {
  const { Translate: texts } = useTranslate();
  return (
    <>
      <Text {...identified('vw_secondary_title')} style={styles.introduction}>
        {texts.YourFavourites_these_are_the_products_you_buy_most_frequently}
      </Text>
      {page.isBeveragesAndSnacks && (
        <CategoryTypes
          titleFirst={
            hasFavourites
              ? texts.Your_favourite_empty_state_beverages
              : texts.Your_favourite_empty_state_suggested_beverages
          }
          titleSecond={
            hasFavourites ? texts.Your_favourite_empty_state_snacks : texts.Your_favourite_empty_state_suggested_snacks
          }
          mainContainer={styles.types}
          enableBeverages={page.isBeveragesEnabled}
          enableSnacks={page.isSnacksEnabled}
          onBeveragesClick={() => handleCategorySelection(ProductsType.BEVERAGES)}
          onSnacksClick={() => handleCategorySelection(ProductsType.SNACKS)}
        />
      )}
    </>
  );
}

/**
 * The order of the checks matters. While the favourites load, nothing is drawn here, because
 * `FavouritesOfStore` shows its own `Loader`; while just the catalogue loads, the list loader
 * shows. Only after both does `loadState` decide between a failure and the empty state.
 */
function NoFavourites(page: Page) {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  if (page.isLoading) return null;
  if (page.isCatalogueLoading) return <ListLoader />;

  // Beverages win if both types are enabled. This title is used only with the switch; a store
  // without it gets the general one.
  const titleOfType = page.isBeveragesEnabled
    ? texts.Your_favourite_empty_state_have_favourite_beverages_yet
    : texts.Your_favourite_empty_state_have_favourite_snacks_yet;
  return (
    <EmptyList loadState={page.loadState}>
      <View style={styles.empty}>
        {page.isBeveragesAndSnacks && (
          <>
            <Introduction {...page} />
            <View {...identified('vw_wavy_border_container')} style={styles.borderBox}>
              <WavyBorder style={styles.border} />
            </View>
          </>
        )}
        <EmptyResult
          imageSource={getAppImagesById(AppImagesId.EmptyBasketImage)}
          imageStyle={styles.picture}
          noResultTitle={page.isBeveragesAndSnacks ? titleOfType : texts.Your_favourite_empty_state_title}
          noResultSubTitle={texts.Your_favourite_empty_state_text}
          showButton
          buttonTitle={texts.OrderView_nopromotions_btn}
          onButtonClick={page.browse}
        />
      </View>
    </EmptyList>
  );
}

function FavouritesOfStore() {
  const { Translate: texts } = useTranslate();
  const page = useYourFavourites();
  const { favouriteProductList: products, permission } = page;

  // The introduction sits inside the list's header and so scrolls away with the products.
  const header = (
    <View {...identified('vw_list_header_component')}>
      <Introduction {...page} />
      <ProductListBar
        {...page.sheet}
        shownCount={products.length}
        permission={permission}
        sortingScreenType={SortingScreenType.YOURFAVOURITES}
      />
      <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />
    </View>
  );

  // The header depends on `hasFavourites` and not on the rows shown: with 5 favourites and a
  // filter that matches 0, the bar stays and the filter can be changed.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <ProductList
        products={products}
        permission={permission}
        header={page.hasFavourites ? header : null}
        empty={<NoFavourites {...page} />}
      />
      <Loader loading={page.isLoading} />
    </SafeView>
  );
}

/** The products that the store buys most often. */
export function YourFavourites() {
  // The store's id is the key, so a change from `'100'` to `'200'` mounts the screen anew. State
  // that the hook keeps in the component, such as a chosen type, does not pass to the next store.
  return <FavouritesOfStore key={useAppSelector(currentStoreId)} />;
}
