/*
 * Lets the user pick the format of a payment card and, for a digital one, enter the holder's ID
 * number and date of birth. The chosen format and the form both belong to the caller: a press only
 * reports the format, and the fields appear once it comes back as visaRewardType. Values and
 * errors live in the form passed in, so the caller can validate and submit them.
 */
import { type UseFormReturn, useController } from 'react-hook-form';
import { View } from 'react-native';

import { Divider } from '@/components/atoms/Divider';
import { DatePicker } from '@/components/organisms/DatePicker';
import { VisaRewardType } from '@/config/codes/rewardTypes';
import { withoutSigns } from '@/config/fields/fieldRules';
import { EntryField } from '@/features/codes/components/EntryField';
import { Subheading } from '@/features/rewardOrders/components/Subheading';
import { cardIdFault } from '@/features/rewardOrders/order/gates';
import type { CardFormat, CardHolder } from '@/features/rewardOrders/types';
import { VendorCard } from '@/features/rewards/components/VendorCard';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { color } from '@/theme';
import { joinTexts } from '@/translations/joinTexts';

import { styles } from './styles';

interface RewardTypeSelectionProps {
  /**
   * Undefined while nothing is chosen: neither card is then selected and no holder fields are
   * shown.
   */
  visaRewardType: CardFormat | undefined;
  onPressRewardFormat: (format: CardFormat) => void;
  /**
   * Must be one form object kept across renders, since it holds what was typed and which errors
   * are shown.
   */
  form: UseFormReturn<CardHolder>;
  /**
   * Has an effect only with the digital format, because the divider closes the holder's fields.
   */
  enableFooterSeparator: boolean;
}

/** Whether a payment card is digital or made of plastic. */
export function RewardTypeSelection({
  visaRewardType,
  onPressRewardFormat,
  form,
  enableFooterSeparator,
}: RewardTypeSelectionProps) {
  const { PlaceRewardOrderViewTranslation: texts } = useTranslate();
  // Builds both cards the same way, so selection is always a comparison with visaRewardType and
  // the two can never be selected together.
  const choice = (format: CardFormat, text: string) => (
    <VendorCard
      text={text}
      isSelected={visaRewardType === format}
      onPress={() => onPressRewardFormat(format)}
      style={styles.choice}
    />
  );
  return (
    <View testID="ros_reward_place_Reward_Type_Selection">
      <Subheading testID="reward_type_heading">{texts.RewardOrderSummary_pick_reward_format}</Subheading>
      <View style={styles.choices}>
        {choice(VisaRewardType.digital, texts.RewardOrderSummary_digital_format)}
        {choice(VisaRewardType.physical, texts.RewardOrderSummary_physical_format)}
      </View>
      <Divider />
      {visaRewardType === VisaRewardType.digital && (
        <>
          <HolderFields form={form} />
          {enableFooterSeparator && <Divider />}
        </>
      )}
    </View>
  );
}

/**
 * A component of its own because useController is a hook and cannot be called conditionally. The
 * rule for DOB is therefore registered only when the digital format is rendered, and a plastic
 * card does not ask for it.
 */
function HolderFields({ form }: Pick<RewardTypeSelectionProps, 'form'>) {
  const { PlaceRewardOrderViewTranslation: texts, CalendarTranslation } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  // The calendar is no text input that can be registered directly, so the controller supplies its
  // value, its error and the change handler.
  const birth = useController({ control: form.control, name: 'DOB', rules: { required: messages.dobRequired } });
  return (
    <View style={styles.fields}>
      <EntryField
        form={form}
        name="IDNumber"
        check={id => cardIdFault(id, messages)}
        title={texts.RewardOrderSummary_id_number_title}
        placeholder={texts.RewardOrderSummary_id_number_placeholder}
        placeholderTextColor={color._Disable_Text}
        autoCapitalize="characters"
        clean={withoutSigns}
        length={9}
        fsClass="fs-mask"
        testID="txt_input_field_id"
        accessibilityId="txt_input_field_id"
      />
      <DatePicker
        type={DatePicker.Types.SINGLE}
        title={texts.RewardOrderSummary_Date_of_birth}
        modalTitle={texts.RewardOrderSummary_select_date_of_birth}
        placeholder={texts.RewardOrderSummary_DD_MM_YYYY}
        translate={joinTexts(texts, CalendarTranslation)}
        dateObject={{ start: birth.field.value, end: birth.field.value }}
        onChange={start => {
          // The value must be set before the check runs, or the required rule would still see the
          // old one. The explicit trigger is needed because no blur is reported for this field, so
          // a form in onTouched mode would not validate the pick by itself before a submit.
          birth.field.onChange(start);
          form.trigger('DOB');
        }}
        isError={birth.fieldState.invalid}
        errorMessage={birth.fieldState.error?.message}
        onErrorIconClick={() => form.resetField('DOB')}
        fsClass="fs-mask"
        testID="txt_input_field_id_DOB"
      />
    </View>
  );
}
