/** Steps of the log-in screen. */
export const LoginSteps = {
  LoginVerificationStep: 1,
  EmailVerificationStep: 2,
  TermsConditionsVerificationStep: 3,
  CreatePasswordStep: 4,
} as const;

/** How the user signs in; Google stands for the browser sign-in. */
export const LoginType = { Phone: 1, Email: 2, Google: 3 } as const;

/** The channel of a one-time code, and the kind of a user id. */
export const OtpTypes = { PHONE: 'Phone', EMAIL: 'Email' } as const;

/** The ways to sign up in Mexico. */
export const SignInOption = { PHONE: 'Phone', EMAIL: 'Email', GOOGLE: 'Google' } as const;

/** For whom a profile is checked: a new user, one who exists already, one who came through the browser sign-in. */
export const RegistrationTypes = { NEW: 'New', UPDATE: 'Update', SSO: 'SSO' } as const;

export const RegistrationSteps = {
  WelcomeStep: 1,
  MobileVerifyStep: 2,
  EmailVerificationStep: 3,
  UserDetailsStep: 4,
  CreatePasswordStep: 5,
} as const;

/** What a registration step is called in the "screen_view" events; any other step is "registration". */
export const RegistrationStepScreenNames: Readonly<Record<number, string | undefined>> = {
  [RegistrationSteps.WelcomeStep]: 'registration_credentials_screen',
  [RegistrationSteps.MobileVerifyStep]: 'registration_phone_number_screen',
  [RegistrationSteps.EmailVerificationStep]: 'registration_otp_phone_number_verification_screen',
  [RegistrationSteps.UserDetailsStep]: 'registration_user_details_screen',
  [RegistrationSteps.CreatePasswordStep]: 'registration_password_creation_screen',
};

export const MexicoRegistrationStep = {
  WELCOME: 'welcome',
  CUSTOMER_ID: 'customerId',
  USER_INFO: 'userInfo',
  CHOOSE_PASSWORD: 'choosePassword',
} as const;

export const ForgotPasswordSteps = { MobileVerifyStep: 1, EmailVerificationStep: 2 } as const;

/** Steps of the number change on the account screens. */
export const PhoneNumberUpdateSteps = { MobileVerifyStep: 1, EmailVerificationStep: 2, CreatePasswordStep: 3 } as const;

/** From where the code dialog was opened. */
export const OtpVerificationFromTypes = {
  RegistrationVerifyMobile: 'Registration.VerifyMobile',
  RegistrationVerifyEmail: 'Registration.VerifyEmail',
} as const;

/** The resend at which the code dialog gives way to the help with codes that do not arrive. */
export const ResentCodeTimer = { FOURTH_ATTEMPT: 4 } as const;
