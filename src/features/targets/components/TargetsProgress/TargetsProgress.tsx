/*
 * Draws the card of one monthly target: a progress row with the spent and target amounts in it
 * and, under it, a button for ordering products. The parent gives the target and the closing
 * message, while the texts and the kind of store are read here. As the component is wrapped in
 * memo, a parent that redraws with the same props does not redraw the card.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { isCEStore } from '@/features/catalogue/loading/nextStep';
import type { Progress } from '@/features/targets/cards/progress';
import { OrderProductBtn } from '@/features/targets/components/OrderProductBtn';
import { ProgressRow } from '@/features/targets/components/ProgressRow';
import { TargetDetails } from '@/features/targets/components/TargetDetails';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

interface TargetsProgressProps {
  target: Progress;
  /** Shown once the target is reached. */
  finalMessage: string;
  /**
   * Counts as true when left out. False hides the button, but true does not bring it back for a
   * store that isCEStore picks out.
   */
  isEnableButton?: boolean;
}

/** How far the store is with a monthly target. */
export const TargetsProgress = memo(function TargetsProgress({
  target,
  finalMessage,
  isEnableButton = true,
}: TargetsProgressProps) {
  const { texts } = useTargetWording();
  const isCEStoreType = useAppSelector(isCEStore);
  return (
    <View style={styles.card}>
      <ProgressRow progress={target} caption={texts.target_Completed}>
        <TargetDetails
          maxValue={target.dollarTarget}
          currentVal={target.dollarSpend}
          congratsTitle={finalMessage}
          btnTextStyle={styles.link}
        />
      </ProgressRow>
      {isEnableButton && !isCEStoreType && <OrderProductBtn title={texts.target_order_products} />}
    </View>
  );
});
