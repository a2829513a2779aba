/*
 * Draws the profile form: the editable entries first, then a password box if the user has one,
 * then the phone number. `useEditProfile` supplies the list of fields, the form and the rules, and
 * this component turns each field into an `EntryField` checked by `profileFault`. Password and
 * phone are never part of the form: they are read-only boxes, each with a link that leads to the
 * place where it is changed. Flags for the market decide on the email's label, note and link.
 */
import { View } from 'react-native';

import { LinkButton } from '@/components/atoms/LinkButton';
import { Text } from '@/components/atoms/Text';
import { InputField } from '@/components/molecules/InputField';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { EditProfile } from '@/features/account/hooks/useEditProfile';
import { profileFault } from '@/features/account/profile/profileFields';
import { EntryField } from '@/features/codes/components/EntryField';
import { userPassword } from '@/features/session/account/customer';

import { styles } from './styles';

/**
 * Passed as `length` to the form's entries and to the phone box; the password box gets none.
 */
const longest = 50;

/**
 * Maps a form name to the ending of its test ids: `secondLastName` gives
 * `txt_input_field_second_last_name`. A field that `profile.fields` may hold needs an entry here,
 * or its id ends in `undefined`.
 */
const ids = { name: 'name', surname: 'surname', secondLastName: 'second_last_name', email: 'email' };

/**
 * The box and the link inside it have separate test ids, so a test can find either one.
 */
function FieldLink({ title, onPress, id, boxId }: { title: string; onPress: () => void; id: string; boxId: string }) {
  return (
    <View testID={boxId}>
      <LinkButton btnLinkTitle={title} onPress={onPress} viewStyle={styles.link} testID={id} />
    </View>
  );
}

/** What the user can change here, and what only a screen of its own changes. */
export function ProfileFields({ profile }: { profile: EditProfile }) {
  const { texts, form, rules } = profile;
  // `changeEmailEnabled` governs only the link below the email; whether the box itself can be
  // edited comes from the field's own `isReadOnly`.
  const { isMexico, changeEmailEnabled } = useLocalFeatureFlag();
  // The email counts as optional outside Mexico, and its label says so in brackets. This is only
  // the label; the actual check is `profileFault` with `rules`.
  const titles = {
    name: texts.Profile_name_label,
    surname: texts.Profile_surname_label,
    secondLastName: texts.Profile_second_last_name_label,
    email: isMexico
      ? texts.Profile_email_label
      : `${texts.Profile_email_label} (${texts.Profile_email_label_optional})`,
  };

  return (
    <>
      {profile.fields.map(field => {
        // Email gets its own keyboard and no forced capitals, where the names start each word with
        // one. The link and the note hang on it too.
        const isEmail = field.name === 'email';
        // The check closes over this `field`, so each entry is judged by its own settings although
        // they all share one form.
        return (
          <View key={field.name} testID={`vw_input_field_${ids[field.name]}`} fsClass="fs-mask">
            <EntryField
              form={form}
              name={field.name}
              check={value => profileFault(field, value, rules)}
              title={titles[field.name]}
              readOnly={field.isReadOnly}
              mainContainerStyle={field.isReadOnly && styles.shown}
              length={longest}
              keyboardType={isEmail ? 'email-address' : 'default'}
              autoCapitalize={isEmail ? undefined : 'words'}
              fsClass="fs-mask"
              testID={`txt_input_field_${ids[field.name]}`}
            />
            {isEmail && changeEmailEnabled && (
              <FieldLink
                title="Change email"
                onPress={profile.onClickChangeEmail}
                id="change_email_btn"
                boxId="vw_change_email"
              />
            )}
            {isEmail && isMexico && <Text style={styles.note}>{texts.Profile_email_info_message}</Text>}
          </View>
        );
      })}
      {profile.hasPassword && (
        <View testID="vw_input_field_password" fsClass="fs-mask">
          <InputField
            title={texts.Profile_password_label}
            value={userPassword}
            secureTextEntry
            readOnly
            mainContainerStyle={styles.shown}
            testID="txt_login_field_password"
          />
          <FieldLink
            title={texts.Profile_change_password}
            onPress={profile.redirectToResetPassword}
            id="reset_password_btn"
            boxId="vw_forgot_password"
          />
        </View>
      )}
      <View testID="vw_input_field_phone" fsClass="fs-mask">
        <InputField
          title={texts.Profile_phone_number_label}
          value={profile.mobile}
          keyboardType="phone-pad"
          length={longest}
          readOnly
          mainContainerStyle={styles.shown}
          testID="txt_input_field_phone"
        />
        <FieldLink
          title={texts.Profile_not_your_mobile_label}
          onPress={profile.handleNotYourPhone}
          id="forgot_password_btn"
          boxId="vw_forgot_password"
        />
      </View>
    </>
  );
}
