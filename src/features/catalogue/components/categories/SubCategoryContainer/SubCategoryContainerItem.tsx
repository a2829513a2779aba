/*
 * Draws one page of the carousel, turning each entry into a brand card or into the button that
 * swaps snacks and beverages. The entry's id alone decides which, and the container uses the same
 * exported test, so both agree on what a swap is. Presses go up with the whole entry, through one
 * handler for cards and another for the swap.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { SVGButton } from '@/components/atoms/SVGButton';
import { BrandCard } from '@/features/catalogue/components/categories/BrandCard';
import { CategoryIcon } from '@/features/catalogue/components/categories/CategoryIcon';
import { isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import type { SubCategory } from '@/features/catalogue/types';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Id } from '@/pricing/products/types';
import { share, theme } from '@/theme';
import { Count } from '@/utils/numbers';

import { cardLooks, styles } from './styles';

/** The entry that swaps snacks and beverages. Real sub-categories have texts as ids: "3" is one of them. */
export const isSwapEntry = ({ subCategoryId }: SubCategory) => subCategoryId === Count.THREE;

interface SubCategoryContainerItemProps {
  data: readonly SubCategory[];
  selectedSubCategoryId?: Id | null;
  currentLanguageCode: string;
  handleSelection(entry: SubCategory): void;
  onPressSwapCategory(entry: SubCategory): void;
  showNewCategoryCarousel: boolean;
}

/**
 * Gets the page's props along with its own entry, as the selection, language, design and handlers
 * are the same for the whole page.
 */
function Entry({ entry, ...page }: SubCategoryContainerItemProps & { entry: SubCategory }) {
  const { subCategoryId: id, subCategoryName: name, subCategoryImageUrl: picture } = entry;
  // A name is either a plain text or a map by language: { es: 'Patatas' } gives "Patatas" for es
  // and an empty title for a language it lacks.
  const title = (typeof name === 'string' ? name : name?.[page.currentLanguageCode]) ?? '';

  if (isSwapEntry(entry)) {
    // In the swap entry the picture field holds a category type, such as 'BEVERAGE', and not a
    // path. It chooses the icon here and must not reach an image.
    const isBeverage = isSameCategoryType(picture, ProductsType.BEVERAGES);
    return (
      <SVGButton
        title={title}
        numberOfLines={2}
        svgIcon={<CategoryIcon isBeverage={isBeverage} color={theme.SECONDARY_COLOR} size={share(10)} />}
        onPress={() => page.onPressSwapCategory(entry)}
        buttonStyle={styles.swap}
        textStyle={styles.swapTitle}
        testID="svg_reward_button_atom"
        accessibilityLabel="svg_reward_button_atom"
      />
    );
  }
  // A selected look replaces the plain one as a whole instead of being laid over it, so it has to
  // carry the sizes too. The id comparison is strict, as in the container.
  const looks = page.showNewCategoryCarousel ? cardLooks.new : cardLooks.old;
  return (
    <BrandCard
      {...(id === page.selectedSubCategoryId ? looks.selected : looks.plain)}
      cardTitle={title}
      imagePath={picture}
      onCardClick={() => page.handleSelection(entry)}
      showNewCategoryCarousel={page.showNewCategoryCarousel}
      testID={id}
    />
  );
}

/** One page of up to three cards. */
export const SubCategoryContainerItem = memo(function SubCategoryContainerItem(page: SubCategoryContainerItemProps) {
  return (
    <View style={styles.page}>
      {page.data.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a highlighted sub-category can stand twice on one page.
        <Entry key={`${place} ${entry.subCategoryId}`} {...page} entry={entry} />
      ))}
    </View>
  );
});
