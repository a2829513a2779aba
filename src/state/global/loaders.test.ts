/*
 * Runs the loaders through the real `createReduxApi` and a test store, with only `send` replaced,
 * so a test covers the way from an answer to the changed state. `next` queues what the back end
 * does and has to come before the dispatch that uses it. `start` builds a store of its own for
 * each test, and the tests then look at the resolved value, the global state and the number of
 * requests.
 */
import { RequestFailure, send } from '@/api/clients/send';
import { createReduxApi } from '@/state/calls/reduxApi';
import { LOGOUT_USER_SUCCESS } from '@/state/sharedActionTypes';
import { createTestStore } from '@/testing/createTestStore';
import { testLoaders } from '@/testing/loaderTables';

import { entryOf } from './contentEntries';
import {
  changeNotificationStatus,
  getAllContentAction,
  getAllContentActionWithToken,
  getAllNotificationAction,
  getContentFaq,
  getFeatureFlagAction,
  getGrowthBookFeatureFlags,
  getTranslationAction,
} from './loaders';
import type { GlobalState } from './types';

// The rest of the module stays real, so the `RequestFailure` made by `next` is the same class that
// the app's code imports. Jest lifts this call above the imports, which is why the loaders already
// get the mocked `send`.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const backEnd = jest.mocked(send);

const answer = (status: number, data: unknown = {}) => ({
  status,
  data,
  headers: {},
  request: { url: 'https://main.test/v1/', method: 'GET' },
});

/** What the back end does next: an answer, or nothing for a lost connection. */
function next(status?: number, data?: unknown) {
  // Each call of `next` serves one request. A loader that sent a second one would get undefined
  // from the mock instead of an answer.
  if (status) backEnd.mockResolvedValueOnce(answer(status, data));
  else backEnd.mockRejectedValueOnce(new RequestFailure('Network Error'));
}

/**
 * `global` reads the store anew at each call. A result that is kept, such as `before` further
 * down, is therefore the state of that moment.
 */
function start(global: Partial<GlobalState> = {}) {
  const store = createTestStore({ global, store: { currentStore: { storeId: '100' } } });
  return { store, dispatchApi: createReduxApi(store).dispatchApi, global: () => store.getState().global };
}

// A reset also drops answers that were queued but not used, as happens when a load is skipped
// because its data is fresh. Clearing only the recorded calls would hand such an answer to the
// next test.
beforeEach(() => backEnd.mockReset());

const both = { isWMRNotificationEnabled: true, wmrNotifications: true };
/**
 * Built with `entryOf`, so it has the six lists that stored entries have. Without them the exact
 * comparisons with the state would fail.
 */
const terms = entryOf({
  id: 'terms',
  title: { en: 'Terms' },
  content: { en: 'Text' },
  contentWithTags: { en: '<b>Text</b>' },
});
const help = entryOf({
  id: 'help',
  title: { en: 'Help' },
  content: { en: 'Call' },
  contentWithTags: { en: '<b>Call</b>' },
});
/**
 * The form in which the HTML list holds the entry: '<b>Call</b>' takes the place of 'Call' as its
 * content.
 */
const helpWithMarkup = { ...help, content: help.contentWithTags };
const flags = [{ uid: 'FF.Poland.Config.CurrencyCode', enable: 'PLN' }];

/**
 * Each collection starts filled, so a test can tell data that was kept from data that was emptied.
 * `translationLastFetched` is one millisecond into 1970, so the stored texts do not pass for
 * fresh.
 */
const stored: Partial<GlobalState> = {
  translation: { hello: { en: 'Hello' } },
  contentData: [terms],
  contentDataWithToken: [terms],
  locales: { translation: ['en'], contentData: ['en'], contentDataWithToken: ['en'] },
  translationLastFetched: 1,
  featureFlags: flags,
  growthBookFeatureFlags: { old: { defaultValue: true } },
  notificationData: [{ date: '2024-03-02', data: [] }],
};

type Start = ReturnType<typeof start>;
/**
 * Each load takes the app it runs on, so every row can use a new store. The keys are the names
 * that the rows have to use, checked through `keyof typeof loads`.
 */
const loads = {
  translations: ({ dispatchApi }: Start) => dispatchApi(getTranslationAction, { refresh: true }),
  'public content': ({ dispatchApi }: Start) => dispatchApi(getAllContentAction, { refresh: true }),
  "the store's content": ({ dispatchApi }: Start) => dispatchApi(getAllContentActionWithToken, { version: 'v1' }),
  flags: ({ dispatchApi }: Start) => dispatchApi(getFeatureFlagAction),
  experiments: ({ dispatchApi }: Start) => dispatchApi(getGrowthBookFeatureFlags),
  notifications: ({ dispatchApi }: Start) => dispatchApi(getAllNotificationAction, both),
};

// 200 replaces what is stored, a refusal empties some of it, and a failed call keeps it all.
test.each<[keyof typeof loads, number | undefined, unknown, unknown, Partial<GlobalState>]>([
  [
    'translations',
    200,
    { bye: { es: 'Adiós' } },
    true,
    {
      translation: { bye: { es: 'Adiós' } },
      locales: { translation: ['es'], contentData: ['en'], contentDataWithToken: ['en'] },
      translationLastFetched: expect.any(Number),
    },
  ],
  ['translations', 401, {}, false, { translation: {}, isTranslationTimedOut: true, translationLastFetched: 0 }],
  ['translations', 500, {}, false, { isTranslationTimedOut: true }],
  ['translations', undefined, {}, false, { isTranslationTimedOut: true }],
  ['public content', 200, { data: [help] }, [help], { contentData: [help], htmlContentData: [helpWithMarkup] }],
  ['public content', 204, {}, undefined, { contentData: [], isContentTimedOut: true }],
  ['public content', undefined, {}, undefined, { isContentTimedOut: true }],
  [
    "the store's content",
    200,
    { data: [help] },
    [help],
    { contentDataWithToken: [help], storeContentLoad: 'loaded', htmlContentData: [helpWithMarkup] },
  ],
  ["the store's content", 401, {}, undefined, { contentDataWithToken: [], storeContentLoad: 'failed' }],
  ["the store's content", undefined, {}, undefined, { storeContentLoad: 'failed' }],
  ['flags', 200, { featureFlags: [] }, [], { featureFlags: [] }],
  ['flags', 401, {}, null, { featureFlags: [], isFeatureFlagsTimedOut: true }],
  ['flags', 500, {}, null, { isFeatureFlagsTimedOut: true, isFeatureFlagApiDown: true }],
  ['flags', undefined, {}, null, { isFeatureFlagsTimedOut: true, isFeatureFlagApiDown: true }],
  ['experiments', 200, { features: {} }, { features: {} }, { growthBookFeatureFlags: {} }],
  ['experiments', 401, {}, undefined, { isGrowthBookFeatureFlagsTimedOut: true }],
  ['experiments', undefined, {}, undefined, { isGrowthBookFeatureFlagsTimedOut: true }],
  ['notifications', 200, {}, true, { notificationData: [] }],
  ['notifications', 401, {}, false, {}],
  ['notifications', undefined, {}, false, {}],
])('%s answered with %s', async (collection, status, body, resolved, changes) => {
  const app = start(stored);
  const before = app.global();
  next(status, body);
  expect(await loads[collection](app)).toEqual(resolved);
  // Compares the whole slice, so a row has to name each field that changes, and all others must be
  // as before. For translations answered with 500 only `isTranslationTimedOut` is named: the texts
  // and the time of the last fetch have to survive.
  expect(app.global()).toEqual({ ...before, ...changes });
});

describe('one more language', () => {
  // 'es' is missing from the stored `locales`, and `refresh` is off: the loaders have to ask, and
  // add the answer to what is there instead of replacing it.
  const request = { locale: 'es', refresh: false, forceChange: true };

  // Covers three ways for an entry to find its place. The first one sent has no id and is expected
  // on `terms`, which stands at the same position; 'help' shares its id with a held entry; 'news'
  // is held nowhere and goes to the end.
  test('joins the others, entry by entry', async () => {
    const app = start({ ...stored, contentData: [terms, help] });
    next(200, { hello: { es: 'Hola' }, bye: { es: 'Adiós' } });
    await app.dispatchApi(getTranslationAction, request);
    next(200, {
      data: [
        { title: { es: 'Condiciones' } },
        { id: 'help', title: { es: 'Ayuda' } },
        { id: 'news', title: { es: 'Novedades' } },
      ],
    });
    await app.dispatchApi(getAllContentAction, request);

    // A partial match, since the expected 'news' leaves out the empty lists that stored entries
    // also have.
    expect(app.global()).toMatchObject({
      translation: { hello: { en: 'Hello', es: 'Hola' }, bye: { es: 'Adiós' } },
      contentData: [
        { ...terms, title: { en: 'Terms', es: 'Condiciones' } },
        { ...help, title: { en: 'Help', es: 'Ayuda' } },
        { id: 'news', title: { es: 'Novedades' } },
      ],
      locales: { translation: ['en', 'es'], contentData: ['en', 'es'], contentDataWithToken: ['en'] },
    });
    // The tests share `stored`, so joining has to build new objects. Writing 'es' into the held
    // ones would leak into the tests that follow.
    expect(stored.translation).toEqual({ hello: { en: 'Hello' } });
  });

  // A lookup by id alone would put both answers on one entry. The first sent has to go to the
  // first held, and the second to the second.
  test('joins each of two entries that share an id', async () => {
    const app = start({ ...stored, contentData: [terms, { ...terms, title: { en: 'More terms' } }] });
    next(200, {
      data: [
        { id: 'terms', title: { es: 'Condiciones' } },
        { id: 'terms', title: { es: 'Más condiciones' } },
      ],
    });
    await app.dispatchApi(getAllContentAction, request);
    expect(app.global().contentData.map(({ title }) => title)).toEqual([
      { en: 'Terms', es: 'Condiciones' },
      { en: 'More terms', es: 'Más condiciones' },
    ]);
  });

  // A 401 or a 204 empties the collection when all of it was asked for. For a single further
  // language the same answers have to leave it whole.
  test.each([401, 204, 500, undefined])('costs none of the others when it is answered with %s', async status => {
    const app = start(stored);
    for (const load of [getTranslationAction, getAllContentAction, getAllContentActionWithToken]) {
      next(status);
      // `load` may be any of three loaders with different results, so the type arguments are given
      // by hand.
      await app.dispatchApi<typeof request, unknown>(load, request);
    }
    // `stored` includes `locales`, so this also pins that 'es' is not noted as held after a
    // failure.
    expect(app.global()).toMatchObject({ ...stored, isTranslationTimedOut: true, isContentTimedOut: true });
  });

  // 'en' is in the stored `locales`, and that is enough to skip the request, however old the texts
  // are. The content loader still resolves to the very list in the state, hence `toBe`.
  test('is not asked for again', async () => {
    const app = start(stored);
    await app.dispatchApi(getTranslationAction, { ...request, locale: 'en' });
    expect(await app.dispatchApi(getAllContentAction, { ...request, locale: 'en' })).toBe(app.global().contentData);
    expect(backEnd).not.toHaveBeenCalled();
  });
});

test('flags that come again as they were stay the same list, so no screen is drawn for them', async () => {
  const app = start(stored);
  // The records are copied, so they are equal but not identical to the held ones. Only a
  // comparison by value can then keep the old list.
  next(200, { featureFlags: flags.map(flag => ({ ...flag })) });
  await app.dispatchApi(getFeatureFlagAction);
  expect(app.global().featureFlags).toBe(flags);
});

// The limit comes as a text. With '5' the texts stay fresh for 300,000 ms: 4 minutes are 240,000
// and send nothing, 6 are 360,000 and load. Without a limit 2 minutes are already too old, while a
// limit that is no number sends nothing even at 9.
test.each`
  minutes      | age  | loads
  ${'5'}       | ${4} | ${false}
  ${'5'}       | ${6} | ${true}
  ${undefined} | ${2} | ${true}
  ${'often'}   | ${9} | ${false}
`('translations $age minutes old, fresh for $minutes', async ({ minutes, age, loads: expected }) => {
  const app = start({ translationLastFetched: Date.now() - age * 60_000 });
  next(200);
  await app.dispatchApi(getTranslationAction, { numMinutesToStale: minutes, refresh: true });
  expect(backEnd).toHaveBeenCalledTimes(expected ? 1 : 0);
});

// The caller can tell the outcomes apart: null is a refusal, false a lost connection, and an empty
// list a proper answer.
test.each([
  [200, { data: [] }],
  [401, null],
  [undefined, false],
])('the questions answered with %s, and the loader that ends', async (status, resolved) => {
  const app = start();
  next(status, { data: [] });
  // Not awaited yet, because the loader has to be seen while the call is under way. Everything up
  // to the first wait runs at once, so `loading` is already true on the next line.
  const faqs = app.dispatchApi(getContentFaq, { tags: 'mobile' });
  expect(app.global().loading).toBe(true);
  expect(await faqs).toEqual(resolved);
  expect(app.global().loading).toBe(false);
});

/**
 * Shared by the rows for both kinds of content, which ask the same address and get the same shape.
 * They differ in scope: only the public content is marked 'always'.
 */
const content = { address: 'content', answer: { data: [{ id: 'help' }] }, takes: ['{}', 'data'] };

// The experiments name a whole address, as their definitions come from another host than the main
// API. The translations are the only row that starts from filled state.
testLoaders([
  {
    name: 'translations',
    load: api => api(getTranslationAction, { refresh: true }),
    address: 'translation',
    answer: { bye: { en: 'Bye' } },
    scope: 'always',
    state: { global: stored },
  },
  { name: 'public content', load: api => api(getAllContentAction, { refresh: true }), ...content, scope: 'always' },
  { name: "the store's content", load: api => api(getAllContentActionWithToken, { refresh: true }), ...content },
  {
    name: 'questions',
    load: api => api(getContentFaq, { tags: 'mobile' }),
    address: 'faqs',
    answer: { data: [{ id: 'orders', tags: ['DO'], section: [{ faqs: [{}] }] }] },
    takes: ['{}', 'data', 'data.0.tags', 'data.0.section', 'data.0.section.0.faqs'],
    scope: 'always',
  },
  {
    name: 'flags',
    load: api => api(getFeatureFlagAction),
    address: 'featuresList',
    answer: { featureFlags: flags },
    scope: 'always',
  },
  {
    name: 'experiments',
    load: api => api(getGrowthBookFeatureFlags),
    address: 'https://experiments.test/api/features/experiments-key',
    answer: { features: { new: { defaultValue: true } } },
    takes: ['{}'],
    scope: 'always',
  },
  {
    name: 'notifications',
    load: api => api(getAllNotificationAction, both),
    address: 'wmr-service',
    answer: { notification: [{ id: 1, isUnread: true }] },
    takes: ['{}', 'notification'],
  },
  {
    name: 'a read notification',
    load: api => api(changeNotificationStatus, { notificationID: 1, ...both }),
    address: 'wmr-service/processRead',
    answer: { success: true },
    takes: ['{}'],
    scope: 'always',
  },
]);

// `broken` goes altogether, whereas `helpline` loses only its null: 800100200 is kept as
// '800100200'. The three loads share one store, and each answer is queued right before the load
// that takes it.
test('an entry of the texts, the content or the flags that is no record is passed over, and a number is a text', async () => {
  const app = start();
  next(200, { broken: null, hello: { en: 'Hello' }, helpline: { en: 800100200, es: null } });
  await loads.translations(app);
  next(200, { data: [null, help] });
  await loads['public content'](app);
  next(200, { featureFlags: [null, ...flags] });
  await loads.flags(app);
  const { translation, contentData, featureFlags } = app.global();
  expect([translation, contentData, featureFlags]).toEqual([
    { hello: { en: 'Hello' }, helpline: { en: '800100200' } },
    [help],
    flags,
  ]);
});

describe('notifications', () => {
  const notification = { id: 1, type: 'PUSH', title: 'New', date: '2024-03-02', isUnread: true };
  const loaded = { notificationData: [{ date: '2024-03-02', data: [notification] }], unreadNotificationCount: 1 };

  test('are not left for the next account', async () => {
    const app = start({});
    next(200, { notification: [notification] });
    await app.dispatchApi(getAllNotificationAction, both);
    // Shows that the notification did arrive. Without this, the check after the logout would also
    // hold for a store that never had one.
    expect(app.global()).toMatchObject(loaded);
    app.store.dispatch({ type: LOGOUT_USER_SUCCESS });
    expect(app.global()).toMatchObject({
      notificationData: [],
      unreadNotificationCount: 0,
    });
  });

  test('can be marked as read', async () => {
    const app = start();
    next(200, { success: true });
    expect(await app.dispatchApi(changeNotificationStatus, { notificationID: 1, ...both })).toMatchObject({
      data: { success: true },
    });
    // The market's switch and the experiment disagree: no one can be told.
    const request = { notificationID: 1, ...both, wmrNotifications: false };
    // Has to resolve to false without a request, so the count below stays at the one call made
    // before.
    expect(await app.dispatchApi(changeNotificationStatus, request)).toBe(false);
    expect(backEnd).toHaveBeenCalledTimes(1);
  });
});
