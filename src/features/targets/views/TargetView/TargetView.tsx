/*
 * Draws the targets screen from what useTargetView returns: a points balance band, a card for each
 * monthly target, a wavy divider, then a section with the other campaigns. Both lists hand joins
 * to the same handleOptLayeredCampaign, so opting in takes one path wherever the user taps. The
 * view keeps no state of its own; wording, images and the footer flag come from hooks and only
 * choose what is shown.
 */
import { View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { LoaderSize, LoaderTypes } from '@/components/atoms/Loader/types';
import { SafeView } from '@/components/atoms/SafeView';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { EmptyResult } from '@/components/molecules/EmptyResult';
import { PrivacyPolicyFooter } from '@/components/molecules/PrivacyPolicyFooter';
import { ScrollView } from '@/components/organisms/ScrollView';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { BalanceCard } from '@/features/points/components/BalanceCard';
import { MonthlyTarget } from '@/features/targets/components/MonthlyTarget';
import { useTargetView } from '@/features/targets/hooks/useTargetView';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useAppImage } from '@/hooks/useAppImage';

import { CampaignSection } from './CampaignSection';
import { styles } from './styles';

export function TargetView() {
  const { isLoading, loadState, monthlyTargets, targetToShow, handleOptLayeredCampaign } = useTargetView();
  const { texts } = useTargetWording();
  const { getAppImagesById } = useAppImage();
  // This flag picks the bottom padding only; PrivacyPolicyFooter is rendered whatever its value,
  // so the two have to agree on when a footer takes up room.
  const { privacyPolicyFooter } = useLocalFeatureFlag();

  // The empty result needs both lists to be empty: one monthly target and no campaigns gives 1 +
  // 0, so the card and divider show and the empty text doesn't. The length checks compare with 0
  // because a bare length of 0 would itself be rendered, and React Native takes raw text only
  // inside Text.
  return (
    <SafeView style={styles.screen}>
      <ScrollView
        testID="vw_targets"
        showsScrollToTopButton
        scrollToTopButtonStyle={styles.toTop}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={privacyPolicyFooter ? styles.pageWithFooter : styles.page}
      >
        <View style={styles.band}>
          <BalanceCard showEarnPointsHint={views.target} />
        </View>
        {monthlyTargets.map(target => (
          <MonthlyTarget key={target.id} target={target} onJoin={handleOptLayeredCampaign} />
        ))}
        {monthlyTargets.length > 0 && <WavyBorder style={styles.divider} />}
        {targetToShow.length > 0 && <CampaignSection campaigns={targetToShow} onJoin={handleOptLayeredCampaign} />}
        {monthlyTargets.length + targetToShow.length === 0 && (
          <EmptyList isCompact loadState={loadState}>
            <EmptyResult
              isCompact
              imageSource={getAppImagesById(AppImagesId.ActivityEmptyImage)}
              noResultTitle={texts.TargetProgress_target_emptyTargetsTitle}
              noResultSubTitle={texts.TargetProgress_target_emptyTargetsSubtitle_First}
            />
          </EmptyList>
        )}
        <Loader loading={isLoading} withModal={false} type={LoaderTypes.COMPACT} size={LoaderSize.LARGE} />
        <PrivacyPolicyFooter />
      </ScrollView>
    </SafeView>
  );
}
