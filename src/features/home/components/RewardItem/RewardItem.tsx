/*
 * Puts a first piece of the reward catalogue on Home as a titled carousel. useRewardItem supplies
 * the rewards and the state of their loading, and the other hooks supply texts, language and
 * navigation. Whether there are cards decides between the carousel alone and the loader or empty
 * list, so a reload doesn't take away what is already on screen.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { EmptyList } from '@/components/molecules/EmptyList';
import { CarouselSection } from '@/components/organisms/CarouselSection';
import { permissions } from '@/config/constants/stores';
import { useLanguage } from '@/content/useLanguage';
import { useRewardItem } from '@/features/home/hooks/useRewardItem';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { RewardCarouselCard } from '@/features/rewards/components/RewardCarouselCard';
import { useRewardTexts } from '@/features/rewards/hooks/useRewardTexts';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** Home's first choice of rewards. A store that only orders has none. */
export const RewardItem = memo(function RewardItem() {
  // isLoading and the cards are independent: during a reload both can be there. Then the loader
  // stays off, since it needs isLoading without cards, but the link to the whole catalogue still
  // loses its title until the load ends.
  const { isLoading, loadState, allRewardsChunk } = useRewardItem();
  const onlyOrders = useAppSelector(state => state.store.storeType === permissions.DO);
  const texts = useRewardTexts();
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  // This one opens the whole catalogue from the section's header, while RedirectToView is handed
  // on to the cards.
  const { RedirectToRewardCatalogueView } = usePointsLinks();
  // Those of an earlier load stay where they are.
  const hasCards = allRewardsChunk.length > 0;
  // Comes after the hooks, because React needs the same hooks in the same order on each draw.
  // useRewardItem therefore runs for a DO store too, though nothing is drawn.
  if (onlyOrders) return null;

  return (
    <View testID="vw_home_rewards">
      <CarouselSection
        header={texts.HomeView_rewards}
        subTitle={texts.HomeView_rewards_subtitle}
        title={isLoading ? undefined : texts.homeview_see_all_btn.toUpperCase()}
        onPress={RedirectToRewardCatalogueView}
        renderCarouselCard={() => (
          <>
            <Loader
              loading={isLoading && !hasCards}
              withModal={false}
              type={Loader.Types.COMPACT}
              size={Loader.Size.LARGE}
              style={styles.loader}
            />
            {!hasCards && <EmptyList isCompact loadState={loadState} />}
            <RewardCarouselCard
              rewards={allRewardsChunk}
              translate={texts}
              currentLanguageCode={currentLanguageCode}
              redirectToView={RedirectToView}
              redirectFromHome
            />
          </>
        )}
      />
    </View>
  );
});
