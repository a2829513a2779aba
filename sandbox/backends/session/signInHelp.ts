/*
 * Answers questions about a user id's state, sends and checks one-time codes, and changes
 * passwords and user ids. A forgotten password takes three calls in order: forgotpwd stores a
 * recovery token, verifyRecovery trades it and a correct code for a state token, and
 * reset_password uses that up. The tokens lie in the world's recoveries, each with the username it
 * was made for. Signed-in users prove a new user id through a code that is kept under their
 * current one.
 */
import { signedIn } from '@sandbox/access/credentials';
import { codeFault, hasProved, sendCode } from '@sandbox/access/oneTimeCodes';
import { changePassword } from '@sandbox/access/passwords';
import { backend } from '@sandbox/serving/backend';
import { refuse } from '@sandbox/serving/refuse';
import { secretText } from '@sandbox/world/session/identity';
import type { Standing } from '@sandbox/world/session/users';

import { responseStatus } from '@/config/codes/responseStatus';
import { migrationStatus } from '@/config/constants/account';

import { addressOf, isRegistering, userWithId } from './userIds';

/**
 * Each field may be absent, so the routes give defaults to those that they need as strings.
 */
type Fields = Partial<Record<string, string>>;

/**
 * The wrapper in which changepwd and changeUserId receive passwords, as in
 * credentials.password.value.
 */
interface Value {
  value: string;
}

const { INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110: codesLocked, CUSTOMER_NOT_EXIST_113: unknownCustomer } =
  responseStatus;

/** How the identity provider calls it. */
const providerStatus: Readonly<Record<Standing, string>> = {
  active: 'ACTIVE',
  locked: responseStatus.OKTA_CUSTOMER_LOCKED,
  inactive: 'SUSPENDED',
  'changing number': responseStatus.OKTA_DEPROVISIONED_STATUS,
  migrating: 'STAGED',
};

/** For whoever can't sign in, and for who wants to sign in with something else from now on. */
export const signInHelp = backend()
  .get('/auth/verifyUserId', context => {
    const user = userWithId(context.get('site'), context.req.query('userId'));
    if (!user) return refuse(context, unknownCustomer);
    // A user who is changing number is reported as inactive too, and this flag tells the two
    // apart. Locked and migrating users have the status 'ACTIVE', and only oktaStatus shows the
    // difference.
    const numberUpdateInProgress = user.standing === 'changing number';
    return context.json({
      status: user.standing === 'inactive' || numberUpdateInProgress ? responseStatus.USER_INACTIVE : 'ACTIVE',
      numberUpdateInProgress,
      oktaStatus: providerStatus[user.standing],
    });
  })
  .post('/auth/verifyMigrationStatus', async context => {
    const { userId } = await context.req.json<Fields>();
    const standing = userWithId(context.get('site'), userId)?.standing;
    if (standing === 'migrating') return context.json({ migrationStatus: migrationStatus.Ready });
    // Unknown, inactive and number-changing users share the refusal. A locked user has completed
    // the migration as much as an active one.
    return standing === 'active' || standing === 'locked'
      ? context.json({ migrationStatus: migrationStatus.Completed })
      : refuse(context, responseStatus.ERROR_WITH_MIGRATION_STATUS_125);
  })

  // One-time codes

  .post('/auth/generateCode', async context => {
    const site = context.get('site');
    const { userId = '', userIdType, email, alternativePhone } = await context.req.json<Fields>();
    // Someone who registers has no user yet, but validateProfile has put the user id on a
    // newcomer, and that is enough to get a code.
    if (!userWithId(site, userId) && !isRegistering(site, userId)) return refuse(context, unknownCustomer);
    // The e-mail address counts only with the type 'Email'. With another type it is ignored, and
    // the alternative phone comes before the address of the user id.
    const to = (userIdType === 'Email' && email) || alternativePhone || addressOf(site, userId);
    const isSent = sendCode(site, userId, to);
    return isSent ? context.json({ success: true, msg: 'Sent' }) : refuse(context, codesLocked);
  })
  .post('/auth/resendOtp', async context => {
    const site = context.get('site');
    const { userId = '', otpId = '' } = await context.req.json<Fields>();
    if (!userWithId(site, userId) && !isRegistering(site, userId)) return refuse(context, unknownCustomer);
    const isSent = sendCode(site, userId, addressOf(site, otpId));
    return isSent ? context.json({ success: true, msg: 'Sent' }) : refuse(context, codesLocked);
  })
  .post('/auth/verifyCode', async context => {
    const { userId = '', code = '' } = await context.req.json<Fields>();
    const fault = codeFault(context.get('site'), userId, code);
    return fault ? refuse(context, fault) : context.json({ success: true, locked: false, msg: 'Correct' });
  })

  // Forgotten password

  .post('/auth/forgotpwd', async context => {
    const site = context.get('site');
    const { username = '' } = await context.req.json<Fields>();
    const standing = userWithId(site, username)?.standing;
    // Only active and locked users can recover. An unknown username gets the same answer as one
    // that is inactive or migrating.
    if (standing !== 'active' && standing !== 'locked') return refuse(context, unknownCustomer);
    // The code goes out before the token is made, so a refused code leaves no entry in recoveries.
    if (!sendCode(site, username, addressOf(site, username))) return refuse(context, codesLocked);
    const recoveryToken = secretText();
    site.world.recoveries.set(recoveryToken, username);
    return context.json({ status: 'RECOVERY', recoveryToken });
  })
  .post('/auth/forgotpwd/verifyRecovery', async context => {
    const site = context.get('site');
    const { username = '', recoveryToken = '', code = '' } = await context.req.json<Fields>();
    const { recoveries } = site.world;
    // The token must have been stored for this very username. An unknown token gives undefined,
    // which equals no string.
    if (recoveries.get(recoveryToken) !== username) {
      return refuse(context, responseStatus.INVALID_RECOVERY_TOKEN_IN_FORGOT_PASS_131);
    }
    const fault = codeFault(site, username, code);
    // A wrong code leaves the recovery token in place, so the same one serves for the next try.
    if (fault) return refuse(context, fault);
    // The old token goes before the new one is stored, so the recovery step can't be repeated with
    // it.
    recoveries.delete(recoveryToken);
    const stateToken = secretText();
    recoveries.set(stateToken, username);
    return context.json({ status: 'PASSWORD_RESET', stateToken });
  })
  .post('/auth/credentials/reset_password', async context => {
    const site = context.get('site');
    const { stateToken = '', newPassword = '' } = await context.req.json<Fields>();
    const username = site.world.recoveries.get(stateToken) ?? '';
    const user = userWithId(site, username);
    // The state token leads to the username, and the proof of the code is asked for again under
    // that name.
    if (!user || !hasProved(site, username)) {
      return refuse(context, responseStatus.INVALID_RECOVERY_TOKEN_IN_FORGOT_PASS_131);
    }
    const fault = changePassword(user, newPassword);
    // Here and where a number is changed, every refused password comes with status 400.
    if (fault) return refuse(context, fault, 400);
    // Reached only with an accepted password. After a refused one the state token and the codes
    // remain, and another password can be sent with the same token.
    site.world.recoveries.delete(stateToken);
    site.world.codes.delete(username);
    // This is also what unlocks a locked user.
    user.standing = 'active';
    return context.json({ status: 'SUCCESS' });
  })

  // Changes by who is signed in

  .post('/auth/changepwd', signedIn, async context => {
    const user = context.get('user');
    const { user_id, oldPassword, newPassword } =
      await context.req.json<Record<'user_id' | 'oldPassword' | 'newPassword', Value>>();
    // The user id in the body must be that of the signed-in user, since the change is made to the
    // session's user and not to one looked up.
    if (user_id.value !== user.customer.userId) return refuse(context, unknownCustomer);
    if (oldPassword.value !== user.password) return refuse(context, responseStatus.INCORRECT_CURRENT_PASSWORD);
    const fault = changePassword(user, newPassword.value);
    return fault ? refuse(context, fault) : context.json({ password: {} });
  })
  .post('/auth/newEmailOTP', signedIn, async context => {
    const { email = '' } = await context.req.json<Fields>();
    // The code is kept under the user id but goes to the new address, so entering it shows that
    // the new address can be read.
    const isSent = sendCode(context.get('site'), context.get('user').customer.userId, email);
    return isSent ? context.json({ success: true, msg: 'Sent' }) : refuse(context, codesLocked);
  })
  .post('/auth/newUserIdOTP', signedIn, async context => {
    const site = context.get('site');
    const { newUserId = '' } = await context.req.json<Fields>();
    if (userWithId(site, newUserId)) return refuse(context, responseStatus.PHONE_NO_ALREADY_REGISTERED_104);
    // The code goes to the new number but is kept under the current user id. The proof in
    // changeUserId is looked up under that same id.
    const isSent = sendCode(site, context.get('user').customer.userId, addressOf(site, newUserId));
    return isSent ? context.json({ success: true, msg: 'Sent' }) : refuse(context, codesLocked);
  })
  .post('/auth/changeUserId', signedIn, async context => {
    const site = context.get('site');
    const user = context.get('user');
    const { profile, credentials } = await context.req.json<{
      profile: { newUserId: string; storeId?: string };
      credentials: { password: Value };
    }>();
    const { userId, contact } = user.customer;
    // Only in Poland must the request name one of the user's own stores. A missing storeId matches
    // none there and is refused.
    if (site.market === 'Poland' && !contact.some(({ storeId }) => storeId === profile.storeId)) {
      return refuse(context, unknownCustomer);
    }
    // Checked again although newUserIdOTP did so, because the id may have been taken between the
    // two calls.
    if (userWithId(site, profile.newUserId)) {
      return refuse(context, responseStatus.PHONE_NO_ALREADY_REGISTERED_104);
    }
    if (!hasProved(site, userId)) return refuse(context, responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123);
    // The password comes before the id. If it is refused, the user id, the phone and the codes are
    // unchanged.
    const fault = changePassword(user, credentials.password.value);
    if (fault) return refuse(context, fault, 400);
    // The codes are stored under the old id, which was read before it is overwritten below.
    site.world.codes.delete(userId);
    user.customer.userId = profile.newUserId;
    user.customer.phone = addressOf(site, profile.newUserId);
    return context.json({ success: true });
  })
  .post('/auth/deactivate', signedIn, context => {
    const { identity } = context.get('site').world;
    const user = context.get('user');
    user.standing = 'inactive';
    // Ends the user's sessions on other devices too, since it compares the user and not the token.
    // Sessions of other users stay.
    identity.sessions = identity.sessions.filter(session => session.user !== user);
    return context.json({ success: true });
  });
