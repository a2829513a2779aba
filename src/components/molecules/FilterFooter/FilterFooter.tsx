/*
 * Places a text button for clearing and an arrow button for showing results side by side in a bar.
 * It keeps no state: the owner passes titles, handlers and which button is disabled, and hears of
 * the presses.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';

import { styles } from './styles';

interface FilterFooterProps {
  clearButtonTitle?: string;
  showButtonTitle?: string;
  /**
   * Either handler may be left out, and neither is given the press event.
   */
  handleClearAllClick?: () => void;
  handleShowResultsClick?: () => void;
  /**
   * Also changes the colour of the text; `clearButtonStyle` comes after that and can override it.
   */
  btnClearDisabled?: boolean;
  /**
   * Takes away the shadow too, so that the button looks flat while it cannot be used.
   */
  btnSubmitDisabled?: boolean;
  /**
   * Changes the layout of the other button as well. Alone in the bar it may shrink; beside the
   * clear button it keeps its width up to a maximum, and the clear button gives way.
   */
  isHideClearAllButton?: boolean;
  /** Of the button that shows the results. */
  testID?: string;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  clearButtonStyle?: StyleProp<TextStyle>;
}

/** The lower end of a `FilterWrapper`: takes the choices back, or goes on with them. */
export function FilterFooter({
  clearButtonTitle,
  showButtonTitle,
  handleClearAllClick,
  handleShowResultsClick,
  btnClearDisabled = false,
  btnSubmitDisabled = false,
  isHideClearAllButton = false,
  testID = 'btn_Showfilter',
  buttonContainerStyle,
  btnStyle,
  clearButtonStyle,
}: FilterFooterProps) {
  return (
    <View testID="vw_filterButtonBox" style={[styles.bar, buttonContainerStyle]}>
      {!isHideClearAllButton && (
        <View style={styles.clearBox}>
          <Button
            isTextButton
            title={clearButtonTitle}
            disabled={btnClearDisabled}
            onPress={() => handleClearAllClick?.()}
            textStyle={[styles.clear, btnClearDisabled && styles.clearDisabled, clearButtonStyle]}
            testID="btn_clear_filter"
          />
        </View>
      )}
      <ButtonRightArrow
        title={showButtonTitle}
        disabled={btnSubmitDisabled}
        hideShadow={btnSubmitDisabled}
        onPress={() => handleShowResultsClick?.()}
        style={[styles.submit, btnStyle]}
        touchableOpacityStyle={isHideClearAllButton ? styles.submitBox : styles.submitBesideClear}
        titleContainerStyle={styles.submitTitleBox}
        titleStyle={styles.submitText}
        touchableOpacityTestID={testID}
      />
    </View>
  );
}
