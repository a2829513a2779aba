/*
 * Renders the upper part of the cash order summary, where the user settles which phone number or
 * beneficiary receives the reward. What it shows comes from the CashOrderScreen props, and presses
 * go back through their callbacks, so no state is kept here. isOtherChosen drives the selection:
 * false marks the user's own card, true marks the card of the beneficiary or the alternate number.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { ChoosePhoneNumberCard } from '@/components/molecules';
import { Phone_TYPE } from '@/config/codes/rewardVocabulary';
import { AddButton } from '@/features/rewardOrders/components/AddButton';
import { SectionTitle } from '@/features/rewardOrders/components/SectionTitle';
import { StepIndicatorView } from '@/features/rewardOrders/components/StepIndicatorView';
import { Subheading } from '@/features/rewardOrders/components/Subheading';
import type { CashOrderScreen } from '@/features/rewardOrders/hooks/cash/useRewardOrderSummary';
import { useTranslate } from '@/hooks';

import { styles } from './styles';

/** All that stands above the vendors. */
export function Recipients({
  hasSteps,
  beneficiary,
  alternateNumber,
  ...cash
}: CashOrderScreen & { hasSteps: boolean }) {
  const { Translate, RewardsViewTranslation: texts } = useTranslate();
  // Spread first into both the beneficiary's card and the alternate number's card, which then add
  // their own texts and edit handlers. The two share one selection, since isOtherChosen does not
  // tell them apart.
  const otherCard = {
    isSelected: cash.isOtherChosen,
    // A beneficiary is chosen with the same type as an alternate number; only the user's own card
    // sends DEFAULTPHONENUMBER.
    onPress: () => cash.changeSelectedPhoneNumber(Phone_TYPE.ALTERNATEPHONENUMBER),
    showEditButton: true,
  };
  // The handlers serve both adding and editing: the add buttons pass false, while the alternate
  // number's edit button passes true. The beneficiary's card receives its handler unwrapped and
  // supplies the argument itself. The !! before alternateNumber makes the condition a plain
  // boolean, so an empty value gives neither a card nor a stray string among the View's children.
  return (
    <View {...identified('vw_reward_order_summary_inner_container')} style={styles.recipients}>
      {hasSteps && <StepIndicatorView testID="vw_Rewards_Step_Indicator_View" />}
      <SectionTitle
        title={Translate.RewardOrderSummary_delivery_information}
        testID="vw_wavy_border_container_title"
        titleTestID="vw_title_wavy_border_title"
      />
      <Subheading testID="text_choose_phone_number_heading">
        {Translate.RewardOrderSummary_choose_phone_number}
      </Subheading>
      <ChoosePhoneNumberCard
        heading={Translate.RewardOrderSummary_use_my_phone_number}
        subHeading={cash.userPhone}
        isSelected={!cash.isOtherChosen}
        onPress={() => cash.changeSelectedPhoneNumber(Phone_TYPE.DEFAULTPHONENUMBER)}
      />
      {cash.canAddNumber && (
        <>
          <Subheading testID="text_add_a_new_phone_number_heading">
            {Translate.RewardOrderSummary_add_a_new_phone_number}
          </Subheading>
          <AddButton
            onPress={() => cash.handleShowAlternateNumber(false)}
            testID="RewardOrderAlternateNumber_right_arrow_button"
          />
        </>
      )}
      {cash.canAddBeneficiary && (
        <View {...identified('vw_reward_order_alternative_beneficiary_container')}>
          <AddButton
            title={texts.Reward_Beneficiary_Add_New_Beneficiary_Label}
            onPress={() => cash.handleShowAlternateBeneficiary(false)}
            testID="RewardOrderAlternateBeneficiary_right_arrow_button"
          />
        </View>
      )}
      {beneficiary && (
        <ChoosePhoneNumberCard
          {...otherCard}
          type={2}
          heading={`${beneficiary.beneficiaryName} ${texts.Reward_Beneficiary_Edit_Phone_Number_Title}`}
          subHeading={beneficiary.beneficiaryPhone}
          editBeneficiaryTitle={texts.Reward_Beneficiary_Edit_Title}
          updateDeleteBeneficiaryModal={cash.updateDeleteBeneficiaryModal}
          handleShowAlternateBeneficiary={cash.handleShowAlternateBeneficiary}
        />
      )}
      {!!alternateNumber && (
        <ChoosePhoneNumberCard
          {...otherCard}
          heading={Translate.RewardOrderSummary_alternatePhoneNumberTitle}
          subHeading={alternateNumber}
          EditButtonTitle={Translate.RewardOrderSummary_EditPhoneNumber_Header}
          handleShowEditAlternateNumber={() => cash.handleShowAlternateNumber(true)}
        />
      )}
      <View style={styles.vendorsHeading}>
        <Subheading testID="text_rewards_select_vendor_option_heading">
          {Translate.RewardOrderSummary_select_vendor_option}
        </Subheading>
      </View>
    </View>
  );
}
