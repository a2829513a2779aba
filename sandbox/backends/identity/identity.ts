/*
 * Plays an OpenID Connect provider with the authorization code flow and PKCE. An app gets a code
 * in one of two ways: it trades a password for a session token at /api/v1/authn and takes that to
 * /v1/authorize, or the user fills in the sign-in page. The code is then exchanged at /v1/token
 * for a session and its tokens. Session tokens, grants and sessions live in the identity part of
 * the world.
 */
import { createHash } from 'node:crypto';
import { accessToken, signed, startSession, userWithToken } from '@sandbox/access/accessTokens';
import { backend, type SandboxEnv } from '@sandbox/serving/backend';
import { type Session, secretText } from '@sandbox/world/session/identity';
import type { User } from '@sandbox/world/session/users';
import type { Context } from 'hono';

import { authorizationRequest, grantedTo, refused } from './authorization';
import { signInPage } from './signInPage';

const unknownApp = 'This app, or what it asks for, is not known here.';

/**
 * Built from the address the request came to, so the discovery document and the iss claim match
 * the way the caller reached the sandbox.
 */
const issuerOf = (context: Context<SandboxEnv>) =>
  `${new URL(context.req.url).origin}/${context.get('site').market}/identity`;

type PasswordCheck = { user: User } | { refusal: 'LOCKED_OUT' | 'DENIED' };

/**
 * The lock is looked at before the password, so a locked account is reported as such even when the
 * password is wrong. An unknown user, a wrong password and any other standing give the same
 * DENIED.
 */
function checkPassword(user: User | undefined, password: unknown): PasswordCheck {
  if (user?.standing === 'locked') return { refusal: 'LOCKED_OUT' };
  return user?.standing === 'active' && user.password === password ? { user } : { refusal: 'DENIED' };
}

/** The claims about who it is. */
function profileOf(context: Context<SandboxEnv>, user: User) {
  const { featureFlags, googleAccounts } = context.get('site').world;
  const { customer } = user;
  // Google accounts go by their bare user id. The others carry the prefix, in the form that
  // /api/v1/authn expects as a username.
  const prefix = googleAccounts.includes(user) ? '' : featureFlags['Config.OktaUserPrefix'];
  return {
    sub: customer.id,
    name: `${customer.firstName} ${customer.lastName}`,
    given_name: customer.firstName,
    family_name: customer.lastName,
    preferred_username: prefix + customer.userId,
  };
}

/**
 * Serves both the first exchange and each refresh. It reads the refresh token from the session, so
 * a caller that replaces the token must do so beforehand.
 */
function tokens(context: Context<SandboxEnv>, session: Session) {
  const { identity, featureFlags } = context.get('site').world;
  const issuer = issuerOf(context);
  const { tokenLifetime } = identity.settings;
  // The exp claim counts seconds while Date.now() gives milliseconds, hence the division. A
  // lifetime of 3600 ends one hour from now, in step with expires_in.
  const profile = {
    ...profileOf(context, session.user),
    iss: issuer,
    aud: featureFlags['Config.OktaClientId'],
    exp: Date.now() / 1000 + tokenLifetime,
  };
  return context.json({
    token_type: 'Bearer',
    expires_in: tokenLifetime,
    access_token: accessToken(identity, session, issuer),
    refresh_token: session.refreshToken,
    id_token: signed(profile, identity.key),
    scope: 'openid profile offline_access',
  });
}

/** The identity provider: sign-in by password or on its own page, and the tokens that the other back ends ask for. */
export const identity = backend()
  .get('/.well-known/openid-configuration', context => {
    const issuer = issuerOf(context);
    // These addresses have to match the routes below; a renamed route must be changed here too.
    return context.json({
      issuer,
      authorization_endpoint: `${issuer}/v1/authorize`,
      token_endpoint: `${issuer}/v1/token`,
      userinfo_endpoint: `${issuer}/v1/userinfo`,
      revocation_endpoint: `${issuer}/v1/revoke`,
      end_session_endpoint: `${issuer}/v1/logout`,
    });
  })
  .post('/api/v1/authn', async context => {
    const { users, identity, featureFlags } = context.get('site').world;
    const { username, password } = await context.req.json<{ username?: unknown; password?: unknown }>();
    const prefix = featureFlags['Config.OktaUserPrefix'];
    // The prefix is added to the user id and the email before comparing, so the username must
    // arrive with it. Phone numbers and Google accounts are not looked up here, unlike on the
    // sign-in page.
    const named = users.find(({ customer }) =>
      [customer.userId, customer.email].some(name => prefix + name === username),
    );
    const check = checkPassword(named, password);
    if ('user' in check) {
      const sessionToken = secretText();
      // The token stands for a password already checked, and is waiting to be traded for a code at
      // /v1/authorize.
      identity.sessionTokens.set(sessionToken, check.user);
      return context.json({ status: 'SUCCESS', sessionToken });
    }
    // A locked account is answered with status 200 and told apart by the body; a denied one gets
    // 401.
    if (check.refusal === 'LOCKED_OUT') return context.json({ status: 'LOCKED_OUT' });
    return context.json({ errorCode: 'E0000004', errorSummary: 'Authentication failed' }, 401);
  })
  .get('/v1/authorize', context => {
    const request = authorizationRequest(context);
    // Answered in place, not by a redirect, because the return address has not been accepted.
    if (!request) return context.text(unknownApp, 400);
    const { prompt, sessionToken = '', idp } = context.req.query();
    if (prompt !== 'none') return context.html(signInPage({ idp }));

    const { sessionTokens } = context.get('site').world.identity;
    const user = sessionTokens.get(sessionToken);
    // Removed before the outcome is known, so a session token works once. An unknown one sends the
    // app back with login_required.
    sessionTokens.delete(sessionToken);
    return context.redirect(user ? grantedTo(context, request, user) : refused(request));
  })
  .post('/v1/authorize', async context => {
    const request = authorizationRequest(context);
    if (!request) return context.text(unknownApp, 400);
    const { username, password } = await context.req.parseBody<Record<string, string>>();
    const { users, googleAccounts, featureFlags } = context.get('site').world;
    // Google accounts can be found only when the page was opened for registration with Google;
    // otherwise they are treated as unknown names.
    const isSignUp = context.req.query('idp') === featureFlags['Config.OktaGoogleIdpForRegistration'];
    // The test of username keeps an empty entry from matching a customer whose phone or email is
    // empty. Existing users stand first and win over a Google account with the same name.
    const named = [...users, ...(isSignUp ? googleAccounts : [])].find(
      ({ customer }) => username && (customer.phone === username || customer.email === username),
    );
    const check = checkPassword(named, password);
    // Status 303 makes the browser follow with a GET, so the posted password is not sent on to the
    // app.
    if ('user' in check) return context.redirect(grantedTo(context, request, check.user), 303);
    const trouble = check.refusal === 'LOCKED_OUT' ? 'This account is locked.' : 'The name or the password is wrong.';
    return context.html(signInPage({ idp: context.req.query('idp'), username, trouble }));
  })
  .post('/v1/token', async context => {
    const { identity } = context.get('site').world;
    const form = await context.req.parseBody<Record<string, string>>();
    if (form.grant_type === 'refresh_token') {
      // A refresh keeps the session and replaces only its refresh token. A token that matches no
      // session falls through to the code check and, with no code in the form, ends as
      // invalid_grant.
      const session = identity.sessions.find(({ refreshToken }) => refreshToken === form.refresh_token);
      if (session) {
        // Each refresh token works once.
        session.refreshToken = secretText();
        return tokens(context, session);
      }
    }
    const { code = '', code_verifier: verifier = '' } = form;
    const grant = identity.grants.get(code);
    // Deleted before the checks, so a failed attempt uses up the code too.
    identity.grants.delete(code);
    // The verifier is hashed and compared with the challenge sent at the start, which shows that
    // the same app is asking. Client and return address must also be those of the first request.
    // Without a grant the first comparison already fails.
    const isSameApp =
      grant?.codeChallenge === createHash('sha256').update(verifier).digest('base64url') &&
      grant.clientId === form.client_id &&
      grant.redirectUri === form.redirect_uri;
    return isSameApp
      ? tokens(context, startSession(identity, grant.user))
      : context.json({ error: 'invalid_grant' }, 400);
  })
  .get('/v1/userinfo', context => {
    const token = context.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    const user = userWithToken(context.get('site').world.identity, token);
    return user ? context.json(profileOf(context, user)) : context.json({ error: 'invalid_token' }, 401);
  })
  .post('/v1/revoke', async context => {
    const { identity } = context.get('site').world;
    // Checked before anything is removed, so the session outlives a simulated failure.
    if (identity.settings.clearingFails) return context.json({ error: 'temporarily_unavailable' }, 503);
    const { token } = await context.req.parseBody();
    // Only a refresh token ends a session; any other value removes nothing and is still answered
    // with 200. The array is replaced, not changed in place, so a reference taken earlier would go
    // stale.
    identity.sessions = identity.sessions.filter(({ refreshToken }) => refreshToken !== token);
    return context.body(null, 200);
  })
  // No browser stays signed in here, so there is nothing to end.
  .get('/v1/logout', context => {
    // Only this exact address is followed; any other, or none, gets the plain text.
    const target = `${context.get('site').world.featureFlags['Config.OktaRedirectUri']}:/logout`;
    return context.req.query('post_logout_redirect_uri') === target
      ? context.redirect(target)
      : context.text('You are signed out.');
  });
