/*
 * Picks the form for the flow's current step and turns what the user submits into events of that
 * flow. The forms don't choose the next step; they send their values, the flow changes its step,
 * and the next render shows another form. Feature tables and the flow's own settings decide
 * between variants of a step, so markets with different forms still feed the same events.
 */
import { UserDetail, UserVerification, UserVerificationWithPhoneNumber } from '@/components/organisms';
import { RegistrationSteps } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { OTPFlowType } from '@/config/constants/account';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { EmailVerify } from '@/features/codes/components/EmailVerify';
import { MobileVerify } from '@/features/codes/components/MobileVerify';
import { CreatePassword } from '@/features/passwords/components/CreatePassword';
import { ChileCustomerIdStepView } from '@/features/registration/components/ChileCustomerIdStepView';
import { ChileRegistrationStepTitle } from '@/features/registration/components/ChileRegistrationStepTitle';
import { ChoosePasswordStep } from '@/features/registration/components/ChoosePasswordStep';
import { hasNewLayout } from '@/features/registration/forms/layout';
import type { RegistrationFlow } from '@/features/registration/hooks/useRegistration';
import { useEnv, useTranslate } from '@/hooks';

export function Step({ flow }: { flow: RegistrationFlow }) {
  const { API_SITE_ID } = useEnv();
  const { Translate: texts } = useTranslate();

  // There is no default, so a new step needs its own case here to be shown.
  switch (flow.registrationStep) {
    case RegistrationSteps.WelcomeStep:
      // Both variants lead to the same event. The first one asks for a RUT and a customer id,
      // which travel as personalId and sapNumber, so the flow needs no special case for this form.
      return addFeatureForCountry(keysForFeatureAddition.isRutCustomerIdFirstStep, API_SITE_ID) ? (
        <ChileCustomerIdStepView
          onSubmit={({ rut, customerId }) =>
            flow.send({ type: 'identityEntered', values: { personalId: rut, sapNumber: customerId } })
          }
          showCodeFailure={flow.failureCode !== undefined}
          isUserAlreadyRegsitered={flow.isUserAlreadyRegistered}
        />
      ) : (
        <UserVerification flow={flow} />
      );
    // Where the phone comes first, this step asks for id and number together; otherwise the
    // identity is already known and the phone alone is missing.
    case RegistrationSteps.MobileVerifyStep:
      return flow.isPhoneFirst ? <UserVerificationWithPhoneNumber flow={flow} /> : <PhoneStep flow={flow} />;
    // The dialog's properties come from the flow, and only the typed address is sent back as an
    // event of its own.
    case RegistrationSteps.EmailVerificationStep:
      return (
        <EmailVerify
          {...flow.mailDialog}
          OTPFlowType={OTPFlowType.Registration}
          onEmailVerification={({ email }) => flow.send({ type: 'mailEntered', email })}
        />
      );
    case RegistrationSteps.UserDetailsStep:
      return <UserDetail flow={flow} />;
    case RegistrationSteps.CreatePasswordStep:
      // Both forms receive the same passwordForm, so the answer to a refused password reaches
      // either of them in the same way. Only the heading and the step's number differ.
      return addFeatureForCountry(keysForFeatureAddition.showNewChoosePasswordLayout, API_SITE_ID) ? (
        <ChoosePasswordStep
          {...flow.passwordForm}
          subTitleText={texts.ChileRegistrationView_choose_password_header_subtitle}
          stepNum={4}
        />
      ) : (
        <CreatePassword {...flow.passwordForm} />
      );
  }
}

/**
 * A component of its own, so that its hooks run only while the phone is asked for and are not
 * called conditionally inside the switch.
 */
function PhoneStep({ flow: { phoneDialog, failureCode, send } }: { flow: RegistrationFlow }) {
  const { isChile, noOtpTypeForValidation } = useLocalFeatureFlag();
  const { Translate: texts } = useTranslate();
  const isNewLayout = hasNewLayout();
  // Any failure code marks the number as invalid, but only this one also brings the text about a
  // wrong phone number; for the others the text stays undefined.
  const isUnknown = failureCode === responseStatus.ERP_CUSTOMER_PROFILE_NOT_EXIST_PHONE_114;
  return (
    <MobileVerify
      {...phoneDialog}
      OTPFlowType={noOtpTypeForValidation ? undefined : OTPFlowType.Registration}
      title={texts.MobileVerify_header}
      header={
        isNewLayout && <ChileRegistrationStepTitle subTitleText={texts.ChileRegistrationView_phone} stepNum={2} />
      }
      inputTitle={isChile ? texts.Profile_phone_number_label : undefined}
      isInfoMessageShow={isNewLayout}
      onMobileVerification={({ phone }) => send({ type: 'phoneEntered', phone })}
      invalidPhoneNumber={failureCode !== undefined}
      phoneErrorMsg={isUnknown ? texts.MobileVerify_wrong_phone_number : undefined}
    />
  );
}
