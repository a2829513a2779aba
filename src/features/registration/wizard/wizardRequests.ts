import { MexicoRegistrationStep, OtpTypes, RegistrationTypes, SignInOption } from '@/config/codes/loginVocabulary';
import type { ValidateUserProfileRequest } from '@/features/session/types';

import type { RegistrationData, WizardState } from './wizardFlow';

const getUserId = ({ signInOption, phone = '', email = '' }: RegistrationData, suffix: string) =>
  signInOption === SignInOption.PHONE ? phone + suffix : email;

/** Has a code sent when it is accepted. */
export function profileRequest(data: RegistrationData, suffix: string): ValidateUserProfileRequest {
  const user = { erpID: data.customerId, userId: getUserId(data, suffix) };
  switch (data.signInOption) {
    case SignInOption.GOOGLE:
      return { ...user, userIdType: RegistrationTypes.SSO, phoneNumber: data.phone };
    case SignInOption.EMAIL:
      return { ...user, userIdType: OtpTypes.EMAIL, email: data.email };
    default:
      return { ...user, userIdType: OtpTypes.PHONE, mobileNumber: data.phone };
  }
}

/** What the code dialog proves at this step, and with which requests. */
export function codeCheckOf({ registrationData: data, currentStep }: WizardState, suffix: string) {
  const { signInOption = SignInOption.PHONE } = data;
  const isByMail = signInOption === SignInOption.EMAIL;
  const userId = getUserId(data, suffix);
  const phone = isByMail && currentStep === MexicoRegistrationStep.CUSTOMER_ID ? undefined : data.phone;
  const registrationType = signInOption === SignInOption.GOOGLE ? RegistrationTypes.SSO : RegistrationTypes.NEW;
  return {
    /** Nothing while it is the mail address. */
    phone,
    /** No check of a profile has had this code sent. */
    shouldGenerateOtpCode: isByMail && currentStep === MexicoRegistrationStep.USER_INFO,
    sendRequest: { userIdType: signInOption, userId, alternativePhone: phone },
    verifyRequest: { userId, registrationType },
  };
}
