/*
 * Fills a `PromotionTagWrapper` in one of two ways and then adds the value at the end. With
 * `useAttributedText`, the title and `secondTitle` go to `AttributedTitle`, and `isCheckIcon`,
 * `textStyle` and `numberOfLines` have no effect. Otherwise the title is one plain text, with the
 * icon before it on request. The value depends on neither way and shows whenever it is not empty.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { AttributedTitle } from '@/components/atoms/AttributedTitle';
import { Icon } from '@/components/atoms/Icon';
import { PromotionTagWrapper } from '@/components/atoms/PromotionTagWrapper';
import { Text } from '@/components/atoms/Text';
import { color, share } from '@/theme';

import { styles } from './styles';

interface RewardPointsLabelProps {
  title?: string;
  /** In bold after the title, such as the saved amount. */
  value?: string;
  /** Draws the title in two parts, without icon. */
  useAttributedText?: boolean;
  /**
   * Read only with `useAttributedText`.
   */
  secondTitle?: string;
  /**
   * Works only with a plain title that is not empty, since the icon is drawn together with it.
   */
  isCheckIcon?: boolean;
  /** Of the title. */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A tag at the right edge: what a product saves, earns or gives. */
export function RewardPointsLabel({
  title,
  value,
  useAttributedText = false,
  secondTitle = '',
  isCheckIcon = false,
  numberOfLines,
  style,
  textStyle,
  valueStyle,
  testID = '',
}: RewardPointsLabelProps) {
  // A plain title and the value both carry this id, so a test that looks for it finds two texts
  // when both are given.
  const textId = `reward_points_text_${testID}`;
  return (
    <PromotionTagWrapper testID={testID} style={[styles.tag, style]}>
      {useAttributedText && (
        <AttributedTitle
          firstTitle={title}
          firstTextStyle={styles.firstPart}
          firstTitleTestID="progress_bar_achieved_target"
          secondTitle={secondTitle}
          secondTextStyle={styles.secondPart}
          secondTitleTestID="progress_bar_total_target"
        />
      )}
      {!useAttributedText && !!title && (
        <>
          {isCheckIcon && (
            <Icon
              type={Icon.Types.MaterialIcons}
              name="check-circle-outline"
              size={share(5)}
              color={color._WHITE}
              testID="promoLabel_freebiesProduct_checkCircle_icon"
            />
          )}
          <Text accessible testID={textId} style={[styles.title, textStyle]} numberOfLines={numberOfLines}>
            {title}
          </Text>
        </>
      )}
      {!!value && (
        <Text accessible testID={textId} style={[styles.value, valueStyle]}>
          {value}
        </Text>
      )}
    </PromotionTagWrapper>
  );
}
