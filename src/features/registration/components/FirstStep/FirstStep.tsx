/*
 * Lays out the opening step around the fields passed as children: a heading, the owner's checkbox
 * where it is asked for, the submit button and a link to the log-in. It keeps no state of its own.
 * The caller decides whether the step can be submitted, and the owner object carries the
 * checkbox's value, its toggle and its error.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { CheckBox } from '@/components/atoms/CheckBox';
import { H6 } from '@/components/atoms/H6';
import { LinkButton } from '@/components/atoms/LinkButton';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { welcomeLabelLength } from '@/config/constants/account';
import { views } from '@/config/routes/views';
import { LanguagePicker } from '@/content/components/LanguagePicker';
import { Warning } from '@/features/registration/components/Warning';
import type { OwnerConfirmation } from '@/features/registration/hooks/useOwnerConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

interface FirstStepProps {
  /** Stands in place of the welcome, in markets whose screen leads to the log-in from its header. */
  header?: ReactNode;
  children: ReactNode;
  /**
   * With isAsked false the box is left out, and the other members of owner aren't read.
   */
  owner: OwnerConfirmation;
  /**
   * The step doesn't consult owner for this, so a confirmation that is required has to be counted
   * in by the caller.
   */
  canSubmit: boolean;
  onSubmit: () => void;
  /** Moves the button up, for a step that has grown. */
  isTight?: boolean;
  /**
   * Goes to the touchable inside the button, while testID names the whole step. Both arrive in the
   * rest object ids.
   */
  buttonTestID: string;
  testID: string;
}

/** What stands around the fields with which a registration begins. */
export function FirstStep({ header, children, owner, canSubmit, onSubmit, isTight, ...ids }: FirstStepProps) {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  // A header replaces the welcome, both subtitles and the log-in link together. Pass an element or
  // leave it out: false would suppress the welcome through the ?? but still show the subtitles and
  // the link.
  return (
    <View testID={ids.testID} style={styles.step}>
      {header ?? <Welcome />}
      <View testID="vw_registration_welcome_container">
        <View testID="vw_registration_welcome_wavy_border_container">
          <WavyBorder style={styles.border} />
        </View>
        {!header && (
          <>
            <H6 testID="vw_registration_welcome_subtitle_first_h6" style={styles.subTitle}>
              {texts.Authentication_welcome_subtitle_first}
            </H6>
            <H6 testID="vw_registration_welcome_subtitle_second_h6" style={styles.subTitle}>
              {texts.Authentication_welcome_subtitle_second}
            </H6>
          </>
        )}
      </View>
      <View style={styles.fields}>
        {children}
        {owner.isAsked && <OwnerBox owner={owner} />}
      </View>
      <View testID="vw_registration_welcome_step1_btn" style={isTight ? styles.tightButton : styles.button}>
        <ButtonRightArrow
          title={texts.Authentication_next_step_button_label}
          disabled={!canSubmit}
          hideShadow={!canSubmit}
          onPress={onSubmit}
          touchableOpacityTestID={ids.buttonTestID}
        />
      </View>
      {!header && (
        <LinkButton
          title={texts.registrationView_registration_already_have_account_label}
          btnLinkTitle={texts.registrationView_registration_login_button_text}
          onPress={() => RedirectToView(views.login)}
          viewStyle={styles.logInLine}
          btnText={styles.logIn}
          propTextStyle={styles.logIn}
          testID="lb_already_have_account"
        />
      )}
    </View>
  );
}

/**
 * Title and language picker, side by side or stacked depending on how long the translated title
 * is.
 */
function Welcome() {
  const title = useTranslate().Translate.WelcomeView_Welcome;
  // Counts characters, not measured width, and a title of exactly the limit is already long. If
  // the limit were 10, seven characters would go in the row and ten in the column.
  const isShort = title.length < welcomeLabelLength;
  // The title comes first in the tree in both layouts. The reversed directions in the styles put
  // the picker above it when they stack, so swapping the children would turn that order round.
  return (
    <View testID="vw_registration_welcome_heading_container" style={isShort ? styles.row : styles.column}>
      <H6 testID="vw_registration_welcome_h6" style={[styles.title, !isShort && styles.longTitle]}>
        {title}
      </H6>
      <View style={styles.pickerBox}>
        <LanguagePicker titleStyle={styles.picker} />
      </View>
    </View>
  );
}

function OwnerBox({ owner }: { owner: OwnerConfirmation }) {
  const { Translate: texts } = useTranslate();
  // The warning follows showError alone, so an unticked box doesn't bring it up by itself.
  return (
    <>
      <View testID="registration_first_step_owner_of_this_outlet_view">
        <CheckBox
          value={owner.isSelected}
          onPress={owner.toggle}
          title={texts.Registration_store_owner_label}
          testID="registration_first_step_owner_of_this_outlet"
        />
      </View>
      {owner.showError && (
        <Warning
          text={texts.Registration_store_owner_warning}
          testID="vw_registration_first_step_owner_of_this_outlet_warning"
        />
      )}
    </>
  );
}
