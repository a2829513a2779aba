/*
 * Shows the store's promotions on Home as a titled carousel, with a loader in its place until the
 * cards can be drawn. The outer component looks only at the kind of store; the inner one gets the
 * banners, handlers and flags from usePromotionItem and turns them into the section.
 */
import { memo, useDeferredValue } from 'react';

import { Loader } from '@/components/atoms/Loader';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { PromotionCarouselCard } from '@/features/catalogue/components/cards/PromotionCarouselCard';
import { widthsOfOne, widthsOfSeveral } from '@/features/catalogue/components/cards/PromotionCarouselCard/styles';
import { isCEStore } from '@/features/catalogue/loading/nextStep';
import { usePromotionItem } from '@/features/home/hooks/usePromotionItem';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

function PromotionItem() {
  const { Translate } = useTranslate();
  // isLoading below joins the plain flag with its deferred copy. When loading starts, the plain
  // flag brings the loader at once. When it ends, the copy is still true for one more draw, so the
  // loader stays until React has the cards ready.
  const section = usePromotionItem();
  // The cards are drawn in pieces, between which the screen takes taps.
  const isLoading = useDeferredValue(section.isLoading) || section.isLoading;

  if (!section.isShown) return null;
  return (
    <CarouselSection
      header={Translate.HomeView_promotions_header}
      title={section.hasSeeAll ? Translate.homeview_see_all_btn.toUpperCase() : undefined}
      onPress={section.navigateToPromotions}
      renderCarouselCard={() =>
        isLoading ? (
          <Loader loading withModal={false} type={Loader.Types.COMPACT} style={styles.loader} />
        ) : (
          <PromotionCarouselCard
            promotions={section.banners}
            onPress={section.handlePromotionItemClick}
            widths={section.hasSeveral ? widthsOfSeveral.wide : widthsOfOne}
          />
        )
      }
    />
  );
}

/** The banners of the store's promotions. A store that only collects points has none. */
export const PromotionItemWrapper = memo(function PromotionItemWrapper() {
  // The check stands outside PromotionItem so that usePromotionItem doesn't run at all for such a
  // store.
  return useAppSelector(isCEStore) ? null : <PromotionItem />;
});
