/*
 * Shows a store's points on a medal card, between a heading and a pill button. The points are
 * printed as they come, so a caller who wants them formatted passes a string.
 */
import { Text } from '@/components/atoms/Text';
import { MedalCard, PillButton } from '@/features/points/components/MedalCard';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

export function StorePoints({ points }: { points: number | string }) {
  const { Translate } = useTranslate();
  return (
    <MedalCard>
      <Text>{Translate.AccountView_total_current_points}</Text>
      <Text style={styles.points}>{`${points} ${Translate.HomeView_points}`}</Text>
      <PillButton title={Translate.AccountView_transfer_points_to_another_store} testID="btn_store_points" />
    </MedalCard>
  );
}
