/*
 * Takes a shop that has no account yet through its checks to an account. The validate routes look
 * the shop up by store id, tax id, invoice number or phone. Of these, validateProfile also ties
 * the user id to a newcomer and sends a code. The last post needs the proof for that same user id,
 * then finds the newcomer by it, so it can't create an account before validateProfile has run. For
 * a user id that is already known, the same post renews the password instead.
 */
import { userWithToken } from '@sandbox/access/accessTokens';
import { hasProved, sendCode } from '@sandbox/access/oneTimeCodes';
import { changePassword } from '@sandbox/access/passwords';
import { backend, type SandboxEnv } from '@sandbox/serving/backend';
import { refuse } from '@sandbox/serving/refuse';
import type { Site } from '@sandbox/serving/site';
import { secretText } from '@sandbox/world/session/identity';
import { enrol } from '@sandbox/world/session/newAccounts';
import { createUser, type Newcomer, type User } from '@sandbox/world/session/users';
import type { Context } from 'hono';

import { RegistrationTypes } from '@/config/codes/loginVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { ContentTag } from '@/config/content/contentTags';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId } from '@/config/markets';
import type { Store, ValidateUserProfileRequest } from '@/features/session/types';
import type { RegisterUserDetailsRequest } from '@/features/session/verification/registration';

import { addressOf, userWithId } from './userIds';

type Call = Context<SandboxEnv>;
type Test = (store: Store) => boolean;

/**
 * Gives the first user with at least one store that passes the test, and undefined while no
 * account has such a store.
 */
const ownerOf = ({ world }: Site, isAsked: Test) => world.users.find(({ customer }) => customer.contact.some(isAsked));

/**
 * Owned stores come before those of newcomers. The list is new at each call but holds the world's
 * own store objects, so a store found here can be compared with === later.
 */
const storesOf = ({ world }: Site): Store[] => [
  ...world.users.flatMap(({ customer }) => customer.contact),
  ...world.newcomers.flatMap(({ stores }) => stores),
];

/** Sends the code that starts the registration, or the new password of someone who is known. */
function startWithCode(context: Call, userId: string, to = addressOf(context.get('site'), userId)) {
  return sendCode(context.get('site'), userId, to)
    ? context.json({ success: true, msg: 'Sent' })
    : refuse(context, responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110);
}

/** Who tries another shop with the same user id no longer registers for the first one. */
function claim({ world }: Site, newcomer: Newcomer, userId: string): void {
  // The loop clears the given newcomer too, so the assignment has to come after it. Then one
  // newcomer at most holds the user id, which createAccount relies on when it takes the first
  // match.
  for (const other of world.newcomers) if (other.userId === userId) other.userId = undefined;
  newcomer.userId = userId;
}

/** The business code of a phone that is not the shop's. Which step asked shows in how it spells its fields. */
function mismatch({ market }: Site, { taxID, mobileNumber }: ValidateUserProfileRequest): string {
  // Only the spelling taxID counts here. A request with taxId and no mobileNumber falls through to
  // the 114 at the end.
  if (taxID) return responseStatus.VAT_PHONE_COMBINATION_NOT_MATCHING_121;
  return mobileNumber && useFeatureFlags(CountrySiteId[market]).isCustomerID
    ? responseStatus.CUST_INVOICE_COMBINATION_NOT_MATCHING_134
    : responseStatus.ERP_CUSTOMER_PROFILE_NOT_EXIST_PHONE_114;
}

function renewPassword(user: User, { credentials, termsAccepted }: RegisterUserDetailsRequest) {
  // A refused password returns before the standing and the terms are touched, so a failed attempt
  // leaves both as they were.
  const fault = credentials && changePassword(user, credentials.password.value);
  if (fault) return fault;
  user.standing = 'active';
  // The copy keeps the user's list apart from the request's. Without terms in the request, the
  // earlier ones stay.
  if (termsAccepted) user.customer.termsAccepted = [...termsAccepted];
  return undefined;
}

/** Gives the business code of why there is no account, and nothing when there is one now. */
function createAccount(
  context: Call,
  { profile, credentials, termsAccepted = [], consent }: RegisterUserDetailsRequest,
) {
  const site = context.get('site');
  const { world } = site;
  // The user id is not taken out by name, so it stays in names and reaches the customer by way of
  // person.
  const { registrationType, mobilePhone, email = '', ...names } = profile;
  // Finds the shop by the user id that claim wrote. If another shop has claimed the id since, that
  // other one is found.
  const newcomer = world.newcomers.find(({ userId }) => userId === profile.userId);
  const hasTerms = termsAccepted.some(({ contentId }) => contentId === ContentTag.TERMS_AND_CONDITION_ID);
  const bearer = userWithToken(world.identity, context.get('token'));
  // The token's user must be one of the Google accounts and have the requested user id as its
  // e-mail address. A valid token of a different account leaves this undefined.
  const atGoogle = world.googleAccounts.find(
    account => account === bearer && account.customer.email === profile.userId,
  );
  const isSocial = registrationType === RegistrationTypes.SSO;
  // A social registration needs the matching Google account, the others need credentials. Both
  // need a claimed shop and the accepted terms, and each lack gives the same code.
  if (!newcomer || !hasTerms || !(isSocial ? atGoogle : credentials))
    return responseStatus.REGISTRATION_NOT_SUCCESS_112;

  const person = { ...names, email, phone: mobilePhone ?? addressOf(site, profile.userId) };
  // A Google account exists already and is reused. A new user starts with a random password, which
  // the next line replaces, since credentials are certain to be there when it isn't social.
  const user = (isSocial && atGoogle) || createUser(site.market, person, [], { password: secretText() });
  const fault = !isSocial && credentials && changePassword(user, credentials.password.value);
  if (fault) return fault;
  // A reused account has not been through createUser with these details, so they are written here
  // for both cases. Object.assign skips an undefined consent.
  Object.assign(user.customer, person, { termsAccepted }, consent && { consent });
  // Comes last, so that a refused password returns before the shop is enrolled.
  enrol(world, user, newcomer);
  return undefined;
}

/** From a shop that the maker delivers to, to an account. */
export const registration = backend()
  .post('/auth/validateTaxId', async context => {
    const site = context.get('site');
    const { taxId, erpId } = await context.req.json<ValidateUserProfileRequest>();
    const stores = storesOf(site);
    // The store id is looked up first, and the tax id then decides the code: an unknown id with a
    // known tax id gives 102, both unknown give 100, and a known id with another tax id gives 101.
    const store = stores.find(({ storeId }) => storeId === erpId);
    if (!store) {
      const isTaxIdKnown = stores.some(other => other.taxId === taxId);
      return refuse(
        context,
        isTaxIdKnown ? responseStatus.INCORRECT_DALVERO_CODE_102 : responseStatus.INCORRECT_COMBINATION_100,
      );
    }
    if (store.taxId !== taxId) return refuse(context, responseStatus.INCORRECT_TAX_NUMBER_101);
    const owner = ownerOf(site, other => other === store);
    // An owner with an old record may go on and gets the status of an existing user. 'New' means
    // that the store still belongs to a newcomer.
    if (owner && !owner.hasOldRecord) return refuse(context, responseStatus.USER_ALREADY_REGISTERED_103);
    return context.json({ success: true, status: owner ? responseStatus.USER_ALREADY_EXISTS : 'New' });
  })
  .post('/auth/validateInvoiceNumber', async context => {
    const site = context.get('site');
    const { erpID, invoiceNumber } = await context.req.json<ValidateUserProfileRequest>();
    const isAsked: Test = ({ storeId }) => storeId === erpID;
    if (ownerOf(site, isAsked)) return refuse(context, responseStatus.USER_ALREADY_REGISTERED_103);
    // The store and the invoice must belong to the same newcomer. An invoice number of another
    // shop doesn't count.
    return site.world.newcomers.some(shop => shop.stores.some(isAsked) && shop.invoiceNumber === invoiceNumber)
      ? context.json({ success: true })
      : refuse(context, responseStatus.CUST_INVOICE_COMBINATION_NOT_MATCHING_134);
  })
  .post('/auth/validateProfile', async context => {
    const site = context.get('site');
    const request = await context.req.json<ValidateUserProfileRequest>();
    // Accepts both spellings. With erpId and erpID in one request, erpID wins, and the same goes
    // for taxID.
    const { userId = '', userIdType, erpId, erpID = erpId, taxId, taxID = taxId } = request;
    const user = userWithId(site, userId);
    if (request.registrationType === RegistrationTypes.UPDATE) {
      // Nothing is claimed here, because the person has an account. The final post then goes to
      // renewPassword.
      return user ? startWithCode(context, userId) : refuse(context, responseStatus.CUSTOMER_NOT_EXIST_113);
    }
    // The tax id is compared only when no store id is given.
    const isAsked: Test = store => (erpID ? store.storeId === erpID : store.taxId === taxID);
    if (user || ownerOf(site, isAsked)) return refuse(context, responseStatus.USER_ALREADY_REGISTERED_124);
    const newcomer = site.world.newcomers.find(({ stores }) => stores.some(isAsked));
    // A phone user id, without its suffix, must be the mobile number of the newcomer's first
    // store. Other types of user id are not compared.
    const isForeign = userIdType === 'Phone' && addressOf(site, userId) !== newcomer?.stores[0].mobile;
    if (!newcomer || isForeign) return refuse(context, mismatch(site, request));
    // Must precede later calls for codes: isRegistering recognises the newcomer by this user id.
    // The claim stays even if no code could be sent.
    claim(site, newcomer, userId);
    // An undefined last argument makes startWithCode fall back to the address of the user id. Only
    // a social registration names a separate number.
    return startWithCode(context, userId, userIdType === RegistrationTypes.SSO ? request.phoneNumber : undefined);
  })
  .get('/auth/stores', context => {
    const { storeId, customerId = storeId, mobile, taxId } = context.req.query();
    // Each given filter must match. Without any filter the list is empty rather than complete.
    const data = storesOf(context.get('site')).filter(
      store =>
        (customerId || mobile || taxId) &&
        (!customerId || store.storeId === customerId) &&
        (!mobile || store.mobile === mobile) &&
        (!taxId || store.taxId === taxId),
    );
    return context.json({ data });
  })
  .get('/auth/verifyStore', context => {
    const site = context.get('site');
    const isAsked: Test = ({ storeId }) => storeId === context.req.query('storeId');
    // Code 1 stands for a store with an account, code 2 for an unknown one. After this check, the
    // search below can only find a newcomer's store.
    if (ownerOf(site, isAsked)) return context.json({ success: false, data: { code: 1 } });
    const store = storesOf(site).find(isAsked);
    return context.json({ success: store !== undefined, data: store ?? { code: 2 } });
  })
  .post('/auth', async context => {
    const site = context.get('site');
    const request = await context.req.json<RegisterUserDetailsRequest>();
    const { userId } = request.profile;
    if (!hasProved(site, userId)) return refuse(context, responseStatus.REGISTRATION_NOT_SUCCESS_112);
    const known = userWithId(site, userId);
    const fault = known ? renewPassword(known, request) : createAccount(context, request);
    if (fault) return refuse(context, fault);
    // Deleted only after success, so that someone with a refused password can try another without
    // a new code.
    site.world.codes.delete(userId);
    return context.json({ success: true, msg: 'Registered' });
  })
  .post('/auth/emailtocallcentre', async context => {
    const { taxId, phone } = await context.req.json<{ taxId?: string; phone?: string }>();
    const text = `Please register the shop with the tax id ${taxId}. Its phone number is ${phone}.`;
    context.get('site').send({ kind: 'email', to: 'call.centre@mail.test', subject: 'Registration', text });
    return context.json({ success: true, msg: 'Sent' });
  });
