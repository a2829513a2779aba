/*
 * Draws the form for adding a store, while useAddStore holds its values, rules, submission and
 * errors. The rules are spread into the two entry fields, so length, keyboard and checks come from
 * the market and not from this view. The button opens up once the hook reports the form valid, and
 * a refusal comes back as an error code that puts a popup over the form.
 */
import { View } from 'react-native';

import { ButtonRightArrow, FormScroll, H6, Loader, SafeView } from '@/components/atoms';
import { HelplineCard } from '@/components/molecules';
import { Header } from '@/components/organisms';
import { EntryField } from '@/features/codes/components/EntryField';
import { RefusalPopup } from '@/features/registration/components/RefusalPopup';
import { useAddStore } from '@/features/stores/hooks/useAddStore';
import { color } from '@/theme';

import { styles } from './styles';

/** Links a further store to the account, by its tax id and its customer number. */
export function AddStoreView({ isCustomerID }: { isCustomerID?: boolean }) {
  const {
    Translate: texts,
    form,
    rules,
    loading,
    isValid,
    submit,
    errorCode,
    closeFailure,
  } = useAddStore(isCustomerID);
  // Common to both fields and spread first, so a rule or prop given later wins. The form object is
  // shared, which leaves the name prop to tell the two values apart.
  const field = { form, fsClass: 'fs-mask', placeholderTextColor: color._Disable_Text } as const;

  // Popup and spinner are siblings of the scrolling form, so they do not move with it. The error
  // code is compared with undefined because a code such as 0 or an empty text would otherwise hide
  // the popup. The spinner's layer fills the screen but takes no touches itself. The button calls
  // submit through an arrow function, which keeps the press event out of its arguments.
  return (
    <SafeView testID="scv_registration_welcome" style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={texts.MyProfileView_add_new_store}
        headerTextStyle={styles.title}
      />
      <FormScroll contentContainerStyle={styles.content}>
        <View testID="vw_registration_welcome_h6_container">
          <H6 testID="vw_registration_welcome_subtitle_first_h6" style={styles.heading}>
            {texts.MyProfileView_add_new_store_details}
          </H6>
        </View>
        <View testID="vw_registration_welcome_input_field_id">
          <EntryField
            {...field}
            {...rules.personalId}
            name="personalId"
            testID="txt_input_field_id"
            title={texts.Authentication_registration_personal_id_label}
            placeholder={texts.Authentication_registration_personal_id_placeholder}
          />
        </View>
        <View testID="vw_registration_welcome_input_field_sap_number">
          <EntryField
            {...field}
            {...rules.sapNumber}
            name="sapNumber"
            testID="txt_login_field_sap_number"
            title={texts.Authentication_registration_sap_number_label}
            placeholder={texts.Authentication_registration_sap_number_placeholder}
          />
        </View>
        <View testID="vw_registration_welcome_step1_btn" style={styles.next}>
          <ButtonRightArrow
            title={texts.Authentication_next_step_button_label}
            onPress={() => submit()}
            disabled={!isValid}
            hideShadow={!isValid}
            touchableOpacityTestID="vw_registration_welcome_step1_btn_inner"
          />
        </View>
        <View testID="vw_helpline" style={styles.help}>
          <HelplineCard containerStyle={styles.helpline} />
        </View>
      </FormScroll>
      {errorCode !== undefined && <RefusalPopup testID="vw_login_failure" code={errorCode} onClose={closeFailure} />}
      {loading && (
        <View pointerEvents="none" style={styles.spinner}>
          <Loader loading withModal={false} />
        </View>
      )}
    </SafeView>
  );
}
