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
const english = globalReducer(undefined, setCurrentLanguageAction(language));

test.each([
  ['the language that is current', setCurrentLanguageAction({ ...language, displayName: 'EN' })],
  ['a popup that is closed', handleIsStoreChangedAction({ data: { showPopUP: false } })],
])('%s draws nothing again', (_what, action) => {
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
  const signedIn = globalReducer(
    signedOut,
    storeContentLoaded([entryOf({ id: 'survey' })], { version: API_VERSION.V1 }),
  );
  expect(signedIn.htmlContentData).toMatchObject([{ id: 'survey' }]);
  expect(globalReducer(signedIn, { type })).toEqual(signedOut);
});

test.each([STORE_REPLACED, LOGOUT_USER_SUCCESS])('after %s a document stays as new as it came with the store', type => {
  const document = (id: string, version_number: number | string) =>
    entryOf({ id, version_number, contentWithTags: { en: `${id} ${version_number}` } });
  const signedOut = globalReducer(english, contentLoaded([document('terms', 3), document('notice', 9)], {}));
  const ofStore = [document('survey', 1), document('notice', '10'), document('terms', 2)];
  const signedIn = globalReducer(signedOut, storeContentLoaded(ofStore, { version: API_VERSION.V1 }));
  const texts = globalReducer(signedIn, { type }).htmlContentData.map(({ content }) => content?.en);
  expect(texts).toEqual(['terms 3', 'notice 10']);
});

test.each([true, false])('the loader while the device is connected: %s', connected => {
  const loading: GlobalState = globalReducer(english, apiLoadingStart());
  expect(globalReducer(loading, setInternetConnectedAction(connected)).loading).toBe(connected);
});
