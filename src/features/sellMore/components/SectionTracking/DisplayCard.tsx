/*
 * Draws the card of a display challenge: the shared frame with two labels, a progress bar and a
 * footer, and a band about efficiency where the record yields one. Helpers turn the record and the
 * wording into texts, while the card itself chooses the bar and its figures. The type of the
 * target decides whether there is a chevron and whether the bar is dressed for a shelf.
 */
import { Image, View } from 'react-native';

import { BlurView } from '@/components/atoms/BlurView';
import { FastImage } from '@/components/atoms/FastImage';
import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { Text } from '@/components/atoms/Text';
import { StepProgressBar } from '@/components/molecules/StepProgressBar';
import { SellMoreType } from '@/config/constants/activities';
import { displayFooter, displayLabels, efficiencyOf } from '@/features/sellMore/displays/cardTexts';
import { minimumText } from '@/features/sellMore/displays/shelf';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { getIsCoolerShelvesType, isMoneyTarget } from '@/features/sellMore/targetKinds';
import { images } from '@/resources/images';

import { BarLabel, Frame, partId } from './Frame';
import { styles } from './styles';
import type { DisplayCardProps } from './types';

export function DisplayCard(card: DisplayCardProps) {
  const { data } = card;
  const wording = useWording();
  const { left, right } = displayLabels(data, wording);
  // On the bar with a threshold, a shelf is measured by its average and other displays by
  // actualAmount. A shelf also gets the lock icon, a text for the minimum and the style that
  // leaves room for captions.
  const isShelf = getIsCoolerShelvesType(data.mustHaveTargetType);

  // The band is passed as an element even when EfficiencyBand draws nothing, so Frame cannot tell
  // from the prop whether one will appear. minThresholdFlag chooses between the two bars. A
  // threshold percentage of 0 becomes undefined through ||, so the bar is given no percentage
  // rather than 0.
  return (
    <Frame
      card={card}
      hasChevron={!isMoneyTarget(data.mustHaveTargetType)}
      band={<EfficiencyBand {...card} />}
      footer={displayFooter(data, wording)}
    >
      <View style={styles.labels}>
        <BarLabel label={left} testID={partId(card, 'progress_percentage_and_points')} />
        <BarLabel label={right} testID={partId(card, 'progress_completed')} isRight />
      </View>
      {data.minThresholdFlag ? (
        <StepProgressBar
          currentValue={figure(isShelf ? data.average : data.actualAmount)}
          maxValue={figure(data.targetAmount)}
          threshold={{
            value: figure(data.minThreshold),
            percentage: figure(data.minThresholdPercentage) || undefined,
            text: isShelf ? minimumText(data, wording) : undefined,
            type: SellMoreType.CoolerShelfParticipation,
            showTextForcefully: true,
          }}
          hasLockIcon={isShelf}
          style={isShelf ? styles.captionedBar : styles.markedBar}
        />
      ) : (
        <ScaleProgressBar value={figure(data.actualAmount)} maxValue={figure(data.targetAmount)} />
      )}
    </Frame>
  );
}

/**
 * Shows the target's picture under a veil with a check or a cancel icon, beside the text of the
 * verdict.
 */
function EfficiencyBand(card: DisplayCardProps) {
  const wording = useWording();
  const efficiency = efficiencyOf(card.data, wording);
  // Without a verdict there is no band. The return comes after the hook, so that the hooks run in
  // the same order on every render.
  if (!efficiency) return null;

  // A part brings its own closing underscore, so that an empty part adds none. With index 2, the
  // update part ends in cooler_efficiency_update_2 and the empty one in cooler_efficiency_2.
  const id = (part: string) => `${card.sellMoreType}_cooler_efficiency_${part}${card.index}`;
  return (
    <View style={[styles.row, styles.band]}>
      <View style={styles.pictureColumn}>
        <FastImage
          imagePath={card.data.targetImage}
          resizeMode="stretch"
          imageWrapperStyle={styles.bandPicture}
          testID={partId(card, 'cooler_card_image')}
        />
        <BlurView blurType="light" blurAmount={2} style={styles.veil}>
          <Image
            testID={id('image_overlay_')}
            source={efficiency.isEfficient ? images.successCheckIcon : images.resetCancelIcon}
            style={styles.verdict}
          />
        </BlurView>
      </View>
      <View style={[styles.texts, styles.textsToEdge]}>
        <Text testID={id('')} style={styles.name} value={wording.texts.Cooler_Efficiency} />
        <Text testID={id('update_')} style={styles.description} value={efficiency.text} />
      </View>
    </View>
  );
}
