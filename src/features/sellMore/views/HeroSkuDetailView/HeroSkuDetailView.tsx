/*
 * Shows one must-have challenge: its name, progress, prize and the products that count. The target
 * comes through the route, mustHaveDetail turns it into wording, and figure supplies the numbers
 * for the bars. A layered target is drawn as a row of levels, any other as a single stretch of
 * progress, with or without a minimum.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ScaleProgressBar, Text } from '@/components/atoms';
import { PrivacyPolicyFooter, StepProgressBar } from '@/components/molecules';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ChallengePage, onGradient } from '@/features/sellMore/components/ChallengePage';
import { HeroSkuProductList } from '@/features/sellMore/components/heroSku/HeroSkuProductList';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { mustHaveDetail } from '@/features/sellMore/mustHaves/texts';
import { textIn } from '@/utils/texts';

export function HeroSkuDetailView() {
  const { heroSKUData: target } = useRoute<RouteProp<RouteParameters, 'heroSkuDetail'>>().params;
  const wording = useWording();
  const { secondaryHeader, count, productSuccessLabel, unlock, prize } = mustHaveDetail(target, wording);
  // What has been reached so far; all three bars take it as their current value.
  const bought = figure(target.actualAmount);
  // Shared by the three bars, so each ends at the target amount: 6 of 12 stands halfway on a plain
  // scale.
  const bar = { type: StepProgressBar.Types.gradient, maxValue: figure(target.targetAmount) };

  // Steps come from the tier table, and a target without one gets an empty list. No threshold
  // value is given here, only the wish for no extra space.
  const levels = (
    <StepProgressBar
      {...bar}
      isDetailView
      currentValue={bought}
      steps={target.tierTable ?? []}
      threshold={{ extraSpace: false }}
      pointsLabel={wording.texts.pts}
      headerSubTitle={wording.texts.products}
      style={onGradient.levels}
    />
  );

  // The minimum is marked only when minThresholdFlag is set. The double negation before unlock
  // turns any empty value into false, which draws nothing; React Native accepts bare text only
  // inside a Text.
  const progress = (
    <>
      <View style={onGradient.labels}>
        <Text testID="hero_sku_challenge_product_count" style={[onGradient.text, onGradient.bold]} value={count} />
        <Text testID="hero_sku_challenge_product_success" style={onGradient.text} value={productSuccessLabel} />
      </View>
      {target.minThresholdFlag ? (
        <StepProgressBar
          {...bar}
          isDetailView
          currentValue={bought}
          threshold={{ value: figure(target.minThreshold) }}
        />
      ) : (
        <ScaleProgressBar {...bar} value={bought} />
      )}
      {!!unlock && <Text style={onGradient.centred} value={unlock} />}
    </>
  );

  // Both elements above are built on every render, but only the one chosen by isLayered is
  // mounted. The product list gets the whole target, not the wording derived from it.
  return (
    <ChallengePage
      testID="scv_heroSKU_details"
      title={textIn(target.targetName, wording.language)}
      top={
        <View style={onGradient.block}>
          <Text testID="hero_sku_challenge_secondary_text" style={onGradient.lead} value={secondaryHeader} />
          {target.isLayered ? levels : progress}
        </View>
      }
      panel={<PointsPill {...prize} />}
    >
      <HeroSkuProductList data={target} />
      <PrivacyPolicyFooter />
    </ChallengePage>
  );
}
