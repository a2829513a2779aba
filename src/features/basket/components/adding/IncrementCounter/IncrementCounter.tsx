/*
 * Draws minus, a quantity and plus, and turns presses and typing into calls to the owner's
 * `changeCounter`. The text being edited lives in `useQuantity`, so the buttons step from what is
 * shown, even if the owner hasn't taken it yet. Minus goes straight to the owner, while plus goes
 * through `onIncrement` of that hook. `onUse` is told of a touch before the quantity is handled.
 */
import { memo } from 'react';
import { Keyboard, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { CircleButton } from '@/components/atoms/CircleButton';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { TextInput } from '@/components/atoms/TextInput';
import { type QuantityField, useQuantity } from '@/features/basket/hooks/useQuantity';
import { useStableHandler } from '@/hooks/useStableHandler';

import { styles } from './styles';

/** A control is named by these when the context and its own are both given. */
export interface StepperIds {
  testIDContext?: string;
  minusButtonTestID?: string;
  textFieldTestID?: string;
  plusButtonTestID?: string;
}

interface IncrementCounterProps extends QuantityField, StepperIds {
  /** At once when a button is pressed, or the field is entered or typed into. */
  onUse?: () => void;
  disableAdd?: boolean;
  /** The quantity is plain text, changed by the buttons alone. */
  isRewardBasket?: boolean;
  /**
   * Locks the text field alone; the buttons go on working.
   */
  isInputEditable?: boolean;
  testID?: string;
  mainContainerStyle?: StyleProp<ViewStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
  minusBtnStyle?: StyleProp<TextStyle>;
  plusBtnStyle?: StyleProp<TextStyle>;
}

type Step = 'minus' | 'plus';

interface StepButtonProps {
  step: Step;
  onStep(step: Step): void;
  /**
   * Apart from `onStep`, so that use is reported even for a plus that changes nothing.
   */
  onEachPress(): void;
  looksDisabled?: boolean;
  style: StyleProp<ViewStyle>;
  iconStyle: StyleProp<TextStyle>;
  testID: string;
}

/**
 * Memoized because the quantity changes with each typed character, while the buttons seldom do.
 * This works only as long as the handlers and styles passed in keep their identity.
 */
const StepButton = memo(function StepButton({
  step,
  onStep,
  onEachPress,
  looksDisabled,
  style,
  iconStyle,
  testID,
}: StepButtonProps) {
  return (
    <CircleButton
      iconType={Icon.Types.Entypo}
      iconName={step}
      onPress={() => onStep(step)}
      onEachPress={onEachPress}
      containerStyle={[styles.button, style, looksDisabled && styles.disabledButton]}
      iconStyle={[iconStyle, looksDisabled && styles.disabledIcon]}
      testID={testID}
    />
  );
});

/** Minus, a quantity and plus. The owner holds the quantity, and decides what one below the minimum means. */
export function IncrementCounter({
  onUse,
  disableAdd = false,
  isRewardBasket = false,
  isInputEditable = true,
  testID = '',
  testIDContext,
  minusButtonTestID,
  textFieldTestID,
  plusButtonTestID,
  mainContainerStyle,
  btnContainerStyle,
  minusBtnStyle,
  plusBtnStyle,
  ...field
}: IncrementCounterProps) {
  // The rest props are the quantity field itself: value, limits, multiplier and `changeCounter`. A
  // new prop of the control must be taken out above, or it ends up in here.
  const { inputQuantity, handleFocus, handleTextChange, handleBlur, onIncrement } = useQuantity(field);
  const text = String(inputQuantity);
  const onStep = useStableHandler((step: Step) => {
    // The shown value may be text, and `Number` makes an empty one 0. Minus with a multiplier of 6
    // then passes -6, so the owner must cope with quantities below zero.
    const shown = Number(inputQuantity);
    // `disableAdd` stops plus alone, so a line at its maximum can still be lowered.
    if (step === 'minus') field.changeCounter(shown - field.multiplier);
    else if (!disableAdd) onIncrement(shown, field.multiplier);
  });
  const onEachPress = useStableHandler(() => onUse?.());
  // With the context "cart" and the own id "minus_btn" the result is "cart_minus_btn". If either
  // is missing, the prefix and `testID` are used, as in "minus_card".
  const idOf = (own: string | undefined, prefix: string) =>
    testIDContext && own ? `${testIDContext}_${own}` : `${prefix}_${testID}`;

  return (
    <View {...identified(`vw_increment_counter${testID}`)} style={[styles.row, mainContainerStyle]}>
      <StepButton
        step="minus"
        onStep={onStep}
        onEachPress={onEachPress}
        style={btnContainerStyle}
        iconStyle={minusBtnStyle}
        testID={idOf(minusButtonTestID, 'minus')}
      />
      {isRewardBasket ? (
        <Text style={styles.quantity}>{text}</Text>
      ) : (
        <View
          testID={idOf(textFieldTestID, 'vw_text_input_counter')}
          accessibilityLabel={`vw_text_input_counter_${testID}`}
          style={styles.underline}
        >
          <TextInput
            value={text}
            placeholder={String(field.minQuantity)}
            onFocus={() => {
              // Use is reported first, so the owner knows of it before the field reacts to the
              // focus.
              onUse?.();
              handleFocus();
            }}
            onChangeText={typed => {
              onUse?.();
              handleTextChange(typed);
            }}
            onBlur={handleBlur}
            onSubmitEditing={Keyboard.dismiss}
            editable={isInputEditable}
            keyboardType="number-pad"
            returnKeyType="done"
            maxLength={3}
            selectTextOnFocus
            style={styles.quantity}
            testID={`vw_text_input_${testID}`}
          />
        </View>
      )}
      <StepButton
        step="plus"
        onStep={onStep}
        onEachPress={onEachPress}
        looksDisabled={disableAdd}
        style={btnContainerStyle}
        iconStyle={plusBtnStyle}
        testID={idOf(plusButtonTestID, 'plus')}
      />
    </View>
  );
}
