/*
 * Renders a form step with two fields and hands their values to the caller's onSubmit. The local
 * check of the tax id serves both the field's message and the submit button. A refusal after
 * submitting comes back through two flags from the caller, which become marks on the fields. The
 * step itself sends nothing.
 */
import { FastImage } from '@/components/atoms/FastImage';
import { ControlledInputField } from '@/components/molecules/InputField';
import { AppImagesId } from '@/config/constants/images';
import { numberHyphenRegex } from '@/config/fields/validation';
import { FormStep } from '@/features/codes/components/FormStep';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { MyCustomerIdBottomSheet } from '@/features/registration/components/MyCustomerIdBottomSheet';
import { useCheckedForm } from '@/features/registration/hooks/useCheckedForm';
import { InlineHelp } from '@/features/support/components/InlineHelp';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { useAppSelector } from '@/state/hooks';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * The keys double as the names of the two inputs and of the marks, so renaming one means renaming
 * all three.
 */
interface Values {
  rut: string;
  customerId: string;
}

/**
 * The flags report how an earlier submit ended; this step reads them but can't reset them.
 */
interface ChileCustomerIdStepViewProps {
  onSubmit: (values: Values) => void;
  showCodeFailure: boolean;
  isUserAlreadyRegsitered: boolean;
}

/** Its check digit is the back end's to judge. */
const isRut = (text: string) => numberHyphenRegex.test(text) && text.length >= 7;

/** Chile's first step: the national tax id and the customer id. */
export function ChileCustomerIdStepView({
  onSubmit,
  showCodeFailure,
  isUserAlreadyRegsitered,
}: ChileCustomerIdStepViewProps) {
  const { Translate: texts } = useTranslate();
  // May be missing, in which case the help sheet opens with its texts alone.
  const picture = useAppImage().getAppImagesById(AppImagesId.BottomSheetImage);
  // This is the app's global flag, so loading started elsewhere blocks the button too.
  const loading = useAppSelector(state => state.global.loading);

  // A text is picked even when neither flag is set, which does no harm because the marks are
  // undefined then. If both flags are set, the code failure wins.
  const refusal = showCodeFailure
    ? texts.ChileCustomerIdStepView_rut_or_customer_id_incorrect_error
    : texts.ChileCustomerIdStepView_user_already_registered_error;
  const { form, isComplete, submit } = useCheckedForm<Values>({
    mode: 'onChange',
    defaultValues: { rut: '', customerId: '' },
    // Uses the same isRut as the field's own rule, so the button and the message can't disagree.
    // '123-4' has five characters and fails the minimum of seven, whatever the pattern says.
    isRight: ({ rut, customerId }) => isRut(rut) && customerId !== '',
    marks:
      showCodeFailure || isUserAlreadyRegsitered
        ? [
            ['rut', ''],
            ['customerId', refusal],
          ]
        : undefined,
    onSubmit,
  });

  // Complete fields alone don't enable the button: it stays off while loading, which keeps a
  // second submit from starting meanwhile.
  return (
    <FormStep
      header={<ChileRegistrationStepTitle subTitleText={texts.ChileRegistrationView_rut} stepNum={1} />}
      buttonTitle={texts.ChileCustomerIdStepView_next_btn}
      buttonTestID="next-step-button"
      canSubmit={isComplete && !loading}
      onSubmit={submit}
    >
      <ControlledInputField
        control={form.control}
        name="rut"
        rules={{
          required: texts.ChileCustomerIdStepView_rut_input_field_required_error,
          // Gives true for a valid entry and otherwise the text to show, so the message has to be
          // a non-empty string to count as an error.
          validate: rut => isRut(rut) || texts.ChileCustomerIdStepView_rut_input_field_incorrect_error,
        }}
        title={texts.ChileCustomerIdStepView_rut_input_field_title}
        placeholder={texts.ChileCustomerIdStepView_rut_input_field_label}
        placeholderTextColor={color._Disable_Text}
        autoCapitalize="characters"
        length={11}
        fsClass="fs-mask"
        testID="rut-input-field"
      />
      <ControlledInputField
        control={form.control}
        name="customerId"
        rules={{ required: texts.ChileCustomerIdStepView_customer_id_required_error }}
        title={texts.ChileCustomerIdStepView_customer_id_input_field_title}
        placeholder={texts.ChileCustomerIdStepView_customer_id_input_field_placeholder}
        placeholderTextColor={color._Disable_Text}
        keyboardType="numeric"
        length={10}
        fsClass="fs-mask"
        testID="customer-id-field-input-field"
      />
      <MyCustomerIdBottomSheet
        link={texts.ChileCustomerIdStepView_secondary_link_text}
        title={texts.ChileCustomerIdStepView_secondary_link_text}
        subTitle={texts.ChileCustomerIdStepView_bottomsheet_subtitle_text}
        testID="chile-bottom-sheet"
      >
        {!!picture && <FastImage imagePath={picture} resizeMode="contain" imageWrapperStyle={styles.picture} />}
      </MyCustomerIdBottomSheet>
      <InlineHelp shouldShowHelpIcon testID="help-bottom-sheet" />
    </FormStep>
  );
}
