/*
 * Draws the tab as one scrolling page: the balance on top, then the sections in the order the hook
 * gives them, and the footer. The hook decides which sections are listed; the view maps each id to
 * a component and tells it where it stands. When no section is listed, an empty state driven by
 * loadState takes their place. Scroll offsets flow from the page to the button that leads back to
 * the top.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loader } from '@/components/atoms';
import { EmptyList, EmptyResult, PrivacyPolicyFooter, ScrollToTop } from '@/components/molecules';
import { SellMoreType } from '@/config/constants/activities';
import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { PhotoTaskCards } from '@/features/photoTasks/components/PhotoTaskCards';
import { BalanceCard } from '@/features/points/components/BalanceCard';
import { AvailabilityDisplay } from '@/features/sellMore/components/sections/AvailabilityDisplay';
import { BestSellerProduct } from '@/features/sellMore/components/sections/BestSellerProduct';
import { FirstPositionChallenge } from '@/features/sellMore/components/sections/FirstPositionChallenge';
import { Section } from '@/features/sellMore/components/sections/Section';
import { SellMoreRecommendations } from '@/features/sellMore/components/sections/SellMoreRecommendations';
import { useActivitySellMore } from '@/features/sellMore/hooks/tab/useActivitySellMore';
import { StoreExecution } from '@/features/storeExecution/components/StoreExecution';
import { useAppImage, useLastOffset, useTranslate } from '@/hooks';
import { followScroll } from '@/hooks/scrolling/followScroll';
import { barHeight, share } from '@/theme';

import { styles } from './styles';

/**
 * Picks the component for one section. Only the components that are handed isFirst or isLast can
 * adapt to their place in the list.
 */
function Row({ id, isFirst, isLast }: { id?: string; isFirst: boolean; isLast: boolean }) {
  // The id is compared as it is, with no change of case, so it has to equal the constant exactly.
  switch (id) {
    case SellMoreType.Vistrel:
      return <PhotoTaskCards />;
    case SellMoreType.StoreExecution:
      return <StoreExecution />;
    // One component serves both kinds, and the id passed on as type tells it which of them to
    // show.
    case SellMoreType.Availability:
    case SellMoreType.RacksAndCoolersTarget:
      return <AvailabilityDisplay type={id} />;
    case SellMoreType.MustHaves:
      return <BestSellerProduct isFirst={isFirst} />;
    case SellMoreType.FirstPositionChallenge:
      return <FirstPositionChallenge isFirst={isFirst} />;
    case SellMoreType.Recommendations:
      return <SellMoreRecommendations isFirst={isFirst} isLast={isLast} />;
    // An entry can be listed for its hasData or apiCall alone; if its id matches none of the
    // cases, nothing is drawn for it.
    default:
      return null;
  }
}

/**
 * Places count over the whole list: of three sections, index 2 is the last, and a lone section is
 * both first and last. Rows are keyed by the entry's key rather than by index, so a section that
 * appears above doesn't make the ones below mount again.
 */
export function ActivitySellMoreView() {
  // The two loading flags feed separate loaders: the one for the Vistrel target sits above the
  // sections, the general one in the footer, so listed sections stay visible meanwhile.
  const { sellMoreList, isLoading, isLoadingVistrelTarget, hasPhotoTasks, loadState } = useActivitySellMore();
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { lastOffset, onScroll } = useLastOffset();
  const { bottom } = useSafeAreaInsets();
  // ScrollToTop needs this handle to move the page, and lastOffset to know how far it has been
  // scrolled.
  const list = useRef<ScrollView>(null);

  return (
    <View style={styles.page}>
      <ScrollView
        ref={list}
        testID="flSellMoreList"
        accessibilityLabel="flSellMoreList"
        bounces={false}
        disableScrollViewPanResponder
        scrollEventThrottle={40}
        {...followScroll(onScroll)}
        contentContainerStyle={[styles.content, { paddingBottom: barHeight + bottom + share(4) }]}
      >
        <BalanceCard showEarnPointsHint={views.sellMore} />
        <Loader loading={isLoadingVistrelTarget} withModal={false} type={Loader.Types.COMPACT} />
        {hasPhotoTasks && <Section heading={Translate.Vistrel_rewards_targets_vistrel_list_title} />}
        {sellMoreList.map(({ key, id }, index) => (
          <Row key={key} id={id} isFirst={index === 0} isLast={index === sellMoreList.length - 1} />
        ))}
        {sellMoreList.length === 0 && (
          <EmptyList isCompact loadState={loadState}>
            <EmptyResult
              isCompact
              imageSource={getAppImagesById(AppImagesId.ActivityEmptyImage)}
              noResultTitle={Translate.TargetProgress_target_emptyTargetsTitle}
              noResultSubTitle={Translate.TargetProgress_target_emptyTargetsSubtitle_First}
            />
          </EmptyList>
        )}
        <View style={styles.footer}>
          <Loader loading={isLoading} withModal={false} type={Loader.Types.COMPACT} />
          <PrivacyPolicyFooter />
        </View>
      </ScrollView>
      <ScrollToTop isScrollView scrollRef={list} lastOffset={lastOffset} style={styles.backToTop} />
    </View>
  );
}
