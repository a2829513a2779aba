/*
 * Lays out the greeting, the points card and the quick actions, and holds the last two back until
 * useRewardPointsSection has finished loading. The club flag changes the layout: without it
 * everything sits in the coloured band, with it the greeting goes and the quick actions move below
 * the band. The balance decides what the button of the points card says and does.
 */
import { View } from 'react-native';

import { Awaited } from '@/components/atoms/Awaited';
import { permissions } from '@/config/constants/stores';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { useRewardPointsSection } from '@/features/home/hooks/useRewardPointsSection';
import { GreetingUser } from '@/features/points/components/GreetingUser';
import { QuickActionButton } from '@/features/points/components/QuickActionButton';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

/** The top of Home: the greeting, the store's points and the quick actions. */
export function RewardPointsSection() {
  // The rest goes whole to QuickActionButton, and its storeType is also read here to leave the
  // points card out for a DO store. A field added to the hook's result reaches the button as a
  // prop too.
  const { isLoading, userDetail, ...actions } = useRewardPointsSection();
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { ClubLoyalty_Program: isClub } = useFeatureFlagHook();
  const { pointFormat } = useCurrencyFormatter();
  const { RedirectToView } = useNavigate();
  const { handleTradePointsClick } = useTradePoints();
  // The title and the press handler of the card both test balance > 0 and must stay in step. With
  // 120 points the button offers to trade them; with 0 it takes the other title and opens the FAQ.
  const balance = useBalance();

  // Made once and placed in one of two spots, inside the band or below it, never in both. The spot
  // below gets isLoading={false}, so that only the band is told of the loading.
  const quickActions = <QuickActionButton {...actions} translate={texts} currentLanguageCode={currentLanguageCode} />;
  return (
    <>
      <View testID="vw_home_points_section" style={styles.band}>
        {!isClub && <GreetingUser translate={texts} userDetail={userDetail} />}
        <Awaited isThere={!isLoading} isLoading={isLoading}>
          {actions.storeType !== permissions.DO && (
            <RewardPointCard
              type={1}
              withPointsEarnedText
              translate={texts}
              totalRewardPoints={balance}
              pointFormat={pointFormat}
              buttonTitle={
                balance > 0 ? texts.HomeView_tradePointsText : texts.RewardPointsCard_zeroPoints_ctaButton_title
              }
              onPressTradePointsClick={balance > 0 ? handleTradePointsClick : () => RedirectToView(views.faq)}
            />
          )}
          {!isClub && quickActions}
        </Awaited>
      </View>
      {isClub && (
        <Awaited isThere={!isLoading} isLoading={false}>
          {quickActions}
        </Awaited>
      )}
    </>
  );
}
