/*
 * Shows small tags for a target in up to two rows. orderTypeTags supplies the texts, and the end
 * date joins the first of them in the upper row. A feature flag decides whether anything is drawn.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { orderTypeTags } from '@/features/targets/cards/orderTypeTags';
import { useTargetWording } from '@/features/targets/hooks/useTargetWording';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useDateTime } from '@/hooks/formats/useDateTime';
import type { TargetModel } from '@/pricing/targets/types';
import { DateFormat } from '@/utils/dateTime';

import { styles } from './styles';

/** Which orders count for a target, and until when; nothing in a market that does not show it. */
export function TargetOrderType({ target, textColor }: { target: TargetModel; textColor?: string }) {
  const { texts } = useTargetWording();
  const { dateTime } = useDateTime();
  // The flag hook sits in the condition but still runs on every render, and no hook follows this
  // return, so the order of hooks stays the same.
  if (!useFeatureFlagHook().Target_ShowTargetOrderTypeTag) return null;

  const [first, second] = orderTypeTags(target, texts);
  // A missing end date goes in as null, and the isValid check below leaves out the tag for an
  // invalid result.
  const end = dateTime(target.activeEndDate ?? null);
  const look = [styles.tag, !!textColor && { color: textColor }];
  return (
    <View testID="vw_target_order_type" style={styles.rows}>
      <View style={styles.row}>
        {!!first && <Text style={look}>{first}</Text>}
        {end.isValid() && (
          <Text style={look}>{`${texts.Target_OrderTypeDateTag_Text_Until} ${end.format(DateFormat.DDMMYYYY)}`}</Text>
        )}
      </View>
      {!!second && (
        <View style={styles.row}>
          <Text style={look}>{second}</Text>
        </View>
      )}
    </View>
  );
}
