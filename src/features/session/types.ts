import * as v from 'valibot';

import { idShape, listOf, recordOf } from '@/api/shapes';
import type { LoginType } from '@/config/codes/loginVocabulary';
import type { JiraStatus } from '@/config/constants/account';
import type { ValueOf } from '@/utils/values';

export interface Address {
  name?: string | null;
  addressLine1?: string | null;
  addressLine2?: string | null;
  buildingNumber?: string | number | null;
  province?: string | null;
  district?: string | null;
  state?: string | null;
  city?: string | null;
  country?: string | null;
}

/** A warehouse that serves a store. */
export interface StoreLocation {
  locationId: string;
  locationType: 'Internal' | 'External';
  accountCode?: string;
}

/** Another account of the same customer: who orders, who receives the goods, who gets the bill, who pays. */
interface RelatedStore {
  typeCode: string;
  erpId: string;
  /** A number as text. */
  gtmuId?: string;
}

/** One outlet of the signed-in user, as the account sends it. */
export interface Store {
  storeId: string;
  /** The registered name; in the store slice's `allStores` the name to show. */
  name?: string;
  nickName?: string | null;
  default?: boolean;
  taxId?: string;
  postalCode?: string;
  addresses?: Address | null;
  storeName?: string;
  companyName?: string;
  VATNumber?: string;
  province?: string;
  buildingNumber?: string;
  /** What the store may do: "CE", "DO" or "CEDO". */
  permissions?: string;
  /** "SNACK", "BEVERAGE", or both joined by a comma. */
  userCategoryType?: string;
  /** An away-from-home store. */
  afhStore?: boolean;
  relatedStore?: RelatedStore[] | null;
  points?: number;
  welcomePointsEarned?: number;
  newCustomerWelcomeSegmentFlag?: boolean;
  image?: string | null;
  location?: StoreLocation[] | null;
  routeType?: string | null;
  /** The smallest order of each warehouse. */
  internalMOA?: string | number | null;
  externalMOA?: string | number | null;
  returnAllowed?: boolean;
  showCredit?: boolean;
  /** "yes" or "no". */
  creditBlock?: string;
  salesBlockStatus?: boolean;
  surveyCompleted?: boolean;
  paymentsTermCode?: string;
  businessModelCode?: string;
  businessModelType?: string;
  mobile?: string;
  videoBannerURL?: string;
  /** Within how many days a bill is due, and what the store's bank slips are called, by language. */
  Days?: number | string | null;
  paymentMethodCodeTitle?: Readonly<Record<string, string | undefined>> | null;
  /** One of `OrderPaymentMethod`. */
  lastOrderPaymentMethod?: string;
  /** Null when the enrolment service knows nothing of the store's tax id. */
  enrolledJiraStatus?: ValueOf<typeof JiraStatus> | null;
  issueLink?: string | null;
}

/** What is new in the record of a store. */
export type StoreChange = Pick<Store, 'storeId'> & Partial<Store>;

export interface StoreState {
  /** The stores as the app shows them. */
  allStores: Store[];
  /** The stores as last fetched. */
  stores: Store[];
  /** Empty without a current store; only its id is known while a new user registers. */
  currentStore: Partial<Store>;
  /** Outlives a sign-out, so that the basket is kept for the same store. */
  currentStoreId: string | null;
  /** How often it has changed: a hidden tab, which is not drawn, may miss that the same store has come back. */
  changes: number;
  /** The current store's permissions. */
  storeType?: string;
}

/** A legal document that the user accepted. */
export interface TermsAcceptedEntry {
  contentId: string;
  version_number?: string | number | null;
  deviceSerial?: string;
  ipAddress?: string | null;
  /** YYYY-MM-DD */
  date?: string;
  /** hh:mm:ss on a 12-hour clock. */
  time?: string;
}

export interface NotificationConsent {
  pushNotification: boolean;
  emailNotification: boolean;
  smsNotification: boolean;
  callNotification: boolean;
}

interface NotificationPreferences {
  emailPermission?: string | null;
  smsPermission?: string | null;
  /** Entries separated by ";". */
  pushNotificationPermission?: string | null;
}

/** A delivery address for rewards that the user entered. */
export interface CustomAddress extends Address {
  postalCode?: string | null;
  phoneNumber?: string | null;
  socialId?: string | null;
  /** 0 marks the preferred address. */
  position?: number;
}

export interface Customer {
  id: string;
  /** The sign-in name: a phone number with the market's suffix, or an e-mail address. */
  userId?: string;
  firstName?: string;
  lastName?: string;
  secondLastName?: string;
  email?: string;
  phone?: string;
  alternateNumber?: string | null;
  externalId?: string;
  profileImgUrl?: string | null;
  contact?: Store[];
  termsAccepted?: TermsAcceptedEntry[];
  showOnBoardingScreen?: boolean;
  preferences?: NotificationPreferences;
  consent?: NotificationConsent;
  customAddresses?: CustomAddress[] | null;
}

export interface AccountRecord {
  customers: Customer;
  currency?: string;
  metadata?: {
    /** Payment methods separated by ",". */
    paymentType?: string | null;
  };
}

export const accountShape = recordOf({
  customers: recordOf({
    id: idShape,
    contact: v.optional(listOf({ storeId: idShape })),
    termsAccepted: v.nullish(listOf()),
  }),
  metadata: v.nullish(recordOf({ paymentType: v.nullish(v.string()) })),
});

/** Who wants to register, or to confirm a number; the back end answers with a one-time code to the phone. */
export interface ValidateUserProfileRequest {
  /** "Phone", "Email" or "SSO". */
  userIdType?: string;
  userId?: string;
  mobileNumber?: string;
  phoneNumber?: string;
  /** Where the code goes when it is not the number of the user id. */
  alternativePhone?: string;
  email?: string;
  /** The customer number; each market's requests spell it in their own way. */
  erpID?: string;
  erpId?: string;
  taxID?: string;
  taxId?: string;
  invoiceNumber?: string;
  registrationType?: string;
}

/** Whether an account has moved to the new log-in. */
export interface MigrationStatus {
  /** "READY" or "COMPLETED". */
  migrationStatus?: string;
  errorCode?: string;
}

export interface CallCenterRequest {
  taxId?: string;
  phone?: string;
}

export interface UserState {
  loading: boolean;
  loginstatus: boolean;
  /** Tells one sign-in of this run from another: it grows when one begins or ends, and not with a silent renewal. */
  signIn: number;
  /** Why the last sign-in was refused: a translation key or a finished text. */
  message: string | null;
  /** What the sign-in answered. Like the two tokens below it lives in memory only. */
  userData: unknown;
  recoveryToken: string | null;
  stateToken: string | null;
  userDetail: AccountRecord | null;
  userMobile: string;
  /** The current store's balance in whole points. */
  userRewardPoints: number | null;
  userRewardPointsCalled: boolean;
  currentCurrency: string;
  /** ISO 8601; null after a failed load. */
  accountApiDataFetchedDate: string | null;
  welcomePointsEarned?: number;
  newCustomerWelcomeSegmentFlag?: boolean;
  paymentTypes: string[];
  userImageUrl: string | null;
  storeImageUrl: string | null;
  loginPointsEarned: number;
  loginPointsEarnedFlag: boolean;
  isWelcomeDiscountFlowExecuted: boolean;
  isLoginPopUpExecuted: boolean;
  storeChangeFromDropdown: boolean;
  loginType: ValueOf<typeof LoginType> | null;
  forgetEmail: string;
  /** What the registration has gathered so far: its accepted requests, merged. */
  userRegistrationData: ValidateUserProfileRequest | null;
  mobileNumber: string | null;
  /** The stores found for the customer who registers. */
  storeDetail: Store[] | null;
  errorMessageKey: string | null;
  codeSentMessage: string | null;
  resendCodeTime: { minutes: number; seconds: number } | null;
  migrationStatus?: MigrationStatus | null;
  /** The request to the call centre, or why it failed. */
  emailToCallCenter: CallCenterRequest | string | false;
}

interface CreditAccount {
  payerId?: string;
  payerLevel?: string;
  salesOrg?: string;
  updatedDateTime?: string;
  createdDateTime?: string;
  creditEndDate?: string;
}

/** A store's credit as the credit management sends it. */
export interface CreditRecord extends CreditAccount {
  creditLimit?: number;
  creditBlock?: string;
  creditOverdue?: number;
  creditAvailable?: number;
  creditUsage?: number;
}

export interface CreditData extends CreditAccount {
  limit?: number;
  block?: string;
  overdue?: number;
  available?: number;
  used?: number;
}
