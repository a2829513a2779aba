/*
 * Renders a title, a description and a wavy border, then either boxes to tick or a plain line with
 * a link, followed by optional parts: a warning, a button to the next step and a popup with the
 * document. It keeps no state of its own. Ticks, errors and the popup's visibility come in as
 * props, and presses go out through callbacks, so the caller has to store each reported value and
 * pass it back before anything changes on screen.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { CheckBox } from '@/components/atoms/CheckBox';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { useEnv } from '@/config/build';
import { LoginSteps } from '@/config/codes/loginVocabulary';
import { HtmlContentPopup } from '@/content/components/HtmlContentPopup';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface TermsAndConditionUpdateProps {
  /**
   * Shown as given, like the other texts of the props; the label of the next button is the one
   * text that is translated here.
   */
  title: string;
  /**
   * Without it the title gets the identifier `txt_create_password_secondary_title`.
   */
  titleTestID?: string;
  description: string;

  /** Draws a box to tick; otherwise its text and link make a plain line. */
  isShowCheckBox?: boolean;
  checkboxTitle: string;
  /** The link, which names the document. */
  checkboxSubTitle: string;
  /**
   * Called by a press on the link in both forms, beside the box and in the plain line.
   */
  onTextPress: () => void;
  /** Whether the box is ticked. */
  setValue?: boolean;
  /**
   * Receives the opposite of the current `setValue`, so a press on an unticked box reports true.
   */
  setFunction?: (isTicked: boolean) => void;
  /** Only the links of the boxes can be pressed. */
  checkBoxDisable?: boolean;
  /**
   * Styles the plain line only; it has no effect while `isShowCheckBox` is set.
   */
  withOutCheckBoxRowStyle?: StyleProp<ViewStyle>;

  /** Adds a box above the first one. */
  useTwoCheckBoxes?: boolean;
  /**
   * The props of the second box count only when `isShowCheckBox` and `useTwoCheckBoxes` are both
   * set.
   */
  secondCheckboxTitle?: string;
  secondCheckboxSubTitle?: string;
  onSecondTextPress?: () => void;
  setSecondValue?: boolean;
  setSecondFunction?: (isTicked: boolean) => void;

  /**
   * Decides alone whether the warning appears; an `errorText` without it stays hidden.
   */
  isError?: boolean;
  errorText?: string;

  /** Adds the button that leads to the choice of a password. */
  termsConditionsLoginMigrationFlow?: boolean;
  /**
   * Optional like the other setters: when it is left out, a press on the next button does nothing.
   */
  setLoginStep?: (step: number) => void;

  /** Shows the document of `contentType` over the screen. */
  showContentPopUp?: boolean;
  /**
   * Called with false when the popup closes. The popup is mounted for as long as
   * `showContentPopUp` is true, so it goes away only once the caller clears that flag.
   */
  setShowContentPopUp?: (isShown: boolean) => void;
  contentType?: string;
}

/** Asks the user to accept a document, or two. */
export function TermsAndConditionUpdate(props: TermsAndConditionUpdateProps) {
  // An omitted tick counts as unticked: the first press then reports true, and the next button
  // stays disabled.
  const { setValue = false, setSecondValue = false, checkBoxDisable = false } = props;
  const { API_SITE_ID } = useEnv();

  return (
    <View>
      <Text {...identified(props.titleTestID ?? 'txt_create_password_secondary_title')} style={styles.title}>
        {props.title}
      </Text>
      <Text style={styles.description}>{props.description}</Text>
      <View {...identified('vw_wavy_border_container')}>
        <WavyBorder style={styles.border} />
      </View>

      <View testID="vw_checkbox_Container" style={styles.boxes}>
        {props.isShowCheckBox && props.useTwoCheckBoxes && (
          <CheckBox
            value={setSecondValue}
            onPress={() => props.setSecondFunction?.(!setSecondValue)}
            iconDisabled={checkBoxDisable}
            title={props.secondCheckboxTitle}
            subTitle={props.secondCheckboxSubTitle}
            onSubtitlePress={props.onSecondTextPress}
            testID="second_checkbox_text_terms_and_conditions_update"
          />
        )}
        {props.isShowCheckBox ? (
          <CheckBox
            value={setValue}
            onPress={() => props.setFunction?.(!setValue)}
            iconDisabled={checkBoxDisable}
            title={props.checkboxTitle}
            subTitle={props.checkboxSubTitle}
            onSubtitlePress={props.onTextPress}
            testID="checkbox_text_terms_and_conditions_update"
          />
        ) : (
          <View testID="data_privacy_policy_update_container" style={props.withOutCheckBoxRowStyle}>
            <Text style={styles.line}>
              {props.checkboxTitle && `${props.checkboxTitle} `}
              <Text {...identified('data_privacy_policy_update')} isLink onPress={props.onTextPress}>
                {props.checkboxSubTitle}
              </Text>
            </Text>
          </View>
        )}
      </View>

      {props.isError && (
        <TextWithIcon
          iconType={TextWithIcon.Types.AntDesign}
          iconName="warning"
          title={props.errorText}
          style={styles.warning}
        />
      )}
      {props.termsConditionsLoginMigrationFlow && (
        <NextButton isEnabled={setValue} onPress={() => props.setLoginStep?.(LoginSteps.CreatePasswordStep)} />
      )}
      {props.showContentPopUp && (
        <HtmlContentPopup
          visible
          contentType={props.contentType}
          isShowDownloadIcon={false}
          siteId={API_SITE_ID}
          onCloseModal={() => props.setShowContentPopUp?.(false)}
        />
      )}
    </View>
  );
}

/**
 * A component of its own, so that the translation hook runs only where the button is drawn. In the
 * block above, `isEnabled` follows `setValue`, the tick of the first box.
 */
function NextButton({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) {
  const { Translate } = useTranslate();
  return (
    <View {...identified('vw_next_step_btn')} style={styles.next}>
      <ButtonRightArrow
        title={Translate.Authentication_next_step_button_label}
        disabled={!isEnabled}
        onPress={onPress}
        touchableOpacityTestID="next_step_btn_terms_and_conditions_update"
      />
    </View>
  );
}
