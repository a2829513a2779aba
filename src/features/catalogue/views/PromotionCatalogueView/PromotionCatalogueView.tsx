/*
 * Shows the promotions tab: a carousel of banners, the filter bar, gift choices where they apply,
 * and the products. `usePromotionCatalogue` holds the chosen promotion and everything derived from
 * it, and a press on a banner goes back into it. The header and the empty state are two
 * alternatives handed to `ProductList`, and the number of products decides between them.
 */
import { View } from 'react-native';

import { PriceWithVatBar, SafeView } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { EmptyList, EmptyResult, PromotionCarouselCard } from '@/components/molecules';
import { ProductListBar } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { GiftChoices } from '@/features/basket/components/gifts/GiftChoices';
import { widthsOfOne, widthsOfSeveral } from '@/features/catalogue/components/cards/PromotionCarouselCard/styles';
import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { ProductList } from '@/features/catalogue/components/lists/ProductList';
import { useBrowseProducts } from '@/features/catalogue/hooks/useBrowseProducts';
import { usePromotionCatalogue } from '@/features/catalogue/hooks/usePromotionCatalogue';
import { SortingScreenType } from '@/filters/sorting';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

import { ground, styles } from './styles';

/**
 * Taken from the hook's return value, so a change there reaches the carousel's props without a
 * second declaration.
 */
type Page = ReturnType<typeof usePromotionCatalogue>;

/**
 * Two or more promotions use the wide widths, a single one the width made for one. The ground
 * colour is passed twice, as a plain prop and as a style of the items.
 */
function PromotionCarousel({ promotionsContent, activeSlideIndex, handlePromotionItemClick }: Page) {
  return (
    <PromotionCarouselCard
      promotions={promotionsContent}
      onPress={handlePromotionItemClick}
      activeSlideIndex={activeSlideIndex}
      widths={promotionsContent.length > 1 ? widthsOfSeveral.wide : widthsOfOne}
      optionalBackgroundColor={ground}
      itemContainerStyle={styles.ground}
    />
  );
}

/**
 * Stands for a store whose content has loaded without promotions; its button leads on to the
 * products through `useBrowseProducts`.
 */
function NoPromotions() {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const browse = useBrowseProducts();
  return (
    <View style={styles.empty}>
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.EmptyPromosImage)}
        imageContainerStyle={styles.picture}
        noResultTitle={texts.OrderView_nopromotions}
        noResultSubTitle={texts.OrderView_nopromotions_msg}
        showButton
        buttonTitle={texts.OrderView_nopromotions_btn}
        onButtonClick={browse}
      />
    </View>
  );
}

/** The banners of the store's promotions, and the products of all of them or of the chosen one. */
export function PromotionCatalogueView() {
  const { Translate: texts } = useTranslate();
  const page = usePromotionCatalogue();
  const { promotionsProduct: products, permission } = page;

  // `accessible={false}` keeps the header from becoming one element for a screen reader, which
  // would hide the banners and buttons inside it. The sheet's props are spread first, so the ones
  // named after it win.
  const header = (
    <View {...identified('vw_list_header_component')} accessible={false}>
      <PromotionCarousel {...page} />
      <ProductListBar
        {...page.sheet}
        shownCount={products.length}
        permission={permission}
        sortingScreenType={SortingScreenType.PROMOTIONCATALOGUE}
        countTestID="organisms_promotion_display_count_card_component"
        filterTestID="vw_promotionFilterSort_container"
      />
      {page.showsGiftChoices && <GiftChoices style={styles.gifts} />}
      <PriceWithVatBar title={texts.HomeView_price_with_vat_text} />
    </View>
  );

  // Without products the header goes too, banners included. While the store's content is still on
  // its way the loader shows and `NoPromotions` does not, since an empty catalogue alone does not
  // prove that there are no promotions.
  return (
    <SafeView avoidsKeyboard style={styles.screen}>
      <ProductList
        testID="vw_sectionList_promotion_catalogue"
        products={products}
        permission={permission}
        hasContractualDiscounts={page.hasContractualDiscounts}
        header={products.length > 0 ? header : null}
        empty={
          <>
            {page.isLoading && <ListLoader />}
            <EmptyList loadState={page.loadState}>
              <NoPromotions />
            </EmptyList>
          </>
        }
      />
    </SafeView>
  );
}
