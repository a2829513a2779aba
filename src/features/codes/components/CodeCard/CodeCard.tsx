/*
 * Draws the card on which a sent code is typed. It keeps no state of its own: the form, the
 * notices and the submit action come from the caller. `codeFault` judges what is typed, the form
 * turns that into its state, and the state decides whether the button and the keyboard's submit
 * key do anything. The texts pass through a small HTML step that makes parts of them bold.
 */
import type { ReactNode } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { H6 } from '@/components/atoms/H6';
import { HtmlView } from '@/components/atoms/HtmlView';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Loader } from '@/components/atoms/Loader';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { TextWithIcon } from '@/components/molecules/TextWithIcon';
import { boldRegex, codeVerificationLength } from '@/config/constants/app';
import { codeFault } from '@/features/codes/codeFault';
import { EntryField } from '@/features/codes/components/EntryField';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { useGlobal } from '@/hooks/useGlobal';

import { markup, styles } from './styles';

interface CodeCardProps {
  visible: boolean;
  onCloseModal: () => void;
  headerLabel: string;
  /** What stands between asterisks is drawn bold. */
  description: string;
  /**
   * Drawn the same way as the description, bold parts included. An empty text draws nothing.
   */
  subTitle?: string;
  submitBtnTitle: string;
  /**
   * Replaces the button's usual id, for callers that need to tell their card from others.
   */
  submitTestID?: string;
  /**
   * Belongs to the caller, who can therefore reset the code or put an error on it from outside.
   * The field must be named `code`, since focus, check and error all go by that name.
   */
  form: UseFormReturn<{ code: string }>;
  onSubmit: () => void;
  /** What can be done about a code that does not come. */
  children: ReactNode;
  /**
   * Independent of the two flags below: each draws its own notice, so several can stand under the
   * field together.
   */
  isJustSent: boolean;
  /** The last code that was asked for did not go out. */
  isLost: boolean;
  /** One more wrong code and no more are taken. */
  isLockNear?: boolean;
}

/**
 * The `$1` puts back what the regex captured, without its marks: "sent to *you*" becomes "sent to
 * <b>you</b>". The tags used here are the ones that `markup` has styles for, so a new tag needs an
 * entry there.
 */
const Paragraph = ({ text }: { text: string }) => (
  <HtmlView value={`<div><span>${text.replace(boldRegex, '<b>$1</b>')}</span></div>`} stylesheet={markup} />
);

/** Asks for the code that was sent, on a card over the screen. */
export function CodeCard(props: CodeCardProps) {
  const { form, onSubmit, subTitle } = props;
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  // Shared by the whole app, not kept per card. The loader is drawn inside the card and without a
  // modal of its own, because the card is already one.
  const { loading } = useGlobal();
  // The form state is a proxy that tracks what is read from it. Reading both values during render
  // is what makes the card draw again when they change.
  const { isValid, errors } = form.formState;
  // Both are asked, so an error on the code blocks the button even where the form counts as valid.
  // The same flag takes the handler away from the keyboard's submit key, which would otherwise be
  // a way round the disabled button.
  const canSubmit = isValid && !errors.code;

  // Focus waits for `onShow`, when the field is mounted and can take it. Taps are "handled" in the
  // scroll view so that the first one on the button counts while the keyboard is open; by default
  // it would only close the keyboard. An empty code and a short one get the same message here, and
  // a short code with letters in it is reported as short, because the length is checked first.
  return (
    <OverlayModal
      visible={props.visible}
      onCloseModal={props.onCloseModal}
      // The user looks for the code in another app.
      enableAppStatesBackgroundHandling={false}
      onShow={() => form.setFocus('code')}
      contentContainerStyle={styles.card}
      containerStyle={styles.body}
      isBodyScrolling
      renderBody={() => (
        <>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroll}>
            <View testID="vw_overLay">
              <H6 testID="pop_verify_default_number_heading" style={styles.heading}>
                {props.headerLabel}
              </H6>
              <View {...identified('pop_verify_default_number_description')}>
                <Paragraph text={props.description} />
                {!!subTitle && <Paragraph text={subTitle} />}
              </View>
              <View testID="pop_verify_default_number_input_field_code" style={styles.field}>
                <EntryField
                  form={form}
                  name="code"
                  check={code =>
                    codeFault(code, {
                      missing: messages.codeInvalidLength5,
                      tooShort: messages.codeInvalidLength5,
                      notDigits: messages.codeInvalid,
                    })
                  }
                  onSubmitEditing={canSubmit ? onSubmit : undefined}
                  title={texts.Authentication_code_number_label}
                  placeholder={texts.Authentication_enter_6_digit_code_label}
                  keyboardType="numeric"
                  length={codeVerificationLength}
                  fsClass="fs-mask"
                  testID="txt_default_number_input_field_code"
                />
              </View>
              <View testID="pop_verify_default_number_resend_code" style={styles.notes}>
                {props.children}
                {props.isJustSent && (
                  <TextWithIcon
                    iconType={Icon.Types.Feather}
                    iconName="info"
                    title={texts.Authentication_resend_notification_text}
                    textStyle={styles.notice}
                  />
                )}
                {props.isLost && (
                  <View {...identified('vw_code_not_sent')}>
                    <TextWithIcon
                      iconType={Icon.Types.Feather}
                      iconName="alert-triangle"
                      title={texts.RewardOrderSummary_trouble_receiving_code}
                      secondaryTitle={texts.Authontication_please_try_again_or_contact_our_call}
                      style={styles.warning}
                      textStyle={styles.notice}
                    />
                  </View>
                )}
                {props.isLockNear && (
                  <View {...identified('vw_input_error_text_second_attempt')}>
                    <TextWithIcon
                      iconType={Icon.Types.Feather}
                      iconName="alert-triangle"
                      title={texts.Authentication_resend_code_lock_alert}
                      style={styles.warning}
                      textStyle={styles.notice}
                    />
                  </View>
                )}
              </View>
            </View>
            <Button
              title={props.submitBtnTitle}
              onPress={onSubmit}
              disabled={!canSubmit}
              style={[styles.submit, !canSubmit && styles.disabled]}
              textStyle={canSubmit ? styles.submitText : styles.disabledText}
              testID={props.submitTestID ?? 'pop_verify_default__btn_verify'}
            />
            <HelplineCard containerStyle={styles.helpline} />
          </ScrollView>
          <Loader loading={loading} withModal={false} />
        </>
      )}
    />
  );
}
