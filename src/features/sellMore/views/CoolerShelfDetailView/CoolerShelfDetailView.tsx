/*
 * Shows one cooler shelf challenge: the average so far against the target, the prize, a
 * description and a picture, with the monthly figures in a bottom sheet. The target arrives whole
 * through the route. Its wording comes from shelfDetail, while the numbers for the bars go through
 * figure, so that text and bar are both derived from the same record. The only state is whether
 * the sheet is open.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { Button, FastImage, ScaleProgressBar, Text } from '@/components/atoms';
import { StepProgressBar } from '@/components/molecules';
import { MonthlyProgressBottomSheet } from '@/components/organisms';
import { SellMoreType } from '@/config/constants/activities';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ChallengePage, onGradient } from '@/features/sellMore/components/ChallengePage';
import { PointsPill } from '@/features/sellMore/components/PointsPill';
import { minimumText, shelfDetail } from '@/features/sellMore/displays/shelf';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { getCoolerTemplate } from '@/pricing/loyalty/messageTemplates';
import { SourceSansProBold, share } from '@/theme';

import { styles } from './styles';

export function CoolerShelfDetailView() {
  // The page requires this parameter: unlike optional ones it has no default, and the target's
  // fields are read straight away.
  const { data: target } = useRoute<RouteProp<RouteParameters, 'CoolerShelfDetailView'>>().params;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const wording = useWording();
  const { texts } = wording;
  const { title, shelves, prize } = shelfDetail(target, wording);
  // One number serves both the label and the position of the bar, so the two can't disagree. The
  // sheet formats target.average itself.
  const average = figure(target.average);
  // Props common to both kinds of bar, so the look and the scale stay the same whichever one is
  // drawn. The end of the scale is the target amount.
  const bar = { type: StepProgressBar.Types.gradient, maxValue: figure(target.targetAmount) };

  // With minThresholdFlag set, the bar also marks the minimum and carries a lock and a caption;
  // without it, a plain scale is enough and minThreshold is not read. For example, an average of 3
  // with a target of 10 and a minimum of 4 is drawn on a scale of 10, with the mark at 4.
  const top = (
    <View style={onGradient.block}>
      <Text testID="cooler_shelf_title_text" style={onGradient.lead} value={title} />
      <View style={onGradient.labels}>
        <Text testID="cooler_shelf_avg_count" style={onGradient.text}>
          {texts.Cooler_Shelf_Average}
          <Text testID="cooler_shelf_avg_count" style={onGradient.bold} value={wording.decimalFormat(average)} />
        </Text>
        <Text testID="cooler_shelf_shlef_count" style={onGradient.text} value={shelves} />
      </View>
      {target.minThresholdFlag ? (
        <StepProgressBar
          {...bar}
          currentValue={average}
          threshold={{
            value: figure(target.minThreshold),
            text: minimumText(target, wording),
            showTextForcefully: true,
            type: SellMoreType.CoolerShelfParticipation,
          }}
          hasLockIcon
          isDetailView
          style={onGradient.captionedBar}
        />
      ) : (
        <ScaleProgressBar {...bar} value={average} />
      )}
      <Button
        title={texts.Cooler_Shelf_View_Monthly_Progress}
        onPress={() => setIsSheetOpen(true)}
        style={styles.button}
        textStyle={styles.buttonText}
        testID="btn_view_monthly_progress"
      />
    </View>
  );

  // The sheet is a child of the page but shows only while isSheetOpen is true; the button in the
  // top part opens it and the sheet's own close callback resets it. The description is a template
  // run through getCoolerTemplate with the bold font and the sizing function, and needs isHtml to
  // be shown as markup.
  return (
    <ChallengePage
      testID="scv_coolershelf_details"
      title={texts.Cooler_Shelf_Details_Title}
      top={top}
      panel={<PointsPill {...prize} badgeTestID="point_badge_description" pointsTestID="badge_available_points" />}
    >
      <View testID="cooler_shelf_descripation_text" style={styles.description}>
        <Text isHtml value={getCoolerTemplate(texts.Cooler_Shelf_Descripation_Title, SourceSansProBold, share)} />
      </View>
      <FastImage imagePath={target.targetImage} imageWrapperStyle={styles.picture} testID="cooler_shelf_image" />
      <MonthlyProgressBottomSheet
        visible={isSheetOpen}
        onCloseModal={() => setIsSheetOpen(false)}
        headerText={texts.cooler_shelf_monthly_progress_title}
        headerSubTitle={texts.cooler_shelf_monthly_progress_sub_title}
        pendingLabel={texts.cooler_shelf_your_pending}
        averageLabel={texts.cooler_shelf_your_average}
        average={wording.decimalFormat(target.average)}
        data={target.monthList}
      />
    </ChallengePage>
  );
}
