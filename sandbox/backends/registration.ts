/*
 * Takes a shop from the list of newcomers to a user with an account. The validating calls match
 * tax id, store number or invoice against the world, write the user id on the newcomer and send a
 * code. The final call to /auth depends on both: it finds the newcomer by that user id and refuses
 * unless hasProved accepts the id. It then adds the user and drops the newcomer. Someone already
 * known can take the same path to set a new password.
 */
import { backend, type SandboxEnv } from '@sandbox/backend';
import { hasProved, sendCode } from '@sandbox/oneTimeCodes';
import { changePassword } from '@sandbox/passwords';
import { refuse } from '@sandbox/refuse';
import type { Site } from '@sandbox/site';
import { secretText } from '@sandbox/world/identity';
import { createUser } from '@sandbox/world/users';
import type { Context } from 'hono';

import { responseStatus } from '@/config/responseStatus';
import type { Store, TermsAcceptedEntry } from '@/features/session/types';

import { addressOf, userWithId } from './userIds';

/** Markets spell these fields in their own ways. */
interface Identification {
  /**
   * Every field is optional because each call reads a different few. Handlers pick the spelling
   * they expect, and validateProfile accepts both spellings of the store number and of the tax id.
   */
  userId?: string;
  registrationType?: string;
  erpID?: string;
  erpId?: string;
  taxID?: string;
  taxId?: string;
  invoiceNumber?: string;
}

interface Registration {
  profile: {
    userId: string;
    firstName?: string;
    lastName?: string;
    secondLastName?: string;
    email?: string;
    mobilePhone?: string;
  };
  credentials?: { password: { value: string } };
  termsAccepted?: TermsAcceptedEntry[];
}

/**
 * These are the very store objects that the users hold, not copies, which lets validateTaxId test
 * membership with includes.
 */
const registeredStores = ({ world }: Site) => world.users.flatMap(({ customer }) => customer.contact);

/**
 * Registered stores come first, then those of newcomers, so a lookup with find prefers a store
 * that already has a user.
 */
const storesOf = (site: Site): Store[] => [
  ...registeredStores(site),
  ...site.world.newcomers.map(({ store }) => store),
];

/** Sends the code that starts the registration, or the new password of someone who is known. */
function startWithCode(context: Context<SandboxEnv>, userId: string) {
  const site = context.get('site');
  // A falsy result from sendCode means that no code went out, and the caller is told so with the
  // status for too many attempts.
  return sendCode(site, userId, addressOf(site, userId))
    ? context.json({ success: true, msg: 'Sent' })
    : refuse(context, responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110);
}

/** The account that this registration leads to, with a password that nobody knows. */
function newUser(site: Site, { userId, mobilePhone, email = '', ...names }: Registration['profile']) {
  // The user id is on a newcomer only after validateInvoiceNumber or validateProfile has put it
  // there. Without that step there is no shop to register, and the result is undefined.
  const newcomer = site.world.newcomers.find(shop => shop.userId === userId);
  if (!newcomer) return undefined;
  const phone = mobilePhone ?? addressOf(site, userId);
  // The new user takes over the newcomer's own store object. The random password stands until
  // /auth sets the one that was sent, if any. The user is not yet in the world's list here; the
  // caller adds it.
  const user = createUser(site.market, { ...names, userId, email, phone }, [newcomer.store], {
    password: secretText(),
  });
  user.customer.showOnBoardingScreen = true;
  return user;
}

/** From a shop that the maker delivers to, to an account. */
export const registration = backend()
  .post('/auth/validateTaxId', async context => {
    const site = context.get('site');
    const { taxId, erpId } = await context.req.json<Identification>();
    const stores = storesOf(site);
    const store = stores.find(({ storeId }) => storeId === erpId);
    if (!store) {
      // Tells two mistakes apart. If some store has this tax id, the store number is what is wrong
      // (102); if none has it, the pair as a whole is unknown (100).
      const isTaxIdKnown = stores.some(other => other.taxId === taxId);
      return refuse(
        context,
        isTaxIdKnown ? responseStatus.INCORRECT_DALVERO_CODE_102 : responseStatus.INCORRECT_COMBINATION_100,
      );
    }
    if (store.taxId !== taxId) return refuse(context, responseStatus.INCORRECT_TAX_NUMBER_101);
    // A registered store is still a success here; the status alone tells the app that the shop has
    // an account.
    const isRegistered = registeredStores(site).includes(store);
    return context.json({ success: true, status: isRegistered ? responseStatus.USER_ALREADY_EXISTS : 'New' });
  })
  .post('/auth/validateInvoiceNumber', async context => {
    const { newcomers } = context.get('site').world;
    const { erpID, invoiceNumber, userId } = await context.req.json<Identification>();
    const newcomer = newcomers.find(shop => shop.store.storeId === erpID && shop.invoiceNumber === invoiceNumber);
    if (!newcomer) return refuse(context, responseStatus.CUST_INVOICE_COMBINATION_NOT_MATCHING_134);
    // Without a user id this is a mere check of the invoice: nothing is stored and no code is
    // sent.
    if (!userId) return context.json({ success: true });
    newcomer.userId = userId;
    return startWithCode(context, userId);
  })
  .post('/auth/validateProfile', async context => {
    const site = context.get('site');
    const { userId = '', registrationType, ...shop } = await context.req.json<Identification>();
    const user = userWithId(site, userId);
    // An update needs a known user, while a registration needs an unknown one, so the same user id
    // is refused in one case and accepted in the other.
    if (registrationType === 'Update') {
      return user ? startWithCode(context, userId) : refuse(context, responseStatus.CUSTOMER_NOT_EXIST_113);
    }
    if (user) return refuse(context, responseStatus.PHONE_NO_ALREADY_REGISTERED_104);
    const number = shop.erpID ?? shop.erpId;
    const taxId = shop.taxID ?? shop.taxId;
    // A store number, when there is one, decides alone, and the tax id is then not compared. The
    // tax id is used when no number was sent.
    const newcomer = site.world.newcomers.find(({ store }) =>
      number ? store.storeId === number : store.taxId === taxId,
    );
    if (!newcomer) return refuse(context, responseStatus.ERP_CUSTOMER_PROFILE_NOT_EXIST_PHONE_114);
    // Written before the code goes out, because newUser later finds the shop by this id.
    newcomer.userId = userId;
    return startWithCode(context, userId);
  })
  .get('/auth/stores', context => {
    // customerId falls back to storeId, so either name may be used for the store number.
    const { storeId, customerId = storeId, mobile, taxId } = context.req.query();
    // The filters that are sent must all match. With none of them the list is empty, so a bare
    // call does not give away every store.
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
    const isAsked = ({ storeId }: Store) => storeId === context.req.query('storeId');
    // Registered stores are tested first because storesOf contains them too. Code 1 means that the
    // store has an account, code 2 that no store has this number.
    if (registeredStores(site).some(isAsked)) return context.json({ success: false, data: { code: 1 } });
    return storesOf(site).some(isAsked)
      ? context.json({ success: true, data: {} })
      : context.json({ success: false, data: { code: 2 } });
  })
  .post('/auth', async context => {
    const site = context.get('site');
    const { profile, credentials, termsAccepted } = await context.req.json<Registration>();
    const { userId } = profile;
    const known = userWithId(site, userId);
    const user = known ?? newUser(site, profile);
    // The proof is asked of known users as well, since the lines below may replace their password.
    if (!user || !hasProved(site, userId)) return refuse(context, responseStatus.REGISTRATION_NOT_SUCCESS_112);

    // Who signs in with another provider has no password here.
    const fault = credentials && changePassword(user, credentials.password.value);
    // A refused password returns before the user is added and the newcomer removed, so the
    // registration can be tried again.
    if (fault) return refuse(context, fault);
    user.standing = 'active';
    if (termsAccepted) user.customer.termsAccepted = termsAccepted;
    // A known user is in the list already and would otherwise stand there twice.
    if (!known) site.world.users.push(user);
    // The shop now belongs to a user; left here, storesOf would list it twice.
    site.world.newcomers = site.world.newcomers.filter(newcomer => newcomer.userId !== userId);
    site.world.codes.delete(userId);
    return context.json({ success: true, msg: 'Registered' });
  })
  .post('/auth/emailtocallcentre', async context => {
    const { taxId, phone } = await context.req.json<{ taxId?: string; phone?: string }>();
    const text = `Please register the shop with the tax id ${taxId}. Its phone number is ${phone}.`;
    context.get('site').send({ kind: 'email', to: 'call.centre@mail.test', subject: 'Registration', text });
    return context.json({ success: true, msg: 'Sent' });
  });
