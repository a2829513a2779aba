/*
 * Draws the sign-in form: a phone field, a password field when the flow asks for one, help and
 * password links, and below them the way to register. Values, checks and the submit handler come
 * from the login object, so this component adds no state of its own. The dialog for the phone code
 * is mounted here too, outside the form, and reacts to the same flow. A submit may therefore lead
 * either onwards or to that dialog without this step deciding which.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { RegisterLink } from '@/components/molecules/RegisterLink';
import { welcomeLabelLength } from '@/config/constants/account';
import { views } from '@/config/routes/views';
import { LanguagePicker } from '@/content/components/LanguagePicker';
import { EntryField } from '@/features/codes/components/EntryField';
import { FormStep } from '@/features/codes/components/FormStep';
import { PasswordChoices } from '@/features/login/components/PasswordChoices';
import { PhoneNumberUpdate } from '@/features/login/components/PhoneNumberUpdate';
import { TroubleLogin } from '@/features/login/components/TroubleLogin';
import type { DefaultLogin } from '@/features/login/hooks/useDefaultLogin';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

/** Where most markets' users sign in. */
export function LoginVerifyStep({ login }: { login: DefaultLogin }) {
  // The three parts have separate tasks: flow says which fields and dialogs apply, form holds the
  // entered values, and phone brings the rule, hint and instructions for the number.
  const { flow, form, phone } = login;
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();

  // Runs after the first render, because the field must be registered with the form before it can
  // take the focus. It would run again, and pull the focus back to the phone number, if form
  // became another object.
  useEffect(() => form.setFocus('mobile'), [form]);

  // The keyboard's submit key belongs to the last field shown. Without a password that is the
  // phone field, which then submits the form; with a password the phone field gets no handler, and
  // the password field submits instead. Both the field and its links depend on the same flag, so
  // they appear and vanish together.
  return (
    <>
      <FormStep
        header={<Heading />}
        hasBorder={false}
        buttonTitle={texts.Authentication_authentication_button_label}
        buttonTestID="vw_login_btn"
        canSubmit={login.canSubmit}
        onSubmit={login.submit}
        testID="vw_login_step"
      >
        <View testID="vw_input_field_phone">
          <EntryField
            {...phone.field}
            form={form}
            name="mobile"
            check={phone.check}
            title={texts.Authentication_mobile_label}
            placeholder={texts.MobileVerify_placeHolder}
            subTitle={phone.hint}
            // A field that was left empty is wrong without a message: the hint takes its place.
            errorMessage={phone.hint}
            errorMessageStyle={!!phone.hint && styles.hint}
            onSubmitEditing={flow.asksForPassword ? undefined : login.submit}
            fsClass="fs-mask"
            testID="txt_input_field_phone"
          />
          {!!phone.instructions && (
            <Text testID="LW_instructions_label" style={styles.note}>
              {phone.instructions}
            </Text>
          )}
        </View>
        {flow.asksForPassword && (
          <View testID="vw_input_field_password">
            <EntryField
              {...login.password}
              form={form}
              name="password"
              check={login.checkPassword}
              onSubmitEditing={login.submit}
              title={texts.Authentication_password_label}
              placeholder={texts.Authentication_enter_password_label}
              secureTextEntry
              isSealed={login.isPasswordSealed}
              fsClass="fs-mask"
              testID="txt_login_field_password"
            />
          </View>
        )}
        <TroubleLogin isMigrationSite={flow.isMigrationSite} />
        {flow.asksForPassword && <PasswordChoices login={login} linkTestID="forgot_pwd_link" />}
      </FormStep>
      <RegisterLink
        title={texts.Authentication_new_to_portal_label}
        btnLinkTitle={texts.Authentication_register_now_button_label}
        onClick={() => RedirectToView(views.registration)}
      />
      <PhoneNumberUpdate flow={flow} />
    </>
  );
}

function Heading() {
  const { Translate: texts } = useTranslate();
  const title = texts.Authentication_top_bar_title;
  // The comparison is strict: with a limit of 10, a title of 9 characters shares a row with the
  // language picker, and one of 10 already gets the column. It is measured on the translated text,
  // so the layout can change with the language.
  const isShort = title.length < welcomeLabelLength;
  return (
    <>
      <View testID="vw_heading_container" style={isShort ? styles.row : styles.column}>
        <H6 testID="vw_login_title_container" style={styles.title}>
          {title}
        </H6>
        <View testID="sb_language_picker">
          <LanguagePicker titleStyle={styles.picker} />
        </View>
      </View>
      <WavyBorder style={styles.border} />
      <View testID="vw_h6_container">
        <Text testID="txt_h6_authentication_subtitle" style={styles.subTitle}>
          {texts.Authentication_top_bar_subTitle}
        </Text>
      </View>
    </>
  );
}
