import { randomUUID } from 'node:crypto';
import { picture } from '@sandbox/world/content/picture';
import { neighbourhoods, numbered } from '@sandbox/world/stores/neighbourhoods';
import { createStore, taxIdOf } from '@sandbox/world/stores/stores';
import { troubledOwner, troubledStores, unverifiedTaxId } from '@sandbox/world/stores/troubledStores';

import { SMSSettings } from '@/config/byMarket/notificationTopics';
import { JiraStatus } from '@/config/constants/account';
import { permissions } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import type { Customer, Store, TermsAcceptedEntry } from '@/features/session/types';
import type { ValueOf } from '@/utils/values';

/** How far someone gets with a password. Only who is active gets in. */
export type Standing = 'active' | 'locked' | 'inactive' | 'changing number' | 'migrating';

export interface User {
  standing: Standing;
  password: string;
  /** Newest first. */
  formerPasswords: string[];
  customer: Customer & {
    userId: string;
    phone: string;
    email: string;
    contact: Store[];
    termsAccepted: TermsAcceptedEntry[];
  };
  /** What the account is refused with until the app has updated it: changed permissions, or terms to accept again. */
  accountRefusal?: '117' | '133';
  /** Where a store's papers are not in order, by tax id. */
  enrolment: Record<string, ValueOf<typeof JiraStatus>>;
  /** From before there were business codes: a second registration is told the status alone. */
  hasOldRecord?: true;
  /** Stores that have had their points for signing in. */
  greetedStores: string[];
}

/** The same for everyone, so that it is quickly typed. */
const password = 'Snacks2024';

const legalDocuments = ['terms-and-conditions', 'privacy-notice', 'gdpr', 'gdpr-additional', 'privacy-policy'];

export const firstConsent = {
  pushNotification: true,
  emailNotification: true,
  smsNotification: false,
  callNotification: false,
};

/** Wants text messages and no push messages; where consents are kept, has given none yet. */
function chooseChannels(customer: Customer): void {
  customer.consent = undefined;
  customer.preferences &&= {
    smsPermission: SMSSettings.join(';'),
    emailPermission: '',
    pushNotificationPermission: 'Promotions;noPushNotificationOnDevice',
  };
}

type Profile = Pick<User['customer'], 'userId' | 'firstName' | 'lastName' | 'secondLastName' | 'email' | 'phone'>;

export function createUser(market: Market, profile: Profile, contact: Store[], own: Partial<User> = {}): User {
  const { permissionFromConsent } = useFeatureFlags(CountrySiteId[market]);
  const channels = permissionFromConsent
    ? { consent: { ...firstConsent } }
    : { preferences: { emailPermission: '', smsPermission: '', pushNotificationPermission: '' } };
  return {
    standing: 'active',
    password,
    formerPasswords: [],
    enrolment: {},
    greetedStores: [],
    customer: {
      ...profile,
      ...channels,
      id: randomUUID(),
      alternateNumber: '',
      externalId: contact[0]?.storeId,
      profileImgUrl: null,
      contact,
      termsAccepted: legalDocuments.map(contentId => ({ contentId, version_number: 1 })),
      showOnBoardingScreen: false,
      customAddresses: [],
    },
    ...own,
  };
}

/** The owner who has not seen the first slides yet, where a sign-in shows them. */
const firstTimer = 150;

export function createUsers(market: Market, mobileSuffix: string): User[] {
  const { isJiraStatusAPICall, updateDOPermissionAFH, isMexico, changeEmailEnabled, updateOnBoardingScreenFlag } =
    useFeatureFlags(CountrySiteId[market]);
  const { owners, phone: pattern } = neighbourhoods[market];

  /** The first owner has the number 101, the next one 202, and so on: their phone numbers end with it. */
  const owner = (number: number, stores: Partial<Store>[], own?: Partial<User>) => {
    const [firstName, lastName] = owners[(Math.floor(number / 100) - 1) % owners.length]?.split(' ') ?? [];
    const phone = numbered(pattern, number);
    // Where the profile does not let it be typed, one address is broken.
    const email =
      number === troubledOwner && (isMexico || changeEmailEnabled) ? 'owner950@mail' : `owner${number}@mail.test`;
    const secondLastName = isMexico ? 'Ríos' : undefined;
    const contact = stores.map((store, place) => createStore(market, number, place, store));
    const profile = { userId: phone + mobileSuffix, firstName, lastName, secondLastName, email, phone };
    const user = createUser(market, profile, contact, { formerPasswords: ['Snacks2023', 'Snacks2022'], ...own });
    if (number === 202) user.customer.profileImgUrl = picture('person-2');
    if (number === 303) chooseChannels(user.customer);
    user.customer.showOnBoardingScreen = number === firstTimer;
    return user;
  };

  // The third store has papers of its own: where the maker checks them, only these are not in order yet.
  const ownTaxId = taxIdOf(market, 203);
  const ordersOnly = {
    permissions: permissions.DO,
    points: 0,
    taxId: ownTaxId,
    VATNumber: ownTaxId,
    afhStore: updateDOPermissionAFH,
  };
  const first = market === 'Turkey' ? { userCategoryType: 'SNACK' } : {};
  const troubled = troubledStores(market);
  const threeStores = [first, { permissions: permissions.CE, points: 320 }, ordersOnly];

  return [
    owner(101, [{}]),
    owner(202, threeStores, isJiraStatusAPICall ? { enrolment: { [ownTaxId]: JiraStatus.In_Progress } } : {}),
    owner(303, [{ permissions: permissions.CE }], { hasOldRecord: true }),
    owner(404, [{}], { standing: 'locked' }),
    owner(505, [{}], { standing: 'inactive' }),
    owner(606, [{}], { standing: 'changing number' }),
    owner(707, [{}], { standing: 'migrating' }),
    isJiraStatusAPICall
      ? owner(808, [{}, {}], { enrolment: { [taxIdOf(market, 808)]: JiraStatus.Missing } })
      : owner(808, [{}], { accountRefusal: '117' }),
    owner(troubledOwner, troubled, {
      enrolment: isJiraStatusAPICall ? { [unverifiedTaxId(market)]: JiraStatus.In_Progress } : {},
      greetedStores: troubled.flatMap(({ points }, place) =>
        points === 0 ? createStore(market, troubledOwner, place).storeId : [],
      ),
    }),
    ...(updateOnBoardingScreenFlag ? [owner(firstTimer, [{ welcomePointsEarned: 500 }])] : []),
  ];
}

/** Someone who could register: the maker delivers to their shops, but they have no account. */
export interface Newcomer {
  /** All under one tax id and one phone. */
  stores: [Store, ...Store[]];
  invoiceNumber: string;
  /** With which they are registering. */
  userId?: string;
}

export function createNewcomers(market: Market): Newcomer[] {
  const { shops } = neighbourhoods[market];
  const newcomer = (number: number, branches: number): Newcomer => {
    const branch = (place: number) => {
      const name = `${shops[place % shops.length]} ${place + 1}`;
      return createStore(market, number, place, { name, storeName: name });
    };
    return {
      stores: [
        createStore(market, number, 0, { newCustomerWelcomeSegmentFlag: number === 909 }),
        ...Array.from({ length: branches }, (_, index) => branch(index + 1)),
      ],
      invoiceNumber: `202400000${number}`,
    };
  };
  return [newcomer(909, 0), newcomer(910, 0), newcomer(911, 4)];
}

/** Someone whom only Google knows. The same record becomes a user, and has stores, once they have registered. */
export function createGoogleAccounts(market: Market): User[] {
  const [firstName, lastName] = neighbourhoods[market].owners[0]?.split(' ') ?? [];
  const email = 'newcomer@google.test';
  const signsUpWithGoogle = useFeatureFlags(CountrySiteId[market]).isMexico;
  return signsUpWithGoogle ? [createUser(market, { userId: email, firstName, lastName, email, phone: '' }, [])] : [];
}

/** The store with this id, where it is one of the user's. */
export const ownStore = ({ customer }: User, id: unknown) => customer.contact.find(({ storeId }) => storeId === id);
