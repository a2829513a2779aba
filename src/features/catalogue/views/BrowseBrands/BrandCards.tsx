/*
 * Turns sub-categories into pressable cards, with names in the current language. Pressing one
 * first asks for the products of that sub-category and then navigates to the catalogue with the
 * same id. The cards come without a container, so the parent lays them out.
 */
import { BrandCard } from '@/components/molecules';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import type { SubCategory } from '@/features/catalogue/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * Kept outside the component so that each render passes the same object values.
 */
const largeLook = {
  showNewCategoryCarousel: true,
  wrapperStyle: styles.largeCard,
  innerContainerStyle: styles.largeInner,
  imageContainerStyle: styles.largePicture,
  titleStyle: styles.largeTitle,
};

/** Each card opens the catalogue at its sub-category. */
export function BrandCards({ subCategories, isLarge }: { subCategories: readonly SubCategory[]; isLarge?: boolean }) {
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  const { fetchSelectedBrandProducts } = useProduct();
  // Decides the form of the route parameters in open: with top tabs the catalogue is a nested
  // screen and needs its name and params, otherwise the id goes to the view directly.
  const hasTopTabs = useAppSelector(state => !isBrowseOnly(state.store.currentStore.permissions));

  function open(subCategoryId: Id) {
    fetchSelectedBrandProducts(subCategoryId);
    RedirectToView(
      views.productCatalogueView,
      hasTopTabs ? { screen: views.productCatalogue, params: { subCategoryId } } : { subCategoryId },
    );
  }

  // Where isLarge is false or undefined, the spread adds no props and the card keeps its default
  // look.
  return subCategories.map(({ subCategoryId, subCategoryName, subCategoryImageUrl }) => (
    <BrandCard
      key={subCategoryId}
      {...(isLarge && largeLook)}
      testID={`bbv_brandCard_${subCategoryId}`}
      cardTitle={textIn(subCategoryName, currentLanguageCode)}
      imagePath={subCategoryImageUrl}
      onCardClick={() => open(subCategoryId)}
    />
  ));
}
