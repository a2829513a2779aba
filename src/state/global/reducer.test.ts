/*
 * Drives the global reducer with action creators and checks what stays and what goes when the
 * store popup changes, the store is replaced, the user logs out or the connection drops. The cases
 * start from one shared state with a language chosen. Some compare the whole resulting state, so
 * that a field which a reset leaves behind shows up as a difference.
 */
import { API_VERSION } from '@/config/environment';
import { LOGOUT_USER_SUCCESS, STORE_REPLACED } from '@/state/sharedActionTypes';

import {
  apiLoadingStart,
  contentLoaded,
  handleIsStoreChangedAction,
  notificationsLoaded,
  setCurrentLanguageAction,
  setInternetConnectedAction,
  storeContentLoaded,
} from './actions';
import { entryOf } from './contentEntries';
import { globalReducer } from './reducer';
import type { GlobalState, LanguageEntry } from './types';

const language: LanguageEntry = {
  language: 'English',
  languageCode: 'en',
  siteId: 25,
  displayName: 'English',
  displaySubName: 'language.english',
};
/**
 * Passing undefined makes the reducer start from its own initial state. The tests can share the
 * result because the reducer returns new objects instead of changing the one it gets. Its language
 * 'en' also decides which code a reset keeps further down.
 */
const english = globalReducer(undefined, setCurrentLanguageAction(language));

test.each([
  ['the language that is current', setCurrentLanguageAction({ ...language, displayName: 'EN' })],
  ['a popup that is closed', handleIsStoreChangedAction({ data: { showPopUP: false } })],
])('%s draws nothing again', (_what, action) => {
  // An equal copy would fail here, because toBe compares identity. The renamed entry changes
  // nothing, as the reducer compares the languageCode alone.
  expect(globalReducer(english, action)).toBe(english);
});

test('what changes in the store popup leaves the rest of it', () => {
  const { storeChanged } = globalReducer(english, handleIsStoreChangedAction({ data: { showPopUP: true } }));
  expect(storeChanged).toEqual({ showPopUP: true, isStorePicked: false, storeSelected: false });
});

test("another store's notifications and content go, also when its own can't be loaded", () => {
  const day = { date: '2024-03-02', data: [{ id: 1, type: 'PUSH', title: '', isUnread: true }] };
  const notified = globalReducer(english, notificationsLoaded([day]));
  const survey = entryOf({ id: 'survey', title: { en: 'Survey' } });
  const told = globalReducer(notified, storeContentLoaded([survey], {}));
  expect([told.unreadNotificationCount, told.contentDataWithToken]).toEqual([1, [survey]]);
  // With its languages: one that still counted as there would not be asked for.
  expect(globalReducer(told, { type: STORE_REPLACED })).toEqual(english);
});

test.each([STORE_REPLACED, LOGOUT_USER_SUCCESS])('after %s everyone finds the legal documents again', type => {
  const terms = entryOf({ id: 'terms', contentWithTags: { en: '<p>Terms</p>' } });
  const signedOut = globalReducer(english, contentLoaded([terms], {}));
  // Version V1 makes the store's list take over htmlContentData, which is what the reset has to
  // undo.
  const signedIn = globalReducer(
    signedOut,
    storeContentLoaded([entryOf({ id: 'survey' })], { version: API_VERSION.V1 }),
  );
  expect(signedIn.htmlContentData).toMatchObject([{ id: 'survey' }]);
  expect(globalReducer(signedIn, { type })).toEqual(signedOut);
});

test.each([
  { type: STORE_REPLACED, notice: '10', texts: ['terms 3', 'notice 10'], languages: ['en'] },
  { type: LOGOUT_USER_SUCCESS, notice: '10', texts: ['terms 3', 'notice 10'], languages: ['en'] },
  { type: LOGOUT_USER_SUCCESS, notice: 9, texts: ['terms 3', 'notice 9'], languages: ['en', 'th'] },
])('after $type the notice $notice stays as it came with the store', ({ type, notice, texts, languages }) => {
  const document = (id: string, version_number: number | string, title = {}) =>
    entryOf({ id, title, version_number, contentWithTags: { en: `${id} ${version_number}` } });
  const everyones = [document('terms', 3, { en: 'Terms', th: 'ข้อตกลง' }), document('notice', 9), document('', 1)];
  // As numbers '10' beats 9, while terms 2 loses to 3. The entries without an id never match each
  // other, so the public ' 1' stays although the store sent a 2. The survey has no public
  // counterpart and goes.
  const ofStore = [document('', 2), document('survey', 1), document('notice', notice), document('terms', 2)];
  const signedOut = globalReducer(english, contentLoaded(everyones, {}));
  const signedIn = globalReducer(signedOut, storeContentLoaded(ofStore, { version: API_VERSION.V1 }));
  const { htmlContentData, locales } = globalReducer(signedIn, { type });
  expect(htmlContentData.map(({ content }) => content?.en)).toEqual([...texts, ' 1']);
  // Another language is asked for again, in which the newer one has not come.
  expect(locales.contentData).toEqual(languages);
});

test.each([true, false])('the loader while the device is connected: %s', connected => {
  const loading: GlobalState = globalReducer(english, apiLoadingStart());
  // Going offline ends the loader; a message that the device is online leaves a running one alone.
  expect(globalReducer(loading, setInternetConnectedAction(connected)).loading).toBe(connected);
});
