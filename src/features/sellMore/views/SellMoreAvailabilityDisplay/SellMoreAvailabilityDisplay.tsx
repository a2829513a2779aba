/*
 * Shows how far a store is with one availability target: the progress, the points to be had and
 * the pictures of the racks that count. The target arrives whole in the route's parameters, and
 * displayDetail makes nearly all the texts from it and the wording. The numbers for the bar are
 * read from the target directly. Pressing a picture or the button opens the next screen with the
 * same title, pictures and target type.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { SafeView, ScaleProgressBar, Text } from '@/components/atoms';
import { RacksAndCoolersList, StepProgressBar } from '@/components/molecules';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { Gradient, LightButton, lightMarkup, onGradient } from '@/features/sellMore/components/ChallengePage';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { displayDetail } from '@/features/sellMore/displays/detailTexts';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { useNavigate } from '@/hooks';
import { share } from '@/theme';
import { textIn } from '@/utils/texts';

/**
 * The size stands after the spread, so it wins over one that lightMarkup may bring.
 */
const lead = { ...lightMarkup, fontSize: share(5) };

export function SellMoreAvailabilityDisplay() {
  const { data: target } = useRoute<RouteProp<RouteParameters, 'sellMoreAvailabilityDisplay'>>().params;
  const { RedirectToView } = useNavigate();
  const wording = useWording();
  const says = displayDetail(target, wording);
  const title = textIn(target.targetName, wording.language);
  // The target may come without a rack list, which is why its length is read with care further
  // down.
  const { rackList: images, mustHaveTargetType: targetType } = target;
  // Unlike the category's detail screen, this one sends a target type and no id to the same view.
  const onPressItem = (index: number) =>
    RedirectToView(views.activitySellMoreRacksCooler, { index, title, images, targetType });
  // The amount stays out of the shared props below because the two bars take it under different
  // names, currentValue and value.
  const inPlace = figure(target.actualAmount);
  // Shared by both bars, so that the scale is the same whether or not the target has a minimum
  // threshold.
  const bar = { type: StepProgressBar.Types.gradient, maxValue: figure(target.targetAmount) };

  // The threshold's percentage turns from 0 into undefined, so the bar is given none instead of a
  // zero. The button needs at least one picture, since it opens index 0. The double negation there
  // matters: a bare 0 would be rendered as text outside a Text, which React Native does not allow.
  return (
    <Gradient title={title}>
      <SafeView style={onGradient.fill}>
        <ScrollView bounces={false}>
          <View style={onGradient.block}>
            <Text isHtml testID="availability_sell_more_primary_text" textStyle={lead} value={says.primaryText} />
            <View style={onGradient.labels}>
              <Text testID="availability_sell_more_progress_points_text" style={onGradient.text}>
                <Text style={onGradient.bold} value={says.percentage} />
                {says.estimate}
              </Text>
              <Text testID="availability_sell_more_progress_completed" style={onGradient.text}>
                {says.completedMessage}
              </Text>
            </View>
            {target.minThresholdFlag ? (
              <StepProgressBar
                {...bar}
                isDetailView
                currentValue={inPlace}
                threshold={{
                  value: figure(target.minThreshold),
                  percentage: figure(target.minThresholdPercentage) || undefined,
                }}
              />
            ) : (
              <ScaleProgressBar {...bar} value={inPlace} />
            )}
          </View>
          <View style={onGradient.block}>
            <PointsPill {...says.prize} />
          </View>
          <RacksAndCoolersList
            rackCardItems={images}
            onPressItem={onPressItem}
            subtitle={says.subtitle}
            description={says.description}
            secondaryText={wording.racks.RacksAndCoolerSecondaryDescription}
            quantityAvailable={says.quantityAvailable}
          />
        </ScrollView>
        {!!images?.length && (
          <View style={onGradient.buttons}>
            <LightButton title={says.button} onPress={() => onPressItem(0)} testID="button_check_rack" />
          </View>
        )}
      </SafeView>
    </Gradient>
  );
}
