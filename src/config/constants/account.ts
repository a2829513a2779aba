/** The flow that a one-time code belongs to. */
export const OTPFlowType = {
  Registration: 'registration',
  PasswordReset: 'password_reset',
  Redemption: 'redemption',
} as const;

/** The rules of the password checklist. */
export const passwordCheckType = {
  Length: 1,
  UpperCase: 2,
  LowerCase: 3,
  Number: 4,
  SpecialCharacters: 5,
  Username: 6,
  Password: 7,
} as const;

export const constants = {
  Mobile: 'mobile',
  Web: 'web',
  pointsBreakdownFilterByYear: '2022',
  validateErrorPassword: 'ERROR_PASSWORD',
  Password: 'password',
  PhoneNumber: 'phoneNumber',
} as const;

/** The consent check boxes of the registration. */
export const ConsentType = {
  smsNotification: 'smsNotification',
  pushNotification: 'pushNotification',
  selectAll: 'selectAll',
} as const;

export const SocialSignInButtonIconType = {
  EMAIL: 'email',
  GOOGLE: 'google',
  PHONE: 'phone',
} as const;

/** States of an account's move to the new log-in. */
export const migrationStatus = {
  Ready: 'READY',
  Completed: 'COMPLETED',
} as const;

export const userIdType = {
  Phone: 'Phone',
} as const;

/** States of the ticket that validates a store's enrolment. */
export const JiraStatus = {
  Missing: 'Missing',
  In_Progress: 'In Progress',
  Done: 'Done',
  Cancel: 'Cancel',
} as const;

/** Help dialogs of the registration's customer id and invoice number. */
export const ModalName = {
  CustomerIDModal: 'CustomerIDModal',
  InvoiceIDModal: 'InvoiceIDModal',
} as const;

/** A 401 answer to this request ends the session, also where a remembered password could renew it. */
export const IgnoreAPIAt401ForRememberMe = {
  Account: 'account',
} as const;

/** Where a navigation came from. */
export const RedirectFrom = {
  Login: 'Login',
  Splash: 'Splash',
  Onboarding: 'Onboarding',
  TermsConditions: 'TermsConditions',
  PushNotification: 'PushNotification',
  NotificationCenter: 'NotificationCenter',
} as const;

/** Ticket states as the support service reports them. */
export const CustomerSupportStatus = {
  OPEN: 'Abierto',
  CLOSE: 'Cerrado',
} as const;

/** A welcome header title shorter than this keeps its right margin. */
export const welcomeLabelLength = 14;

/** A bottom tab's label longer than this is too long for the bar. */
export const bottomLabelLength = 10;

export const maxFeedbackLength = 1000;

export const formTranslationKeys = {
  RegistrationViewFirstName: 'registrationView_first_name',
  RegistrationViewFirstNamePlaceholder: 'registrationView_registration_store_first_name_placeholder',
  NameEmptyError: 'Profile_empty_name_error',
  RegistrationViewSurName: 'registrationView_registration_store_surname_label',
  RegistrationViewSurNamePlaceholder: 'registrationView_registration_store_surname_placeholder',
  SecondLastNameField_Label: 'MexicoRegistrationView_input_second_last_name_label',
  SecondLastNameField_Placeholder: 'MexicoRegistrationView_input_second_last_name_placeholder',
  SecondLastNameField_RequiredMessage: 'MexicoRegistrationView_input_second_last_name_message_required',
  SurNameEmptyError: 'Profile_empty_surname_error',
  EmailOptionalLabel: 'Authentication_email_optional_label',
  EmailPlaceholder: 'Authentication_enter_email_label',
  InvalidEmailError: 'Authentication_invalid_email',
  Empty_email_error: 'Authentication_empty_email',
} as const;
