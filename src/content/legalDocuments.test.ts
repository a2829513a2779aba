/*
 * Checks which documents a user is asked to accept and when a newer version opens the terms
 * screen. Each test sets the market first, then builds a store from two maps of versions, the
 * current ones and the accepted ones, and passes its state to the functions under test. The market
 * has to be set before they run, because they read the flags of the current one.
 */
import type { Market } from '@/config/markets';
import { entryOf } from '@/state/global/contentEntries';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { documentsToAccept, hasNewTerms, legalDocuments } from './legalDocuments';

type Versions = Record<string, number | string>;

/**
 * Gives all documents the same version, so `every(2)` against `every(1)` makes everything new.
 */
const every = (version: number): Versions => Object.fromEntries(legalDocuments.map(({ id }) => [id, version]));

/** Documents in their current versions, and in those that the user accepted. */
function stateOf(current: Versions, accepted: Versions, settings: readonly string[] = []) {
  // Each entry is tagged with its own id and goes into both content lists, so a lookup finds the
  // same version in either.
  const entries = Object.entries(current).map(([id, version_number]) => ({ id, tags: [id], version_number }));
  const termsAccepted = Object.entries(accepted).map(([contentId, version_number]) => ({ contentId, version_number }));
  // The names of the flags contain Spain, so a test that passes `settings` has to choose that
  // market. The user detail is present, which keeps these cases apart from a closed account, where
  // all documents are compared more strictly.
  return createTestStore({
    global: {
      contentData: entries,
      htmlContentData: entries,
      featureFlags: settings.map(name => ({ uid: `FF.Spain.Registration.UserDetail.${name}`, enable: 'true' })),
    },
    user: { userDetail: { customers: { id: '1', termsAccepted } } },
  }).getState();
}

type State = ReturnType<typeof stateOf>;

const asked = (state: State) => documentsToAccept(state).map(({ name }) => name);
/**
 * Lists the moments at which the screen opens; an empty list means that it doesn't open at all.
 */
const opensAfter = (state: State) => (['start', 'login'] as const).filter(moment => hasNewTerms(state, moment));

// The names stand in the order of `legalDocuments`, which filtering keeps, so reordering that list
// breaks these rows.
test.each<[Market, string[]]>([
  ['Colombia', ['terms', 'gdpr']],
  ['Brazil', ['terms', 'privacyPolicy']],
  ['Spain', ['terms']],
  ['Turkey', ['terms', 'gdpr']],
  ['Russia', ['terms']],
  ['Portugal', ['terms']],
  ['NewZealand', ['terms', 'gdpr']],
  ['DominicanRepublic', ['terms', 'gdpr']],
  ['Romania', ['terms', 'gdpr']],
  ['Mexico', ['terms', 'privacyPolicy']],
  ['MexicoWholesaler', ['terms']],
  ['Thailand', ['terms', 'privacyNotice']],
  ['Poland', ['terms']],
  ['Chile', ['terms', 'privacyPolicy']],
  ['Argentina', ['terms', 'privacyPolicy']],
])('when everything is new, %s asks for %p, and each of them alone opens the screen', (market, names) => {
  setMarket(market);
  expect(asked(stateOf(every(2), every(1)))).toEqual(names);

  // Raises one document at a time to version 2 while the rest stay at the accepted 1. A document
  // that the market doesn't ask for must not open the screen, even though it is newer.
  const opening = legalDocuments.filter(({ id }) => opensAfter(stateOf({ ...every(1), [id]: 2 }, every(1))).length > 0);
  expect(opening.map(({ name }) => name)).toEqual(names);
});

// The second document is marked as skipped at the start, so a new version of it counts after a
// log-in only.
test.each([
  ['GDPRAdditional', 'gdprAdditional', ['start', 'login']],
  ['PrivacyPolicyAndPrivacyNotice', 'policyAndNotices', ['login']],
])('the remote configuration adds a document with %s', (setting, name, moments) => {
  setMarket('Spain');
  expect(asked(stateOf(every(2), every(1), [setting]))).toEqual(['terms', name]);
  // Only this document gets an entry. The others have no version, which becomes NaN, and no
  // comparison with NaN finds them newer.
  const onlyThis = legalDocuments.filter(document => document.name === name).map(({ id }) => [id, 2]);
  expect(opensAfter(stateOf(Object.fromEntries(onlyThis), every(1), [setting]))).toEqual(moments);
});

// Versions compare as numbers: 10 is newer than '9', though as text it would sort before it. With
// 2 current and 3 accepted, or nothing accepted, `gdpr` doesn't open the screen but is asked for
// once it is open, because it has `asksUnlessSame`. The terms lack that mark and need a version
// above the accepted one, so the same numbers leave them out.
test.each<{ current: Versions; accepted: Versions; opens: boolean; names: string[] }>([
  { current: { gdpr: 10 }, accepted: { gdpr: '9' }, opens: true, names: ['gdpr'] },
  { current: { gdpr: '3' }, accepted: { gdpr: 3 }, opens: false, names: [] },
  { current: { gdpr: 2 }, accepted: { gdpr: 3 }, opens: false, names: ['gdpr'] },
  { current: { gdpr: 2 }, accepted: {}, opens: false, names: ['gdpr'] },
  { current: { gdpr: '' }, accepted: {}, opens: false, names: [] },
  { current: {}, accepted: { gdpr: 1 }, opens: false, names: [] },
  { current: { 'terms-and-conditions': 2 }, accepted: {}, opens: false, names: [] },
  { current: { 'terms-and-conditions': 2 }, accepted: { 'terms-and-conditions': 3 }, opens: false, names: [] },
])('$current, accepted in $accepted: opens the screen $opens, which asks for $names', row => {
  // Romania asks for the terms and `gdpr`, the two documents that the rows use.
  setMarket('Romania');
  const state = stateOf(row.current, row.accepted);
  expect([hasNewTerms(state, 'login'), asked(state)]).toEqual([row.opens, row.names]);
});

test('a document found by its tag is recorded under its own id, in the version that made it new', () => {
  setMarket('Thailand');
  const state = stateOf({}, { 'privacy-notice': 1 });
  const found = entryOf({ id: 'notice-of-may', tags: ['privacy-notice'], version_number: 4 });
  // Loaded before the sign-in, the public list can still have the version that was accepted.
  const contentData = [entryOf({ id: 'privacy-notice', version_number: 1 })];
  const asked = documentsToAccept({ ...state, global: { ...state.global, htmlContentData: [found], contentData } });
  // The entry's own id, `notice-of-may`, must not show up here: acceptance is looked up under the
  // document's id, so a record under another one would leave version 4 unaccepted.
  expect(asked).toEqual([{ name: 'privacyNotice', id: 'privacy-notice', version_number: 4 }]);
});
