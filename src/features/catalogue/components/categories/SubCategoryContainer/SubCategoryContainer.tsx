/*
 * Shows pages of sub-categories in a carousel, with a loader in their place while loading. The
 * selection comes in as a prop and is passed on to the pages; a press comes back through one
 * callback, which drops what would change nothing and reports the rest to the screen. An
 * experiment's flag chooses the design of the cards and the width of a page.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { memo, useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Carousel } from '@/components/atoms/Carousel';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { getSelectedCategoryIndex } from '@/features/catalogue/lists/categories';
import type { SubCategory } from '@/features/catalogue/types';
import type { Id } from '@/pricing/products/types';
import { share } from '@/theme';

import { isSwapEntry, SubCategoryContainerItem } from './SubCategoryContainerItem';
import { styles } from './styles';

interface SubCategoryContainerProps {
  /** In pages of up to three. */
  allSubCategories?: SubCategory[][] | null;
  /**
   * Without a selection the carousel looks for its first page with the id 0.
   */
  selectedSubCategoryId?: Id | null;
  fetchSelectedBrandProducts(id: Id): unknown;
  loading?: boolean;
  currentLanguageCode: string;
}

/** The sub-categories above a list of products. It reports a press; the screen changes the selection. */
export const SubCategoryContainer = memo(function SubCategoryContainer({
  allSubCategories: pages,
  selectedSubCategoryId: selectedId,
  fetchSelectedBrandProducts,
  loading = false,
  currentLanguageCode,
}: SubCategoryContainerProps) {
  // The flag also sets the page width: the new design takes share(15) off the window's width, the
  // old one share(9.9).
  const isNewDesign = useFeatureIsOn(growthBookFeatureFlags.PRODUCT_CATALOGUE_CATEGORY_CAROUSEL);
  const { width } = useWindowDimensions();
  // Keeps its identity while the selection and the screen's handler stay the same, so the memoised
  // pages aren't rendered again just for a new function.
  const select = useCallback(
    (entry: SubCategory) => {
      // The swap entry is an action and passes even when its id is the selected one. The ids are
      // compared strictly: with '3' selected, a press on '3' is dropped, but one on the number 3
      // goes through.
      if (isSwapEntry(entry) || entry.subCategoryId !== selectedId) fetchSelectedBrandProducts(entry.subCategoryId);
    },
    [selectedId, fetchSelectedBrandProducts],
  );

  // Comes after the hooks, which have to run in the same order on each render. Null, undefined and
  // an empty list draw nothing, even while loading is true.
  if (!pages?.length) return null;
  return (
    <View {...identified('vw_sub_category_carousel')} style={styles.selector}>
      {loading ? (
        <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
      ) : (
        <Carousel
          data={pages}
          firstItem={getSelectedCategoryIndex(pages, selectedId ?? 0)}
          widths={{ sliderWidth: width, itemWidth: width - share(isNewDesign ? 15 : 9.9) }}
          activeSlideAlignment={Carousel.CONSTANTS.CENTER_ONLY}
          activeDotStyle={styles.activeDot}
          inactiveDotStyle={styles.inactiveDot}
          paginationStyle={styles.dots}
          carouselItem={({ item }) => (
            <SubCategoryContainerItem
              data={item}
              selectedSubCategoryId={selectedId}
              currentLanguageCode={currentLanguageCode}
              handleSelection={select}
              onPressSwapCategory={select}
              showNewCategoryCarousel={isNewDesign}
            />
          )}
        />
      )}
    </View>
  );
});
