/*
 * Lists the store's loyalty offers under a band with the user's points. The offers, the filter and
 * the button handlers come from useOffersView, and this component hands them to the cards, the
 * filter header and the filter sheet. The header opens the sheet through filter.open, and the
 * sheet is driven by filter.sheet. One loader covers both the loading of the list and the ordering
 * of a code, since the hook joins the two into isLoading.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { FilterHeader } from '@/components/organisms/FilterHeader';
import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { OffersCard } from '@/features/offers/components/OffersCard';
import { useOffersView } from '@/features/offers/hooks/useOffersView';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { EmptyTargets } from '@/features/targets/components/EmptyTargets';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';

import { styles } from './styles';

/**
 * The list itself is always drawn, so with no offers the points band stays in view and the empty
 * state takes the place of the cards.
 */
export function OffersView() {
  // The card handlers are shared by every row: handleViewCode orders a code through a
  // single-request guard, so a tap on one card also holds back the others while it runs.
  const { loyaltyRewards, isLoading, loadState, filter, hasHeader, handleApplyNow, handleViewCode } = useOffersView();
  const { Translate, OffersViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  // May be missing; the empty state then gets undefined as its source rather than an object with
  // an empty address.
  const picture = useAppImage().getAppImagesById(AppImagesId.StoreImage);

  // Passed to the list as an element, so it scrolls away with the cards. The points show
  // regardless of the offers, but the title and filter depend on hasHeader. That flag stays true
  // when a chosen filter finds nothing: the count then reads 0 and the filter can still be opened
  // and taken back.
  const header = (
    <>
      <Points />
      {hasHeader && (
        <View {...identified('vw_list_header_component')}>
          <View style={styles.heading}>
            <Text {...identified('vw_secondary_title')} style={styles.title}>
              {texts.Offers_Available_Offers}
            </Text>
            <WavyBorder style={styles.wave} />
          </View>
          <FilterHeader
            resultCounts={loyaltyRewards.length}
            resultText={texts.Offers_Filters_Result_Text}
            translate={Translate}
            onFilterButtonClick={filter.open}
            showWavyBorder={false}
            filterTestID="vw_productFilterSort_container"
          />
        </View>
      )}
    </>
  );

  return (
    <SafeView style={styles.screen}>
      <PagingFlatList
        testID="vw_flatlist_loyalty_rewards"
        data={loyaltyRewards}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <OffersCard
            data={item}
            currentLanguageCode={currentLanguageCode}
            offersViewTranslation={texts}
            redirectToView={RedirectToView}
            handleApplyNow={handleApplyNow}
            handleViewCode={handleViewCode}
          />
        )}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <EmptyList isCompact loadState={loadState}>
            <EmptyTargets isOffers translate={texts} imageSource={picture ? { uri: picture } : undefined} />
          </EmptyList>
        }
        contentContainerStyle={styles.list}
        scrollToTop={{ enabled: true, style: styles.toTop }}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <MultiFilterBottomSheet
        {...filter.sheet}
        title={Translate.EasyOrders_FilterBy_button}
        showButtonTitle={Translate.EasyOrders_show_results}
        clearButtonTitle={Translate.EasyOrders_clear_filter}
      />
      <Loader loading={isLoading} />
    </SafeView>
  );
}

/**
 * The points band at the top of the list. It calls its own hooks, so a new balance can redraw this
 * band without redrawing the whole offers view.
 */
function Points() {
  const { Translate, OffersViewTranslation } = useTranslate();
  const { pointFormat } = useCurrencyFormatter();
  const { RedirectToView } = useNavigate();
  // Used only while there is something to trade. With a balance of 120 the button calls this
  // handler; with 0 it opens the FAQ view instead, under the same button title.
  const { handleTradePointsClick } = useTradePoints();
  const balance = useBalance();
  return (
    <View style={styles.band}>
      <RewardPointCard
        type={1}
        translate={Translate}
        totalRewardPoints={balance}
        pointFormat={pointFormat}
        buttonTitle={OffersViewTranslation.HomeView_tradePointsText}
        onPressTradePointsClick={balance > 0 ? handleTradePointsClick : () => RedirectToView(views.faq)}
      />
    </View>
  );
}
