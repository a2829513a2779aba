/*
 * Collects the personal details and consents of the second step in one react-hook-form form.
 * Values gathered earlier come in through `registrationData` and fill the fields; once the rules
 * pass, the entered values go out through `onNextStep`. The fields are driven by small tables
 * whose entries give both the form's field names and parts of the translation keys. `DocumentBox`
 * shares the same form through `control` and shows its own error.
 */
import { type Control, useForm, useFormState } from 'react-hook-form';

import { ControlledTextCheckBox } from '@/components/atoms/CheckBox';
import { H6 } from '@/components/atoms/H6';
import { Text } from '@/components/atoms/Text';
import { ControlledDropdownPicker } from '@/components/molecules/DropdownPicker';
import { ControlledInputField } from '@/components/molecules/InputField';
import { ControlledDatePicker, DatePicker } from '@/components/organisms/DatePicker';
import { SignInOption } from '@/config/codes/loginVocabulary';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { FormStep } from '@/features/codes/components/FormStep';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { WarningBanner } from '@/features/registration/components/WarningBanner';
import { emailField, phoneField } from '@/features/registration/forms/wizardFields';
import type { RegistrationData, UserInfoValues } from '@/features/registration/wizard/wizardFlow';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';

import { styles } from './styles';

/** Each with the middle of its texts' names, and its test id. */
const names = [
  ['firstName', 'first_name', 'first-name-field'],
  ['secondName', 'second_name', 'second-name-field'],
  ['secondLastName', 'second_last_name', 'second-last-name-field'],
] as const;

/**
 * Each value is both what the form stores and the end of its text's key: 'other' is labelled by
 * `MexicoRegistrationView_select_gender_other`. Renaming one therefore changes the submitted value
 * and needs a matching text.
 */
const genders = ['male', 'female', 'other', 'not_disclose'] as const;

/**
 * `name` is the form field, and `text` is the middle of three keys: label, link and required
 * message. `tag` picks the content that the link opens. The test id belongs to the error banner,
 * not to the check box.
 */
const documents = [
  {
    name: 'isTermsConditionsChecked',
    text: 'terms_conditions',
    tag: ContentTag.TERMS_AND_CONDITION,
    testID: 'terms-conditions-error-banner',
  },
  {
    name: 'isPrivacyPolicyChecked',
    text: 'privacy_policy',
    tag: ContentTag.LEGAL_POLICY,
    testID: 'privacy-policy-error-banner',
  },
] as const;

interface MexicoUserInfoStepProps {
  registrationData: RegistrationData;
  /**
   * Called with the form's values, without the sign-in option, store and customer id that are
   * taken out below. The caller has to keep those itself.
   */
  onNextStep: (values: UserInfoValues) => void;
}

/** Who registers, and what they accept. Who comes back finds what they entered. */
export function MexicoUserInfoStep({ registrationData, onNextStep }: MexicoUserInfoStepProps) {
  // These three belong to the wizard, not to this form, so they are left out of its default
  // values. The underscored names exist only to drop their keys from `known`. `signInOption` is
  // still needed to choose the contact field.
  const { signInOption, store: _store, customerId: _customerId, ...known } = registrationData;
  const { Translate: texts, CalendarTranslation } = useTranslate();
  // Keeps the button disabled while the app is loading, so that the step isn't submitted a second
  // time in the meantime.
  const loading = useAppSelector(state => state.global.loading);
  // The defaults are taken when the form is first set up. A later change of `registrationData`
  // doesn't refill fields on a mounted step; that would need a reset or a new mount.
  const form = useForm<UserInfoValues>({ defaultValues: known });
  const { control } = form;

  // `useSubmit` is a hook called within the markup, so no conditional return may come before this
  // one. Who signs in by phone is asked for an email that may stay empty; with another option the
  // phone field takes its place. The birth date is checked by its `start`: a missing day or start
  // gives false, and the rule then returns the message instead. The last two boxes have no rules,
  // so leaving them unticked doesn't hold the user back.
  return (
    <FormStep
      header={
        <ChileRegistrationStepTitle subTitleText={texts.MexicoRegistrationView_user_info_header_subtitle} stepNum={2} />
      }
      buttonTitle={texts.MexicoRegistrationView_next_step_button}
      buttonTestID="next-step-button"
      canSubmit={!loading}
      onSubmit={useSubmit(form, onNextStep)}
    >
      {names.map(([name, text, testID]) => (
        <ControlledInputField
          key={name}
          control={control}
          name={name}
          rules={{ required: texts[`MexicoRegistrationView_input_${text}_message_required`] }}
          title={texts[`MexicoRegistrationView_input_${text}_label`]}
          placeholder={texts[`MexicoRegistrationView_input_${text}_placeholder`]}
          length={200}
          returnKeyType="done"
          fsClass="fs-mask"
          testID={testID}
        />
      ))}
      <ControlledDatePicker
        control={control}
        name="birthDate"
        rules={{ validate: day => !!day?.start || texts.MexicoRegistrationView_input_birth_date_message_required }}
        type={DatePicker.Types.SINGLE}
        title={texts.MexicoRegistrationView_input_birth_date_label}
        modalTitle={texts.MexicoRegistrationView_input_birth_date_label}
        placeholder={texts.MexicoRegistrationView_input_birth_date_placeholder}
        initialSelectedDate={GetDate(new Date(), DateFormat.GGGG_MM_DD)}
        translate={CalendarTranslation}
        fsClass="fs-mask"
        testID="birth-date-field"
      />
      <ControlledDropdownPicker
        control={control}
        name="gender"
        rules={{ required: texts.MexicoRegistrationView_input_gender_message_required }}
        label={texts.MexicoRegistrationView_input_gender_label}
        placeholder={texts.MexicoRegistrationView_input_gender_placeholder}
        modalTitle={texts.MexicoRegistrationView_input_gender_modal_title}
        items={genders.map(value => ({ value, label: texts[`MexicoRegistrationView_select_gender_${value}`] }))}
        testID="gender-field"
      />
      {signInOption === SignInOption.PHONE ? (
        <ControlledInputField
          {...emailField(texts, { isRequired: false })}
          control={control}
          name="email"
          length={500}
          testID="email-field"
        />
      ) : (
        <ControlledInputField {...phoneField(texts)} control={control} name="phone" testID="phone-field" />
      )}
      <H6 style={styles.hint}>{texts.MexicoRegistrationView_terms_conditions_hint}</H6>
      {documents.map(document => (
        <DocumentBox key={document.name} {...document} control={control} />
      ))}
      <ControlledTextCheckBox
        control={control}
        name="isEmailNotificationsChecked"
        label={texts.MexicoRegistrationView_checkbox_email_notifications_label}
      />
      <ControlledTextCheckBox
        control={control}
        name="isNewsletterChecked"
        label={texts.MexicoRegistrationView_checkbox_newsletter_label}
      />
    </FormStep>
  );
}

/**
 * One consent that must be ticked, with a link to its document and a banner when it is missing. It
 * is a component of its own so that each box can call hooks for its own field, which a plain loop
 * body in the parent should not do.
 */
function DocumentBox({
  control,
  name,
  text,
  tag,
  testID,
}: (typeof documents)[number] & { control: Control<UserInfoValues> }) {
  const { Translate: texts } = useTranslate();
  // The link is a text nested in the label with its own press handler, so opening the document is
  // separate from ticking the box.
  const { RedirectToView } = useNavigate();
  const label = texts[`MexicoRegistrationView_checkbox_${text}_label`];
  // Passing `name` limits the subscription to this field, so errors of other fields don't redraw
  // the box. The `required` rule treats false as empty: an unticked box yields an error on submit,
  // and its message is what the banner shows.
  const error = useFormState({ control, name }).errors[name];
  return (
    <>
      <ControlledTextCheckBox
        control={control}
        name={name}
        rules={{ required: texts[`MexicoRegistrationView_checkbox_${text}_message_required`] }}
        label={
          <Text style={styles.label}>
            {label}{' '}
            <Text style={styles.link} onPress={() => RedirectToView(views.htmlContent, { contentTag: tag })}>
              {texts[`MexicoRegistrationView_checkbox_${text}_link`]}
            </Text>
          </Text>
        }
      />
      {error && (
        <WarningBanner kind="error" testID={testID}>
          {error.message}
        </WarningBanner>
      )}
    </>
  );
}
