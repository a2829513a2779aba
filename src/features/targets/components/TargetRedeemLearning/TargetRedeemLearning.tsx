/*
 * Draws a bubble with a title row and, when expanded, a scrolling list of steps over two buttons.
 * It holds no state of its own: isExpanded comes in from the caller, and presses go back out
 * through the two callbacks. The title and steps are looked up in targetData by language, while
 * the button titles come from translate.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { TargetRedeemDescription } from '@/features/points/components/TargetRedeemDescription';
import type { Texts } from '@/filters/filterTypes';
import { color } from '@/theme';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * Texts keyed by language code; an entry may be null or absent.
 */
type ByLanguage = Readonly<Record<string, string | null | undefined>>;

interface TargetRedeemLearningProps {
  /**
   * Without it, title, chevron, steps and buttons are all left out, and just the bare card with
   * its pointer remains.
   */
  targetData?: { title?: ByLanguage; images?: readonly { imageText?: ByLanguage }[] };
  languageCode: string;
  /**
   * Left out, it counts as collapsed: the chevron points down and no steps are drawn.
   */
  isExpanded?: boolean;
  /** Of the chevron too. */
  onDismissClick: () => void;
  onLearnMoreClick: () => void;
  translate: Texts<'HomeView_learnmore' | 'HomeView_dismissmessage'>;
  /**
   * Lands on the touchable around the chevron, not on the icon itself.
   */
  iconStyle?: StyleProp<ViewStyle>;
  /**
   * True unless the caller passes false.
   */
  isLastLineBold?: boolean;
}

/**
 * The name goes into the ids of both the touchable and its text, so dismiss_message gives
 * vw_target_dismiss_message_button. The press is wrapped in a function so that the touch event
 * does not reach the caller's callback.
 */
function Pill({
  name,
  title,
  onPress,
  style,
}: {
  name: string;
  title?: string;
  onPress: () => void;
  style?: ViewStyle;
}) {
  return (
    <TouchableOpacity
      {...identified(`vw_target_${name}_button`)}
      onPress={() => onPress()}
      style={[styles.pill, style]}
    >
      <Text testID={`vw_target_${name}_button_text`} style={styles.pillText}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/** A speech bubble that tells in numbered steps how targets become rewards. Its caller opens and closes it. */
export const TargetRedeemLearning = memo(function TargetRedeemLearning({
  targetData,
  languageCode,
  isExpanded,
  onDismissClick,
  onLearnMoreClick,
  translate,
  iconStyle,
  isLastLineBold = true,
}: TargetRedeemLearningProps) {
  // A missing list of images gives no steps. place counts from 0 and serves as key and testID,
  // while the number shown is place + 1: of three steps, the last has place 2, shows 3 and is the
  // one that may be bold.
  const steps = (targetData?.images ?? []).map(({ imageText }, place) => ({
    place,
    text: textIn(imageText, languageCode),
  }));
  return (
    <View>
      <View style={styles.pointer} />
      <View style={styles.card}>
        {targetData && (
          <View style={styles.titleRow}>
            <Text testID="vw_target_redeem_firs_line" style={styles.title}>
              {textIn(targetData.title, languageCode)}:
            </Text>
            <TouchableOpacity
              {...identified('vw_target_redeem_close_icon')}
              onPress={() => onDismissClick()}
              style={[styles.chevron, iconStyle]}
            >
              <Icon type={Icon.Types.Entypo} name={isExpanded ? 'chevron-up' : 'chevron-down'} color={color._3D4144} />
            </TouchableOpacity>
          </View>
        )}
        {targetData && isExpanded && (
          <>
            <ScrollView>
              {steps.map(({ place, text }) => (
                <TargetRedeemDescription
                  key={place}
                  count={place + 1}
                  description={text}
                  countStyle={styles.bold}
                  textStyle={isLastLineBold && place === steps.length - 1 && styles.bold}
                  testID={String(place)}
                />
              ))}
            </ScrollView>
            <View style={styles.buttons}>
              <Pill
                name="learnmore"
                title={translate.HomeView_learnmore}
                onPress={onLearnMoreClick}
                style={styles.outlined}
              />
              <Pill name="dismiss_message" title={translate.HomeView_dismissmessage} onPress={onDismissClick} />
            </View>
          </>
        )}
      </View>
    </View>
  );
});
