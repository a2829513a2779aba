import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { LoaderSize, LoaderTypes } from '@/components/atoms/Loader/types';
import { SafeView } from '@/components/atoms/SafeView';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ScrollView } from '@/components/organisms/ScrollView';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { MonthlyTarget } from '@/features/targets/components/MonthlyTarget';
import { useTargetView } from '@/features/targets/hooks/useTargetView';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';

import { CampaignSection } from './CampaignSection';
import { styles } from './styles';

export function TargetView() {
  const { isLoading, isEmpty, monthlyTargets, targetToShow, handleOptLayeredCampaign } = useTargetView();
  const { texts } = useTargetWording();
  const { getAppImagesById } = useAppImage();
  const { privacyPolicyFooter } = useLocalFeatureFlag();

  return (
    <SafeView style={styles.screen}>
      <ScrollView
        testID="vw_targets"
        showsScrollToTopButton
        scrollToTopButtonStyle={styles.toTop}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={privacyPolicyFooter ? styles.pageWithFooter : styles.page}
      >
        <Balance />
        {monthlyTargets.map(target => (
          <MonthlyTarget key={target.id} target={target} onJoin={handleOptLayeredCampaign} />
        ))}
        {monthlyTargets.length > 0 && <WavyBorder style={styles.divider} />}
        {targetToShow.length > 0 && <CampaignSection campaigns={targetToShow} onJoin={handleOptLayeredCampaign} />}
        {isEmpty && (
          <EmptyResult
            imageSource={getAppImagesById(AppImagesId.ActivityEmptyImage)}
            noResultTitle={texts.TargetProgress_target_emptyTargetsTitle}
            noResultSubTitle={texts.TargetProgress_target_emptyTargetsSubtitle_First}
          />
        )}
        <Loader loading={isLoading} withModal={false} type={LoaderTypes.COMPACT} size={LoaderSize.LARGE} />
        <PrivacyPolicyFooter />
      </ScrollView>
    </SafeView>
  );
}

function Balance() {
  const { texts, points } = useTargetWording();
  const { RedirectToView } = useNavigate();
  const { handleTradePointsClick } = useTradePoints();
  const balance = useBalance();
  return (
    <View style={styles.band}>
      <RewardPointCard
        type={1}
        showEarnPointsHint={views.target}
        translate={texts}
        totalRewardPoints={balance}
        pointFormat={points}
        buttonTitle={balance > 0 ? texts.HomeView_tradePointsText : texts.RewardPointsCard_zeroPoints_ctaButton_title}
        onPressTradePointsClick={balance > 0 ? handleTradePointsClick : () => RedirectToView(views.faq)}
      />
    </View>
  );
}
