/*
 * Runs login tasks through perform on a test store, with spies answering for the provider, and
 * checks both the event that comes back and what is left in the store and in storage.
 */
import { LoginType } from '@/config/codes/loginVocabulary';
import { rememberMeRequest } from '@/features/session/signIn/rememberMe';
import { oidc } from '@/platform/oidc';
import type { ProviderAnswer } from '@/platform/oidc/types';
import { accessToken } from '@/state/storage/accessToken';
import { createTestStore } from '@/testing/createTestStore';

import type { LoginEvent } from './loginFlow';
import { perform } from './loginTasks';
import { rememberedUser } from './rememberedUser';

const name = { mobile: '501234101' };

test('a Google user who first cancels the window is known as one, and so is offered no password to change', async () => {
  jest.spyOn(oidc, 'configure').mockResolvedValue(true);
  const tokens = { access_token: 'token' };
  // The answers are used up in order: the first window is cancelled, the second signs the user in.
  jest
    .spyOn(oidc, 'signInWithBrowser')
    .mockResolvedValueOnce({ ok: false, cancelled: true })
    .mockResolvedValueOnce({ ok: true, tokens, username: 'ana@mail.test' });
  const store = createTestStore({ user: { loginType: LoginType.Google } });
  expect(await store.dispatch(perform({ do: 'signInByBrowser' }))).toEqual({
    type: 'refusedInBrowser',
    isCancelled: true,
  });
  // Ends the session between the two tries, so the Google login type has to hold after a log-out
  // as well.
  await store.dispatch(perform({ do: 'endSession' }));
  await store.dispatch(perform({ do: 'signInByBrowser' }));
  expect(store.getState().user.loginType).toBe(LoginType.Google);
});

// A bare refusal is not a lock; LOCKED_OUT makes it one. An unreachable provider gives an event
// without a name, since nobody was turned down.
test.each<[ProviderAnswer, LoginEvent]>([
  [{ ok: false }, { type: 'refused', name, isLocked: false }],
  [
    { ok: false, status: 'LOCKED_OUT' },
    { type: 'refused', name, isLocked: true },
  ],
  [{ ok: false, isUnreachable: true }, { type: 'unanswered' }],
])('a sign-in that the provider answers with %j', async (answer, event) => {
  jest.spyOn(oidc, 'configure').mockResolvedValue(true);
  jest.spyOn(oidc, 'signIn').mockResolvedValue(answer);
  const credentials = { ...name, password: 'Snacks2024' };
  const end = createTestStore().dispatch(perform({ do: 'signIn', credentials, remember: false }));
  expect(await end).toEqual(event);
});

test('a refused or cancelled sign-in leaves the session over which the log-in was opened', async () => {
  const store = createTestStore({ user: { loginstatus: true, userMobile: '501234101', loginType: LoginType.Phone } });
  const { user } = store.getState();
  await accessToken.set('of who is signed in');
  await rememberMeRequest({ mobile: '501234101', password: 'Snacks2024' }, true);
  // With loginstatus true, each of these has to resolve without doing its work.
  for (const task of ['noteRefusal', 'forgetCredentials', 'endTry'] as const)
    await store.dispatch(perform({ do: task }));
  // Compares references: even an equal copy of the user would show that some action had changed
  // the state.
  expect(store.getState().user).toBe(user);
  expect([accessToken.get(), (await rememberedUser()).mobile]).toEqual(['of who is signed in', '501234101']);
});
