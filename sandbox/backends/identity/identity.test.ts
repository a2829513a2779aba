/*
 * Goes through the identity provider's sign-in page over HTTP, from the form to the exchange of a
 * code for tokens, and checks what is refused on the way. The tests share one sandbox and use the
 * market Mexico.
 */
import { startSandbox } from '@sandbox/server';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

// "verifier" and its SHA-256 in base64url.
const challenge = 'iMnq5o6zALKXGivsnlom_0F5_WYda32GHkxlV7mq7hQ';
/**
 * A function, because the sandbox has no address until beforeAll has run. The origin is the
 * sandbox's own, which is what makes this return address acceptable.
 */
const wayBack = () => `${sandbox.address}/Mexico/app/`;

/**
 * The defaults form a request that is accepted; changes are spread last, so a test can spoil a
 * single field. The ampersand in the state shows whether it survives encoding both ways.
 */
const authorizeAddress = (changes: Record<string, string> = {}) =>
  `${sandbox.address}/Mexico/identity/v1/authorize?${new URLSearchParams({
    client_id: 'sandbox-app',
    redirect_uri: wayBack(),
    response_type: 'code',
    code_challenge: challenge,
    code_challenge_method: 'S256',
    state: 'a&b',
    ...changes,
  })}`;

/** Fills in the form of the sign-in page. */
const submit = (username: string, password: string) =>
  fetch(authorizeAddress(), { method: 'POST', body: new URLSearchParams({ username, password }), redirect: 'manual' });

// The first exchange removes the code whether or not the verifier fits, so the second gives 400 in
// both cases.
test.each([
  ['another verifier', 'other', 400],
  ['the right verifier', 'verifier', 200],
])('a code from the sign-in page is worth tokens once: %s', async (_case, code_verifier, status) => {
  const answer = await submit('5512345101', 'Snacks2024');
  const address = new URL(answer.headers.get('location') ?? '');
  expect(address.searchParams.get('state')).toBe('a&b');
  const body = () =>
    new URLSearchParams({
      grant_type: 'authorization_code',
      client_id: 'sandbox-app',
      redirect_uri: wayBack(),
      code: address.searchParams.get('code') ?? '',
      code_verifier,
    });
  const exchange = () => fetch(`${sandbox.address}/Mexico/identity/v1/token`, { method: 'POST', body: body() });
  expect((await exchange()).status).toBe(status);
  expect((await exchange()).status).toBe(400);
});

test('the sign-in page says what is wrong, and shows what was typed as text', async () => {
  // Put in raw, this name would close an attribute and open a tag; the test fails as soon as the
  // page stops escaping it.
  const page = await (await submit('"><b>', 'Snacks2024')).text();
  expect(page).toContain('The name or the password is wrong.');
  expect(page).not.toContain('<b>');
});

test.each([
  ['redirect_uri', 'https://elsewhere.test/'],
  ['client_id', 'other-app'],
])('nobody is led to an app that is not known: %s', async (name, value) => {
  // Redirects are not followed, so a redirect to the foreign address would show up as a status
  // other than 400.
  expect((await fetch(authorizeAddress({ [name]: value }), { redirect: 'manual' })).status).toBe(400);
});
