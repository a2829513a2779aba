/*
 * Lays out the bought amount and its caption on the left, whatever the caller supplies on the
 * right, and a scale bar beneath. The amount is what boughtOf makes of the progress, while the bar
 * takes dollarSpend and dollarTarget directly.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ScaleProgressBar } from '@/components/atoms/ScaleProgressBar';
import { Text } from '@/components/atoms/Text';
import { boughtOf, type Progress } from '@/features/targets/cards/progress';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';

import { styles } from './styles';

interface ProgressRowProps {
  progress: Progress;
  /** Follows the amount that is bought. */
  caption: string;
  /**
   * Goes on both the amount and the caption, after the defaults, so it wins over them.
   */
  textStyle?: StyleProp<TextStyle>;
  /** Stands on the right. */
  children: ReactNode;
}

/** What is bought, over the bar that shows it. */
export function ProgressRow({ progress, caption, textStyle, children }: ProgressRowProps) {
  // The caption stands in its own Text below the amount, so it is trimmed to keep spaces around it
  // from shifting it.
  const { money } = useTargetWording();
  return (
    <View style={styles.whole}>
      <View style={styles.row}>
        <View>
          <Text testID="progress_bar_achieved_target" style={[styles.word, styles.amount, textStyle]}>
            {money(boughtOf(progress))}
          </Text>
          <Text testID="progress_bar_total_target" style={[styles.word, textStyle]}>
            {caption.trim()}
          </Text>
        </View>
        {children}
      </View>
      <ScaleProgressBar value={progress.dollarSpend} maxValue={progress.dollarTarget} />
    </View>
  );
}
