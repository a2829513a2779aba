/*
 * Renders the reward catalogue as a two-column list with its heading, filter, footer and a button
 * to scroll back up. useRewardCatalogue supplies the cards and the loading of more,
 * useRewardCatalogueFilter the badge count, the filter sheet and the load state. The heading's
 * filter button calls the filter hook's handler, and the sheet itself is mounted beside the list.
 * While there are no cards, the list's empty component takes over, with a loader and a message
 * that follow the load state.
 */
import { useCallback, useRef } from 'react';
import { FlatList, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ScrollToTop } from '@/components/molecules/ScrollToTop';
import { FilterHeader } from '@/components/organisms/FilterHeader';
import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { useEnv } from '@/config/build';
import { AppImagesId } from '@/config/constants/images';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import type { AddedFeature } from '@/config/flags/featureTables';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { Nested } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { RewardCard } from '@/features/rewards/components/RewardCard';
import { RewardKindBanners } from '@/features/rewards/components/RewardKindBanners';
import { useRewardCatalogue } from '@/features/rewards/hooks/useRewardCatalogue';
import { useRewardCatalogueFilter } from '@/features/rewards/hooks/useRewardCatalogueFilter';
import { useRewardTexts } from '@/features/rewards/hooks/useRewardTexts';
import type { FormattedReward } from '@/features/rewards/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';
import { useAppImage } from '@/hooks/useAppImage';
import { joinTexts } from '@/translations/joinTexts';

import { styles } from './styles';

/**
 * Calls the useEnv hook, so it may run only while a component renders and in the same order each
 * time, not behind a condition or in a callback.
 */
const hasFeature = (feature: AddedFeature) => addFeatureForCountry(feature, useEnv().API_SITE_ID);

/** The catalogue's cards, with their heading and their filter. */
export function RewardList() {
  const { rewardsList, hasMore, loadMore, isPreOrderVoucher, isBonusProductAvailable } = useRewardCatalogue();
  // The sheet object is spread whole into MultiFilterBottomSheet, while loadState drives the
  // loader, the empty list and the heading's count.
  const { badgeCount, onShowFilterModal, sheet, loadState } = useRewardCatalogueFilter();
  const texts = useRewardTexts();
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  const { lastOffset, onScroll } = useLastOffset();
  // Shared by the FlatList and ScrollToTop, which needs the list itself as well as the last offset
  // that onScroll records.
  const list = useRef<FlatList<FormattedReward>>(null);

  // By the whole path, because a link opens the catalogue outside the tabs.
  const openInTab = useCallback(
    (screen: 'HomeTab' | 'RewardsTab', params: Nested<'HomeTab'> & Nested<'RewardsTab'>) =>
      RedirectToView(views.MainTab, { screen, params }),
    [RedirectToView],
  );

  // The button shows only while the hook reports more rewards. The policy is added here only below
  // actual cards; when filters leave nothing, NoResult shows it instead, so the two don't both
  // appear.
  const footer = (
    <>
      <View style={styles.footer}>
        {hasMore && (
          <Button
            isTextButton
            title={texts.Rewards_Catalogue_Load_More}
            numberOfLines={2}
            onPress={loadMore}
            testID="vw_btn_showall_brands"
          />
        )}
        <RewardKindBanners
          hasPreOrder={isPreOrderVoucher}
          hasBonus={isBonusProductAvailable}
          bonusIconTestID="bonus_reward_icon_footer"
        />
      </View>
      {rewardsList.length > 0 && <PrivacyPolicyFooter />}
    </>
  );

  // The two columns and the left and right card styles belong together: indexes 0 and 2 fall on
  // the left, 1 and 3 on the right, so another numColumns needs other styles. The heading's count
  // is the number of cards now in the list. With no cards it is 0 once the state is loaded, and
  // undefined while pending or after a failure, so that no false zero is passed on.
  return (
    <>
      <FlatList
        {...identified('vw_flatlist_rewards_cat')}
        ref={list}
        data={rewardsList}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <RewardCard
            data={item}
            translate={texts}
            currentLanguageCode={currentLanguageCode}
            redirectToView={openInTab}
            testIDContextString="RewardCatalog"
            style={index % 2 === 0 ? styles.leftCard : styles.rightCard}
          />
        )}
        ListHeaderComponent={
          <Heading
            count={loadState === 'loaded' || rewardsList.length > 0 ? rewardsList.length : undefined}
            badgeCount={badgeCount}
            onFilter={onShowFilterModal}
          />
        }
        ListFooterComponent={footer}
        ListEmptyComponent={
          <>
            <Loader
              loading={loadState === 'pending'}
              withModal={false}
              type={Loader.Types.COMPACT}
              size={Loader.Size.LARGE}
              style={styles.loader}
            />
            <EmptyList isCompact loadState={loadState}>
              {badgeCount > 0 && <NoResult />}
            </EmptyList>
          </>
        }
        contentContainerStyle={
          hasFeature(keysForFeatureAddition.privacyPolicyFooter) ? styles.endWithPolicy : styles.end
        }
        onScroll={onScroll}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <ScrollToTop scrollRef={list} lastOffset={lastOffset} style={styles.toTop} />
      <MultiFilterBottomSheet
        {...sheet}
        title={texts.Rewards_Catalogue_FilterBy_button}
        showButtonTitle={texts.YourRewardsView_show_results}
        clearButtonTitle={texts.YourRewardsView_clear_filter}
      />
    </>
  );
}

interface HeadingProps {
  /** None without a good answer. */
  count: number | undefined;
  badgeCount: number;
  onFilter: () => void;
}

function Heading({ count, badgeCount, onFilter }: HeadingProps) {
  const { Translate, RewardsViewTranslation } = useTranslate();
  // The headings and FilterHeader read their texts from one object, so the two sets are merged
  // first.
  const texts = joinTexts(Translate, RewardsViewTranslation);
  // Where the feature is on for the site's country, the result text is RewardView_product_title,
  // elsewhere OrderView_product_catalogue_products. The check stands here, ahead of the JSX, to
  // keep its hook call unconditional.
  const hasOwnWord = hasFeature(keysForFeatureAddition.seperateProductLabelKey);
  // The wave is already drawn under the two headings, so FilterHeader's own border is turned off
  // to avoid a second one.
  return (
    <>
      <View style={styles.headings}>
        <Text testID="vw_rewards_cat_heading" style={styles.heading}>
          {texts.Rewards_Catalogue_Rewards_Available}
        </Text>
        <Text testID="vw_rewards_catalogue_sub_heading" style={styles.subHeading}>
          {texts.Rewards_Catalogue_Rewards_Points_Spend}
        </Text>
        <WavyBorder style={styles.wave} />
      </View>
      <FilterHeader
        resultCounts={count}
        resultText={hasOwnWord ? texts.RewardView_product_title : texts.OrderView_product_catalogue_products}
        translate={texts}
        badgeCount={badgeCount}
        onFilterButtonClick={onFilter}
        showWavyBorder={false}
      />
    </>
  );
}

/**
 * Used inside EmptyList only when badgeCount is above 0, so a catalogue that is empty without
 * filters doesn't get the search message.
 */
function NoResult() {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  return (
    <>
      <EmptyResult
        imageSource={getAppImagesById(AppImagesId.EmptySearchImage)}
        noResultTitle={texts.SearchProduct_noResult_text}
        noResultSubTitle={texts.Filter_search_result_subtitle}
        noResultSubTitle2={texts.Filter_search_result_subtitle2}
      />
      <PrivacyPolicyFooter />
    </>
  );
}
