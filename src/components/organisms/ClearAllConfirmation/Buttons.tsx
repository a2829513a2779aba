/*
 * Draws up to four buttons from the card's props, in a row or a column. The layout also decides
 * which button is filled. The callbacks arrive already wrapped by `ClearAllConfirmation`; the
 * choice made here is that the primary button calls `onClose`, or `onPrimaryPress` with
 * `isCallHelpLine`.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';

import { buttons } from './styles';
import type { ClearAllConfirmationProps } from './types';

interface PillProps {
  title?: string;
  onPress?: () => void;
  isFilled?: boolean;
  /**
   * Comes last in the list of styles, so it wins over the filled or outlined look.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID: string;
  containerTestID: string;
}

function Pill({ title, onPress, isFilled = false, style, textStyle, testID, containerTestID }: PillProps) {
  // Leaves out the container too, so a missing button takes no room.
  if (!title) return null;
  // The inner function drops the press event, so callbacks get no argument, and a missing callback
  // makes the press do nothing.
  return (
    <View {...identified(containerTestID)}>
      <Button
        title={title}
        onPress={() => onPress?.()}
        mainContainer={buttons.wrapper}
        style={[buttons.pill, isFilled ? buttons.filled : buttons.outlined, style]}
        textStyle={[buttons.text, isFilled ? buttons.filledText : buttons.outlinedText, textStyle]}
        testID={testID}
      />
    </View>
  );
}

/** The card's buttons, the dismissing one first. Some markets put them below each other. */
export function Buttons({ testID = '', isColumn, ...props }: ClearAllConfirmationProps & { isColumn: boolean }) {
  // In a column the primary button is filled and the secondary outlined; in a row, or without a
  // primary title, the secondary is the filled one. `isDestructive` changes only the primary: in a
  // column it turns from filled to outlined with the red styles on top, and the secondary stays
  // outlined.
  const isPrimaryFilled = isColumn && !!props.primaryBtnTitle;
  const titles = [props.primaryBtnTitle, props.orderBtnTitle, props.rewardsBtnTitle, props.secondaryBtnTitle];
  // Counts titles as `Pill` does, with an empty string as missing: `No` beside three absent or
  // empty titles gives 1, and the container gets the `single` style.
  const isSingle = titles.filter(Boolean).length === 1;

  return (
    <View
      {...identified(`vw_clear_all_button_container_${testID}`)}
      style={[isColumn ? buttons.column : buttons.row, isSingle && buttons.single, props.bottomButtonRow]}
    >
      <Pill
        title={props.primaryBtnTitle}
        onPress={props.isCallHelpLine ? props.onPrimaryPress : props.onClose}
        isFilled={isPrimaryFilled && !props.isDestructive}
        style={[isColumn ? [buttons.wide, buttons.aboveNext] : props.firstBtnStyle, props.isDestructive && buttons.red]}
        textStyle={[props.firstBtnTextStyle, props.isDestructive && buttons.redText]}
        testID={`vw_clear_all_no_${testID}`}
        containerTestID={`vw_clear_all_no_container_${testID}`}
      />
      <Pill
        title={props.orderBtnTitle}
        onPress={props.goToOrder}
        style={props.firstBtnStyle}
        textStyle={props.firstBtnTextStyle}
        testID={`vw_order_btn_title_no_${testID}`}
        containerTestID={`vw_order_btn_title_no_container_${testID}`}
      />
      <Pill
        title={props.rewardsBtnTitle}
        onPress={props.goToRewards}
        textStyle={props.rewardsBtnTextStyle}
        testID={`vw_rewards_btn_title_no_${testID}`}
        containerTestID={`vw_order_btn_title_no_container_${testID}`}
      />
      <Pill
        title={props.secondaryBtnTitle}
        onPress={props.onContinue}
        isFilled={!isPrimaryFilled}
        style={[isColumn && buttons.wide, props.secondBtnStyle]}
        textStyle={props.secondaryBtnTextStyle}
        testID={`vw_clear_all_yes_${testID}`}
        containerTestID={`vw_clear_all_yes_container_${testID}`}
      />
    </View>
  );
}
