/*
 * Sets three tips for a good photo beside three things that spoil one, with wording from the
 * translations. Both columns have `flex: 1` and so share the width equally.
 */
import { StyleSheet, View } from 'react-native';

import { GuidelineColumn } from '@/features/photoTasks/components/GuidelineColumn';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { share } from '@/theme';

export function VistrelPhotoGuidelines() {
  const { Translate: texts } = useTranslate();
  // The order of the tips decides their test ids: the blurry photo, third in the bad column, is
  // `img_red_alert_4`.
  return (
    <View style={styles.columns}>
      <GuidelineColumn
        kind="good"
        title={texts.Vistrel_rewards_targets_dos}
        tips={[
          texts.Vistrel_rewards_targets_front_angle,
          texts.Vistrel_rewards_targets_visible_products,
          texts.Vistrel_rewards_targets_clear_and_focused,
        ]}
      />
      <GuidelineColumn
        kind="bad"
        title={texts.Vistrel_rewards_targets_donts}
        tips={[
          texts.Vistrel_rewards_targets_side_angle,
          texts.Vistrel_rewards_targets_glare_or_reflections,
          texts.Vistrel_rewards_targets_blurry_or_not_focused,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: 'row', padding: share(4) } });
