/*
 * Shows the balance, the redeemed rewards and their filter on one screen. `useYourRewardsView`
 * supplies the rows, the paging and the state of the filter sheet; this component only lays them
 * out and adds texts, balance and links. Rows go to the list, and reaching its end asks the hook
 * for more. The filter button opens the sheet, whose choices change the rows through the hook.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { NextPage } from '@/components/molecules/NextPage';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { FilterHeader } from '@/components/organisms/FilterHeader';
import { Header } from '@/components/organisms/Header';
import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { AppImagesId } from '@/config/constants/images';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLanguage } from '@/content/useLanguage';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useBalance } from '@/features/points/hooks/useBalance';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { RewardHistoryCard } from '@/features/redeemedRewards/components/RewardHistoryCard';
import { useYourRewardsView } from '@/features/redeemedRewards/hooks/useYourRewardsView';
import { RewardKindBanners } from '@/features/rewards/components/RewardKindBanners';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

/** What the store has redeemed. */
export function YourRewardsView() {
  // The rest stays together as `history`, so its `sheet` can be spread into the filter sheet as it
  // is.
  const { rewardsHistory, isLoading, ...history } = useYourRewardsView();
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  const { getAppImagesById } = useAppImage();
  // Both the points card and the empty result lead to the catalogue with this one function.
  const { RedirectToRewardCatalogueView: openCatalogue } = usePointsLinks();
  // Read once here and passed to each card, so the rows need no lookup of their own.
  const freeGoodRewardFlag = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  const balance = useBalance();

  // A later page that fails offers its retry here only while there are rows. Without rows `retry`
  // is undefined, and the same retry reaches `EmptyList` through `loadState`. The banners follow
  // the filtered rows, so a filter that hides the last voucher hides its banner too.
  const footer = (
    <View style={styles.footer}>
      <NextPage isLoading={history.loadMoreLoading} tryAgain={history.retry} />
      <RewardKindBanners
        hasPreOrder={history.isPreOrderVoucherPresent}
        hasBonus={history.isBonusProductAvailable}
        bonusIconTestID="bonus_reward_icon_footer"
      />
    </View>
  );
  // Given to `EmptyList` as its child together with the load state, because an empty list may also
  // mean that pages are still being searched or that one failed.
  const empty = (
    <EmptyResult
      imageSource={getAppImagesById(AppImagesId.EmptyPromosImage)}
      noResultTitle={texts.YourRewardsView_no_redeemed_rewards}
      noResultSubTitle={texts.YourRewardsView_empty_redeemed_rewards}
      showButton
      buttonTitle={texts.YourRewardsView_view_rewards_catalogue}
      onButtonClick={openCatalogue}
    />
  );

  // The filter header depends on `hasRewards`, which counts the rows before filtering. With 12
  // rewards loaded and none matching, the header stays with a count of 0, so the filter can still
  // be changed. `onEndReached` is undefined while no row is shown; the hook then looks for matches
  // in further pages by itself. During the first load the rows are empty and the loader shows.
  return (
    <SafeView testID="vw_your_rewards" style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.YourRewardsView_header_text} />
      <View style={styles.band}>
        <RewardPointCard
          type={1}
          translate={texts}
          totalRewardPoints={balance}
          pointFormat={pointFormat}
          buttonTitle={texts.YourRewardsView_view_rewards_catalogue}
          onPressTradePointsClick={openCatalogue}
        />
      </View>
      {history.hasRewards && (
        <FilterHeader
          resultCounts={rewardsHistory.length}
          resultText={texts.OrderView_product_catalogue_products}
          translate={texts}
          badgeCount={history.badgeCount}
          onFilterButtonClick={history.onShowFilterModal}
        />
      )}
      <View style={styles.list}>
        <PagingFlatList
          testID="vw_reward_history_list"
          data={rewardsHistory}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <RewardHistoryCard
              reward={item}
              translate={texts}
              currentLanguageCode={currentLanguageCode}
              freeGoodRewardFlag={freeGoodRewardFlag}
            />
          )}
          onEndReached={history.loadMoreRewardsHistory}
          onEndReachedThreshold={0.5}
          // Another order or filter begins at the top, not at the row that was there.
          maintainVisibleContentPosition={{ disabled: true }}
          ListFooterComponent={footer}
          ListEmptyComponent={<EmptyList loadState={history.loadState}>{empty}</EmptyList>}
          scrollToTop={{ enabled: true }}
          showsVerticalScrollIndicator={false}
        />
      </View>
      <PrivacyPolicyFooter />
      <MultiFilterBottomSheet
        {...history.sheet}
        title={texts.Rewards_Catalogue_FilterBy_button}
        showButtonTitle={texts.YourRewardsView_show_results}
        clearButtonTitle={texts.YourRewardsView_clear_filter}
      />
      <Loader loading={isLoading} />
    </SafeView>
  );
}
