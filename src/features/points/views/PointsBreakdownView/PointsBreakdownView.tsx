/*
 * Shows the points history: a balance panel, a filter bar, and below them either the list of
 * entries or a message that there are none. The hook usePointsBreakdown is called once, at the
 * top, and its whole result is handed to Rows and Nothing, so they work on the same entries and
 * filters. Rows also watches the scroll position, to ask for more entries at the end and to try
 * again when the user comes back to it.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { View } from 'react-native';

import { FlatList } from '@/components/atoms/FlatList';
import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { NextPage } from '@/components/molecules/NextPage';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ScrollToTop } from '@/components/molecules/ScrollToTop';
import { FilterHeader } from '@/components/organisms/FilterHeader';
import { Header } from '@/components/organisms/Header';
import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { AppImagesId } from '@/config/constants/images';
import { PointsCard } from '@/features/points/components/PointsCard';
import { TargetsRewardBreakDownPoints } from '@/features/points/components/TargetsRewardBreakDownPoints';
import type { PointsBreakdownRow } from '@/features/points/history/rows';
import { usePointsBreakdown } from '@/features/points/hooks/usePointsBreakdown';
import { useLastOffset } from '@/hooks/scrolling/useLastOffset';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

/**
 * Taken from the hook itself, so a change in what it returns shows up as a type error in the parts
 * that use it.
 */
type History = ReturnType<typeof usePointsBreakdown>;

export function PointsBreakdownView() {
  const account = usePointsBreakdown();
  // There are two loading flags: isLoading drives the Loader outside the body, dataLoading the
  // compact one in the empty body or the list's footer. The filter bar hangs on hasHadEntries and
  // not on rows.length, so a filter that leaves no rows does not by itself take away the button
  // that changes it.
  const { Translate, breakdownPointsList: rows, isLoading, loadState } = account;
  return (
    <SafeView style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={Translate.RewardView_breakdown_header_title}
        showStoreSelector={account.useStorePicker}
      />
      <View style={[styles.panel, account.ClubLoyalty_Program && styles.clubPanel]}>
        <TargetsRewardBreakDownPoints {...account.card} />
      </View>
      {account.hasHadEntries && (
        <FilterHeader
          resultCounts={rows.length}
          resultText={Translate.AccountView_filter_results}
          translate={Translate}
          badgeCount={account.badgeCount}
          onFilterButtonClick={account.onShowFilterModal}
        />
      )}
      <View style={styles.body}>
        {rows.length > 0 ? (
          <Rows {...account} />
        ) : (
          <>
            <Loader loading={account.dataLoading} withModal={false} type={Loader.Types.COMPACT} style={styles.footer} />
            <EmptyList isCompact loadState={loadState}>
              <Nothing {...account} />
            </EmptyList>
          </>
        )}
      </View>
      <MultiFilterBottomSheet
        {...account.sheet}
        title={Translate.Rewards_Catalogue_FilterBy_button}
        showButtonTitle={Translate.YourRewardsView_show_results}
        clearButtonTitle={Translate.YourRewardsView_clear_filter}
      />
      <Loader loading={isLoading} />
      <PrivacyPolicyFooter />
    </SafeView>
  );
}

/**
 * The one pixel of slack absorbs fractional layout sizes: an offset of 400.4 and a height of 600
 * make 1000.4, which counts as the end of a content 1001 high. Content shorter than the viewport
 * is at its end from offset 0.
 */
const isAtEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;

/**
 * Turns off the list's holding of its visible position when rows change. It stands outside Rows so
 * that each render passes the same object.
 */
const staysAtOffset = { disabled: true };

function Rows({ Translate, card, breakdownPointsList, dataLoading, onEndReached, retry }: History) {
  const list = useRef<FlashListRef<PointsBreakdownRow>>(null);
  // A ref, because a change here must not cause a render in the middle of scrolling. It starts as
  // false, so a first scroll event that is already at the end counts as an arrival.
  const wasAtEnd = useRef(false);
  const { lastOffset, onScroll } = useLastOffset();
  return (
    <>
      <FlatList
        ref={list}
        testID="points_history_list"
        data={breakdownPointsList}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <PointsCard data={item} pointsLabel={Translate.Order_Content_Pts} pointFormat={card.pointFormat} />
        )}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.001}
        onScroll={event => {
          // The list takes a single scroll handler, so the event has to be passed on here;
          // lastOffset, which ScrollToTop needs, comes from the same hook.
          onScroll(event);
          // Must be read before the next line overwrites the ref. The other way round, both values
          // would describe the same event and an arrival could never be seen.
          const hasLeftEnd = !wasAtEnd.current;
          wasAtEnd.current = isAtEnd(event.nativeEvent);
          // Runs once per arrival, not on each event at the end: the results false, true, true,
          // false, true call retry at the second and the fifth. When the hook gives no retry,
          // nothing happens.
          if (hasLeftEnd && wasAtEnd.current) retry?.();
        }}
        // Of one height whatever it shows, so that the end stays where it is.
        ListFooterComponent={
          <View style={styles.footer}>
            <NextPage isLoading={dataLoading} tryAgain={retry} />
          </View>
        }
        maintainVisibleContentPosition={staysAtOffset}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <ScrollToTop scrollRef={list} lastOffset={lastOffset} />
    </>
  );
}

/**
 * Fills the body when there are no rows, with one of two messages that depend on whether filters
 * are set.
 */
function Nothing({ Translate, badgeCount, redirectToTargets }: History) {
  const { getAppImagesById } = useAppImage();
  // With filters set, the message is about the search and has no button. With a count of 0 the
  // history itself is empty, so the message below offers the way to the targets instead.
  if (badgeCount > 0) {
    return (
      <EmptyResult
        imageContainerStyle={styles.picture}
        imageSource={getAppImagesById(AppImagesId.EmptySearchImage)}
        noResultTitle={Translate.SearchProduct_noResult_text}
        noResultSubTitle={Translate.Pointsbreakdown_search_result_subtitle}
      />
    );
  }
  return (
    <EmptyResult
      imageContainerStyle={styles.picture}
      imageSource={getAppImagesById(AppImagesId.EmptyPromosImage)}
      noResultTitle={Translate.Pointsbreakdown_zeroPoints_title_msg}
      noResultSubTitle={Translate.Pointsbreakdown_zeroPoints_subTitle_msg}
      showButton
      buttonTitle={Translate.Pointsbreakdown_zeroPoints_ctaButton_msg}
      onButtonClick={redirectToTargets}
    />
  );
}
