/*
 * Draws the form in which the beneficiary of a reward order is added or edited, down to the
 * consent to the terms. useRewardBeneficiary supplies the form, the checks, the ID types and the
 * handlers, and the fields share that one form object, so the view keeps no values of its own.
 * Saving goes to handleSaveDetails, and the dialog for the code is fed by codeDialog from the same
 * hook.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { CheckBox, Icon } from '@/components/atoms';
import { Banner } from '@/components/molecules';
import { OTPVerifyModal } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ProfileScreen } from '@/features/account/components/ProfileScreen';
import { EntryField } from '@/features/codes/components/EntryField';
import { DropdownField } from '@/features/rewardOrders/components/DropdownField';
import { SectionTitle } from '@/features/rewardOrders/components/SectionTitle';
import { SubmitButton } from '@/features/rewardOrders/components/SubmitButton';
import { useRewardBeneficiary } from '@/features/rewardOrders/hooks/cash/useRewardBeneficiary';
import { useTranslate, useValidation } from '@/hooks';
import { useFieldRef } from '@/hooks/forms/useFieldRef';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * Stands outside the view so that its identity stays the same between renders. Created inside, it
 * would be a new component type each time, and React would remount the icon.
 */
const Warning = () => <Icon type={Icon.Types.AntDesign} name="warning" color={color._DA291C} />;

export function RewardBeneficiaryView() {
  // isEdit changes only the wording in this view, the title and the label of the save button. The
  // hook is called without it.
  const { isEdit } = useRoute<RouteProp<RouteParameters, 'RewardBeneficiaryView'>>().params;
  // form and checks are taken out because the fields need them one by one; the rest, such as
  // codeDialog and phoneLength, stays together in beneficiary.
  const { form, checks, ...beneficiary } = useRewardBeneficiary();
  const { RewardsViewTranslation: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  // The checkbox is tied to the form by hand, with onPress writing the opposite of the current
  // value. Under required, react-hook-form refuses false as well as undefined, so the form does
  // not validate until the box is ticked.
  const terms = useController({ control: form.control, name: 'termConditions', rules: { required: true } });
  // The ref ends up on the View around the checkbox, as CheckBox itself is given none.
  const termsRef = useFieldRef(terms.field.ref);

  // The banner follows fieldState.invalid, so it appears once validation has left an error on
  // termConditions, not merely because the box is still empty.
  return (
    <ProfileScreen
      title={isEdit ? texts.Reward_Beneficiary_Edit_Page_Title : texts.Reward_Beneficiary_Page_Title}
      popups={<OTPVerifyModal {...beneficiary.codeDialog} />}
      testID="vw_reward_beneficiary_container"
    >
      <View style={styles.form}>
        <SectionTitle
          title={texts.Reward_Beneficiary_Heading_Label}
          subTitle={texts.Reward_Beneficiary_Sub_Heading_Label}
        />
        <EntryField
          form={form}
          name="mobile"
          check={checks.mobile}
          title={texts.Reward_Beneficiary_Phone_Number_Label}
          subTitle={texts.Reward_Beneficiary_Phone_Number_Sub_Heading_Title}
          placeholder={texts.Reward_Beneficiary_Phone_Number_Place_Holder_Label}
          keyboardType="phone-pad"
          length={beneficiary.phoneLength}
          fsClass="fs-mask"
          testID="txt_beneficiary_mobile"
        />
        <EntryField
          form={form}
          name="name"
          check={checks.name}
          title={texts.Reward_Beneficiary_Name_Label}
          placeholder={texts.Reward_Beneficiary_Name_Place_Holder_Label}
          length={50}
          fsClass="fs-mask"
          testID="txt_beneficiary_name"
        />
        <DropdownField
          form={form}
          name="IDtype"
          title={texts.Reward_Beneficiary_Id_Type_Label}
          placeholder={texts.Reward_Beneficiary_Id_Type_Place_Holder_Label}
          required={messages.Reward_Beneficiary_ID_Type_Validation_Msg}
          options={beneficiary.beneficiaryIDTypes}
          testID="dropdown_beneficiary_id_type"
        />
        <EntryField
          form={form}
          name="taxID"
          check={checks.taxID}
          title={texts.Reward_Beneficiary_Tax_Id_Number_Label}
          placeholder={texts.Reward_Beneficiary_Tax_Id_Number_Place_Holder_Label}
          keyboardType="phone-pad"
          length={50}
          fsClass="fs-mask"
          testID="txt_beneficiary_tax_id"
        />
        <View ref={termsRef}>
          <CheckBox
            value={terms.field.value}
            onPress={() => terms.field.onChange(!terms.field.value)}
            title={texts.Reward_Beneficiary_Terms_Condition_Title_First}
            subTitle={texts.Reward_Beneficiary_Terms_Condition_Title_Second}
            onSubtitlePress={beneficiary.handleTermAndConditionNavigation}
            testID="checkbox_beneficiary_terms"
          />
        </View>
        {terms.fieldState.invalid && (
          <Banner
            Icon={Warning}
            title={messages.Reward_Beneficiary_Terms_And_Condition_Validation_Msg}
            bannerContainerStyle={styles.warning}
          />
        )}
        <View style={styles.save}>
          <SubmitButton
            title={isEdit ? texts.Reward_Beneficiary_Save_Label : texts.Reward_Beneficiary_Add_New_Beneficiary_Label}
            onPress={beneficiary.handleSaveDetails}
            testID="btn_save_beneficiary"
          />
        </View>
      </View>
    </ProfileScreen>
  );
}
