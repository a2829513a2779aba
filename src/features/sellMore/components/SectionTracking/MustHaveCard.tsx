/*
 * Shows a must-have target in the shared frame with one of three bars: steps for a layered target,
 * a bar with a marked threshold when a minimum is flagged, and a plain scale otherwise. The first
 * choice is made in the card and the second in Progress, which also writes the labels above its
 * bar. Amounts pass through figure on their way to a bar.
 */
import { View } from 'react-native';

import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { Text } from '@/components/atoms/Text';
import { StepProgressBar } from '@/components/molecules/StepProgressBar';
import { figure } from '@/features/sellMore/figures';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { mustHaveFooter, mustHaveLabels, unlockText } from '@/features/sellMore/mustHaves/texts';

import { BarLabel, Frame, partId } from './Frame';
import { styles } from './styles';
import type { MustHaveCardProps } from './types';

/**
 * Held outside the component, so that the bar gets the same array on each render.
 */
const levelSpace = [0, 0.2] as const;

export function MustHaveCard(card: MustHaveCardProps) {
  const { data } = card;
  const wording = useWording();

  // The disc is asked for only when there is a picture to stand on it. A layered target without a
  // tier table gets an empty list of steps.
  return (
    <Frame card={card} hasDisc={!!data.targetImage} footer={mustHaveFooter(data, wording)} surfaceStyle={styles.purple}>
      {data.isLayered ? (
        <StepProgressBar
          steps={data.tierTable ?? []}
          currentValue={figure(data.actualAmount)}
          minValue={0}
          maxValue={figure(data.targetAmount)}
          levelSpace={levelSpace}
          headerSubTitle={wording.texts.products}
          pointsLabel={wording.texts.pts}
          style={styles.levels}
          textStyle={styles.levelText}
          stepCircleContainerStyle={styles.level}
        />
      ) : (
        <Progress {...card} />
      )}
    </Frame>
  );
}

/**
 * Takes the card's props whole, because partId needs the kind and the index besides the data.
 */
function Progress(card: MustHaveCardProps) {
  const { data } = card;
  const wording = useWording();
  const { count, right } = mustHaveLabels(data, wording);
  // Used twice: as the threshold's text and, by being empty or not, to choose between the two bar
  // styles.
  const unlock = unlockText(data, wording);

  return (
    <>
      <View style={styles.labels}>
        <Text style={styles.label}>
          <Text testID={partId(card, 'progress_actualAmount_targetAmount')} style={styles.bold} value={count} />
          <Text testID={partId(card, 'progress_product_label')} value={` ${wording.texts.products}`} />
        </Text>
        <BarLabel label={right} testID={partId(card, 'progress_remaining_products')} isRight />
      </View>
      {data.minThresholdFlag ? (
        <StepProgressBar
          currentValue={figure(data.actualAmount)}
          maxValue={figure(data.targetAmount)}
          threshold={{ value: figure(data.minThreshold), text: unlock }}
          style={unlock ? styles.captionedBar : styles.markedBar}
        />
      ) : (
        <ScaleProgressBar value={figure(data.actualAmount)} maxValue={figure(data.targetAmount)} />
      )}
    </>
  );
}
