/*
 * Draws the first step of the Mexican form, while `useMexicoCustomerId` holds the form, the lookup
 * and its outcome. Submitting goes to the hook, whose answer comes back in one of two ways: a
 * `refusal` opens the failure popup, and a `store` with `showsStore` opens the address sheet. Both
 * are dismissed through the same `closePopup`, and the wizard moves on through `confirmStore`, not
 * through the form's own button.
 */
import { Icon } from '@/components/atoms/Icon';
import { ControlledInputField } from '@/components/molecules/InputField';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { FormStep } from '@/features/codes/components/FormStep';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { MyCustomerIdBottomSheet } from '@/features/registration/components/MyCustomerIdBottomSheet';
import { useMexicoCustomerId } from '@/features/registration/hooks/useMexicoCustomerId';
import type { Wizard } from '@/features/registration/hooks/useMexicoRegistration';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { MexicoStoreAddressModal } from './MexicoStoreAddressModal';
import { SampleTicket } from './SampleTicket';

/** Finds the store, and has the user confirm it. */
export function MexicoCustomerIdStep({ wizard }: { wizard: Wizard }) {
  // `name` tells which contact field stands above the customer id: 'email' or 'phone' draws that
  // one, and other values draw neither. What is not picked out by name stays in `step`. A refusal
  // counts as soon as it is not undefined, so an empty text would still open the popup. The
  // address sheet is mounted once there is a store, but its visibility follows `showsStore`
  // separately.
  const { form, name, fields, store, closePopup, ...step } = useMexicoCustomerId(wizard);
  const { Translate: texts } = useTranslate();
  const { control } = form;
  return (
    <>
      <FormStep
        header={<ChileRegistrationStepTitle subTitleText={step.subTitle} stepNum={1} />}
        buttonTitle={texts.MexicoRegistrationView_next_step_button}
        buttonTestID="next-step-button"
        canSubmit={step.canSubmit}
        onSubmit={step.submit}
      >
        {name === 'email' && (
          <ControlledInputField {...fields.email} control={control} name="email" length={256} testID="email-field" />
        )}
        {name === 'phone' && (
          <ControlledInputField {...fields.phone} control={control} name="phone" testID="phone-number-field" />
        )}
        <ControlledInputField
          control={control}
          name="customerId"
          rules={{ required: texts.MexicoRegistrationView_input_customer_id_message_required }}
          title={texts.MexicoRegistrationView_input_customer_id_label}
          placeholder={texts.MexicoRegistrationView_input_customer_id_placeholder}
          keyboardType="numeric"
          length={10}
          fsClass="fs-mask"
          testID="customer-id-field"
        />
        <MyCustomerIdBottomSheet
          link={texts.MexicoRegistrationView_my_customer_id_link}
          title={texts.MexicoRegistrationView_my_customer_id_modal_title}
          subTitle={texts.MexicoRegistrationView_my_customer_id_modal_subtitle}
          testID="my-customer-id"
        >
          <SampleTicket />
        </MyCustomerIdBottomSheet>
      </FormStep>
      <FailureModal
        show={step.refusal !== undefined}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        title={texts.MexicoRegistrationView_message_not_recognized_customer_title}
        description={step.refusal}
        secondaryButtonText={texts.MexicoRegistrationView_message_try_again_button}
        secondaryButtonPress={closePopup}
        onClose={closePopup}
        testID="failure-modal"
      />
      {store && (
        <MexicoStoreAddressModal
          store={store}
          isVisible={step.showsStore}
          onClose={closePopup}
          onConfirm={step.confirmStore}
        />
      )}
    </>
  );
}
