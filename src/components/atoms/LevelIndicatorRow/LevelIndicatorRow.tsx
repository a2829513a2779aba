/*
 * Draws a level as an icon in a box beside a message. `type` picks a glyph and four styles in one
 * step, and each style is laid over the shared one for the same part, so the states differ in
 * looks but not in structure. The caller's `viewStyle` comes last and wins over both.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { BoldMessage } from '@/components/atoms/BoldMessage';
import { Icon } from '@/components/atoms/Icon';
import { TargetStatus } from '@/config/codes/targetTypes';
import type { BoldMessageTag } from '@/utils/boldMessages';

import { achieved, inProgress, locked, styles } from './styles';

interface LevelIndicatorRowProps {
  /** One of `TargetStatus`. */
  type: number;
  /**
   * The row is memoised by shallow comparison, so a new array from the parent draws it again even
   * with equal tags.
   */
  messageRenderTags?: readonly BoldMessageTag[];
  testID: string | number;
  viewStyle?: StyleProp<ViewStyle>;
}

/**
 * Any number other than the two tested gets the look of `locked`, so an unknown status never shows
 * as achieved.
 */
function lookOf(type: number) {
  if (type === TargetStatus.Achieved) return { glyph: 'check', ...achieved } as const;
  if (type === TargetStatus.InProgress) return { glyph: 'lock-open-outline', ...inProgress } as const;
  return { glyph: 'lock-outline', ...locked } as const;
}

/** One level of a campaign: achieved, in progress or still locked. */
export const LevelIndicatorRow = memo(function LevelIndicatorRow({
  type,
  messageRenderTags = [],
  testID,
  viewStyle,
}: LevelIndicatorRowProps) {
  const look = lookOf(type);
  return (
    <View testID={`vw_level_indicator_container_${testID}`} style={[styles.row, look.row, viewStyle]}>
      <View testID={`vw_level_indicator_icon_box_${testID}`} style={[styles.iconBox, look.iconBox]}>
        <Icon
          testID={`vw_level_indicator_icon_${testID}`}
          type={Icon.Types.MaterialCommunityIcons}
          name={look.glyph}
          style={[styles.icon, look.icon]}
        />
      </View>
      <View testID={`vw_level_indicator_text_${testID}`} style={styles.words}>
        <BoldMessage tags={messageRenderTags} style={[styles.message, look.message]} />
      </View>
    </View>
  );
});
