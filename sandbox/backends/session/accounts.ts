/*
 * Reads and changes what belongs to the signed-in user: the account, pictures, points for signing
 * in, the status of tax ids and feedback. Handlers work directly on the user object from the
 * context, so a change is there for the next request. A store id from the request goes through
 * ownStore before that store is read or changed. An accountRefusal on the user blocks loading the
 * account until changeAccount sees the matching answer. The account is sent in the same form after
 * loading and after updating.
 */
import { signedIn } from '@sandbox/access/credentials';
import { hasProved } from '@sandbox/access/oneTimeCodes';
import { answerWithPictures } from '@sandbox/pictures/pictures';
import { backend } from '@sandbox/serving/backend';
import { refuse } from '@sandbox/serving/refuse';
import { adjustment, changePoints } from '@sandbox/world/points/points';
import { firstConsent, ownStore, type User } from '@sandbox/world/session/users';
import type { World } from '@sandbox/world/world';

import { JiraStatus } from '@/config/constants/account';
import type {
  AccountRecord,
  CustomAddress,
  Customer,
  NotificationConsent,
  TermsAcceptedEntry,
} from '@/features/session/types';

import { keepPhoto } from './photos';

/** What the app may change; other fields steer the app itself and are sent along. */
interface AccountChanges
  extends Pick<Customer, 'firstName' | 'lastName' | 'secondLastName' | 'termsAccepted' | 'showOnBoardingScreen'> {
  /**
   * Undefined means that a field was not sent and stays as it is. For the alternate number null is
   * a value of its own and clears it.
   */
  email?: string;
  alternateMobile?: string | null;
  alternateNumber?: string | null;
  /** The kinds of message that are wanted on a channel. */
  notificationSettings?: Partial<Record<'SMS' | 'Email' | 'PushNotification', string[]>>;
  consent?: Partial<NotificationConsent>;
  customAddress?: CustomAddress;
  IsStorePermissionUpdated?: boolean;
}

/**
 * Joins the customer with settings of the market. The payment types become one text with commas,
 * such as 'a,b', and an empty list becomes null.
 */
const record = ({ customer }: User, { featureFlags, payments }: World): AccountRecord => ({
  customers: customer,
  currency: featureFlags['Config.CurrencyCode'],
  metadata: { paymentType: payments.types.join() || null },
});

function changeNotifications({ customer }: User, { notificationSettings = {}, consent }: AccountChanges) {
  const { SMS, Email, PushNotification } = notificationSettings;
  // Channels are changed only for a customer who already has preferences; they are not created
  // here.
  if (customer.preferences) {
    const { preferences } = customer;
    // A list is stored as text: ['Orders', 'News'] becomes 'Orders;News'. An empty list gives an
    // empty text, which ?? keeps, so it clears the channel, while a missing list leaves it alone.
    preferences.smsPermission = SMS?.join(';') ?? preferences.smsPermission;
    preferences.emailPermission = Email?.join(';') ?? preferences.emailPermission;
    preferences.pushNotificationPermission = PushNotification?.join(';') ?? preferences.pushNotificationPermission;
  }
  // Later parts win: the defaults fill gaps, the stored consent covers them, and the fields just
  // sent cover both.
  if (consent) customer.consent = { ...firstConsent, ...customer.consent, ...consent };
}

/** The newest address is the preferred one, with position 0; sent with that position it replaces the one before. */
function addAddress({ customer }: User, address: CustomAddress) {
  // With position 0 in the new address, the stored address at 0 is dropped; with any other
  // position, or none, all stored ones are kept.
  const kept = (customer.customAddresses ?? []).filter(({ position }) => address.position !== 0 || position !== 0);
  // Positions are counted anew from the front. With A at 0 and B at 1, a new C sent with position
  // 0 gives C 0, B 1; sent without it, C 0, A 1, B 2.
  customer.customAddresses = [address, ...kept].map((each, position) => ({ ...each, position }));
}

export function acceptTerms({ customer }: User, accepted: readonly TermsAcceptedEntry[]) {
  // An entry with the same contentId replaces the older one, so each newly accepted text isn't
  // listed beside its earlier acceptance.
  const again = new Set(accepted.map(({ contentId }) => contentId));
  customer.termsAccepted = [...customer.termsAccepted.filter(({ contentId }) => !again.has(contentId)), ...accepted];
}

function changeAccount(user: User, changes: AccountChanges) {
  const { customer } = user;
  const { firstName, lastName, secondLastName, email, showOnBoardingScreen, termsAccepted, customAddress } = changes;
  // alternateMobile steps in when alternateNumber is undefined. A null in alternateNumber is kept
  // and does not fall back.
  const { alternateMobile, alternateNumber = alternateMobile } = changes;
  // ?? keeps the old value for null and undefined, but an empty text or false is taken over. This
  // is how showOnBoardingScreen can be switched off.
  customer.firstName = firstName ?? customer.firstName;
  customer.lastName = lastName ?? customer.lastName;
  customer.secondLastName = secondLastName ?? customer.secondLastName;
  customer.email = email ?? customer.email;
  customer.showOnBoardingScreen = showOnBoardingScreen ?? customer.showOnBoardingScreen;
  // Tested against undefined rather than with ??, so that null can remove the number.
  if (alternateNumber !== undefined) customer.alternateNumber = alternateNumber;
  if (customAddress) addAddress(user, customAddress);
  changeNotifications(user, changes);
  if (termsAccepted) acceptTerms(user, termsAccepted);
  // Refusal 133 is lifted by accepted terms, any other by IsStorePermissionUpdated being exactly
  // false. A missing flag changes nothing.
  const isAnswered = user.accountRefusal === '133' ? termsAccepted : changes.IsStorePermissionUpdated === false;
  if (isAnswered) user.accountRefusal = undefined;
}

/**
 * Turns the id into text first, since it may come from a request body with any type.
 */
const storeOf = (user: User, storeId: unknown) => ownStore(user, String(storeId));

const noSuchStore = { message: 'This store is not one of the user.' };

/** Points for signing in, once for each store. */
const greeting = 10;

/** What belongs to the user who is signed in. */
export const accounts = backend()
  .get('/account', signedIn, context => {
    const user = context.get('user');
    // The refusal blocks this route but not the PUT below, which has to stay open because it is
    // how the refusal is lifted.
    if (user.accountRefusal) return refuse(context, user.accountRefusal, 401);
    return answerWithPictures(context, record(user, context.get('site').world));
  })
  .put('/account', signedIn, async context => {
    const user = context.get('user');
    const site = context.get('site');
    const changes = await context.req.json<AccountChanges>();
    const { email, userId } = user.customer;
    // A code is needed in Poland alone, and only for a new address; sending the present one again
    // needs none.
    const needsCode = site.market === 'Poland' && changes.email && changes.email !== email;
    // Checked before changeAccount, so an unproved address leaves the other changes of the request
    // undone too.
    if (needsCode && !hasProved(site, userId, changes.email)) {
      return context.json({ message: 'No code has proved this address.' }, 400);
    }
    changeAccount(user, changes);
    return answerWithPictures(context, record(user, site.world));
  })
  .post('/account/customerImage', signedIn, async context => {
    const { imagebase64 } = await context.req.json<{ imagebase64: string }>();
    const imageURL = keepPhoto(context, imagebase64);
    context.get('user').customer.profileImgUrl = imageURL;
    return context.json({ success: { imageURL } });
  })
  .post('/account/storeMapImage', signedIn, async context => {
    const { storeId, imagebase64, nickName } = await context.req.json<{
      storeId: string;
      imagebase64?: string;
      nickName?: string;
    }>();
    const store = storeOf(context.get('user'), storeId);
    if (!store) return context.json(noSuchStore, 404);
    // Picture and nickname are independent, and either may be missing. An empty nickname is
    // stored, as only undefined counts as not sent.
    if (imagebase64) store.image = keepPhoto(context, imagebase64);
    if (nickName !== undefined) store.nickName = nickName;
    // With a picture the answer holds its address, even if a nickname was changed in the same
    // request.
    return context.json({ success: imagebase64 ? { imageURL: store.image } : { nickName: store.nickName } });
  })
  .get('/points/:storeId', signedIn, context => {
    const store = storeOf(context.get('user'), context.req.param('storeId'));
    return store ? context.json({ points: store.points }) : context.json(noSuchStore, 404);
  })
  .post('/points/:storeId', signedIn, async context => {
    const user = context.get('user');
    const store = storeOf(user, context.req.param('storeId'));
    if (!store) return context.json(noSuchStore, 404);
    const { activityType } = await context.req.json<{ activityType?: string }>();
    // Counts for the activity 'login' and for a store that this user has not been greeted at yet.
    const isEarned = activityType === 'login' && !user.greetedStores.includes(store.storeId);
    if (isEarned) {
      // Remembering the store is what makes the points come once; a second sign-in there is
      // answered with 0 earned.
      user.greetedStores.push(store.storeId);
      const { world } = context.get('site');
      changePoints(world, store, adjustment(world.market, greeting, 'signIn'));
    }
    // rewardPoints is read after the booking, so it has to stay below it.
    return context.json({
      loginPointsEarned: isEarned ? greeting : 0,
      loginPointsEarnedFlag: isEarned,
      rewardPoints: store.points,
    });
  })
  .get('/jiraEnrolledStatus', signedIn, context => {
    const { customer, enrolment } = context.get('user');
    const { origin } = new URL(context.req.url);
    // The flag's value is appended to the address under which the sandbox was called, so the link
    // leads back to the same server.
    const issueLink = origin + context.get('site').world.featureFlags['Registration.JiraValidation'];
    // Stores that share a tax id give one entry. Three stores with the tax ids A, A and B make
    // two.
    const taxIds = new Set(customer.contact.map(({ taxId = '' }) => taxId));
    // A tax id without an entry in enrolment counts as done, so the world has to list just the
    // exceptions.
    const tin = [...taxIds].map(taxId => ({
      taxId,
      enrolledJiraStatus: enrolment[taxId] ?? JiraStatus.Done,
      issueLink,
    }));
    return context.json({ tin });
  })
  .post('/sendFeedbackForm', signedIn, async context => {
    const {
      storeId = null,
      storeName = '',
      note,
    } = await context.req.json<Partial<World['support']['notes'][number]>>();
    // Feedback without a store is allowed and keeps null as its store id; one that names a store
    // must name the user's own.
    if (storeId !== null && !ownStore(context.get('user'), storeId)) {
      return context.json({ message: "This store is not the user's." }, 403);
    }
    // An empty or missing note is not stored, and success then says false although the request
    // itself is answered normally.
    if (note) context.get('site').world.support.notes.push({ storeId, storeName, note });
    return context.json({ success: Boolean(note) });
  });
