/*
 * Checks how the remote list is searched and how a found text becomes a switch, a text or the
 * default, then how `remoteFlagValues` gathers the flags of one market.
 */
import { type FeatureFlagEntry, featureFlagViews, readFlag, readSetting } from './remoteFlags';
import { remoteFlagValues } from './remoteFlagValues';

const { Config_ForceAppUpdate: key } = featureFlagViews;
/**
 * Each call makes a new list, so no row meets settings kept for another.
 */
const listWith = (enable?: string | null): FeatureFlagEntry[] => [{ uid: `FF.Spain.${key}`, enable }];

test.each`
  text             | value
  ${'true'}        | ${true}
  ${'TRUE'}        | ${true}
  ${'false'}       | ${false}
  ${'False'}       | ${false}
  ${' true'}       | ${false}
  ${'untrue'}      | ${false}
  ${'a.eu/false/'} | ${false}
  ${'3'}           | ${'3'}
  ${' V2 '}        | ${' V2 '}
  ${''}            | ${4}
  ${null}          | ${4}
  ${undefined}     | ${4}
`('the text $text is read as $value', ({ text, value }) => {
  // The default is a number, which no setting is ever read as, so a 4 proves that the default was
  // used.
  expect(readFlag(listWith(text), 'Spain', key, 4)).toBe(value);
});

test('a setting is found by its market and key, whatever blanks stand around them, and the first one wins', () => {
  const list: FeatureFlagEntry[] = [
    { enable: 'without a uid' },
    { uid: ` FF.Mexico.${key} `, enable: 'first' },
    { uid: `FF.Mexico.${key}`, enable: 'second' },
  ];
  // Both sides are trimmed: the blanks in the first uid and those around the market's name.
  expect(readSetting(list, ' Mexico ', key)).toBe('first');
  expect(readSetting(list, 'Columbia', key)).toBeUndefined();
  expect(readFlag(null, 'Mexico', key, 'default')).toBe('default');
});

test('each flag has its own key and default', () => {
  const flags = remoteFlagValues([], 'Spain', false);
  expect(flags).toMatchObject({
    YourProductRewards_EnableOTP: true,
    Basket_Deposits: false,
    Config_ProductApiVersion: 'v1',
    Config_Stripe_MaxVisiblePaymentMethods: 4,
    Config_CharactersNotAllowed: undefined,
  });
  // Adding or dropping a flag changes this count.
  expect(Object.keys(flags)).toHaveLength(92);
});

test('the button for Google follows the device', () => {
  const uid = `FF.Spain.${featureFlagViews.Registration_EnableGoogleSignInForIOS}`;
  const list = [{ uid, enable: 'false' }];
  expect(remoteFlagValues(list, 'Spain', true).Registration_EnableGoogleSignIn).toBe(false);
  // The list sets only the iOS key, so here the default answers.
  expect(remoteFlagValues(list, 'Spain', false).Registration_EnableGoogleSignIn).toBe(true);
});
