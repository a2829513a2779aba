/*
 * Runs the announcements hook together with the real catalogue loading, so that only the sending
 * of requests and the navigation are replaced. Each test opens a store with a table of answers,
 * waits for the loads to settle and reads the ids shown, announcements first and clickable banners
 * after them. The tests cover which entries a store sees and in what order, what a change of store
 * does to content and delivery check, and where a press leads.
 */
import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import type { Market } from '@/config/markets';
import { useCatalogueLoading } from '@/features/catalogue/hooks/loading/useCatalogueLoading';
import { setCurrentStore } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { links } from '@/platform/links';
import { storeContentRefused } from '@/state/global/actions';
import { entryOf } from '@/state/global/contentEntries';
import type { SentContent } from '@/state/global/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';
import { DateTime } from '@/utils/dateTime';

import { useAnnouncementItem } from './useAnnouncementItem';

// The rest of the module stays real, so the RequestFailure thrown below is the same class that the
// app's own code gets from it.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * Jest lifts mock factories above the imports and lets them refer only to outer variables whose
 * name begins with "mock", so the prefix has to stay. One object serves all tests, and its calls
 * add up until they are cleared.
 */
const mockNavigate = { RedirectToView: jest.fn() };
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => mockNavigate }));

const clubPicture = 'https://pictures.test/club.png';
/**
 * The order here matters: "last" stands first but has no displayOrder, so a list sorted by
 * displayOrder can be told from one left as it came.
 */
const content: SentContent[] = [
  { id: 'last', tags: ['Announcements'] },
  { id: 'news', tags: ['Announcements'], displayOrder: 3 },
  { id: 'delivery', tags: ['Announcements', 'Delivery Banner'], displayOrder: 1 },
  { id: 'film', tags: ['Announcements', 'InteractiveVideo'], displayOrder: 2 },
  {
    id: 'club',
    tags: ['Announcements', 'loyalty-club'],
    displayOrder: 4,
    images: [
      { id: 'card', image: 'https://pictures.test/card.png' },
      { id: 'club_loyalty_announcement_banner', image: clubPicture },
    ],
  },
  { id: 'offer', tags: ['Clickable Banners', 'DO', 'CEDO'], landingPage: 'Account-page_Your-Rewards' },
  { id: 'products', tags: ['Clickable Banners', 'CE'] },
];

/** Deliveries of which the next one has its last hour after so many days, announced two days before. */
const deliveries = (days: number) => ({
  deliveryDate: {
    deliveryDates: [-1, days].map(away => ({
      orderCutOffTime: DateTime().add(away, 'day').format('YYYY-MM-DDTHH:mm:ss'),
      leadTime: 48,
    })),
  },
});

/** The answers of the back ends by store and kind of call; without one the call fails. */
type Answers = Record<string, unknown>;

interface Opened {
  market?: Market;
  answers: Answers;
  current?: Partial<Store>;
  stored?: SentContent[];
  flags?: Record<string, string>;
}

/**
 * The loading fills the state from which the section reads, so both have to run under the same
 * providers.
 */
function useLoadedSection() {
  useCatalogueLoading();
  return useAnnouncementItem();
}

/**
 * Sets the market, the answers and the state before the hook renders, since the loads start with
 * the first render. A flag such as ClubLoyalty.Program is stored under the uid
 * "FF.Poland.ClubLoyalty.Program" and read by the hook as ClubLoyalty_Program.
 */
async function open({ market = 'Poland', answers, current, stored = [], flags = {} }: Opened) {
  setMarket(market);
  jest
    .mocked(send)
    .mockReset()
    .mockImplementation(async ({ url, method }) => {
      // An address ending in "content?storeId=1" is looked up as "content 1". The await lets an
      // answer be a promise, which a test can settle when it likes.
      const data = await answers[url.replace('?storeId=', ' ')];
      if (!data) throw new RequestFailure('Network Error');
      return { status: 200, data, headers: {}, request: { url, method } };
    });
  const currentStore = { storeId: '1', permissions: 'CEDO', ...current };
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore, currentStoreId: '1', storeType: currentStore.permissions },
    global: {
      contentDataWithToken: stored,
      featureFlags: Object.entries(flags).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable })),
    },
  });
  const { result } = renderHook(useLoadedSection, { wrapper: appProviders(store, ['bff-delivery-service']) });
  // Lets the answers that are ready, and the renders they cause, come through before a test reads
  // anything.
  await act(async () => {});
  return {
    store,
    // Functions, because result.current is replaced at each render and a value taken here would go
    // stale.
    section: () => result.current,
    shown: () =>
      [...result.current.announcementsContent, ...result.current.clickableContent].map(({ id }) => id).join(' '),
  };
}

const loaded = { 'content 1': { data: content } };

// A cut-off one day ahead lies within the lead time of 48 hours, so the delivery banner leads and
// the rest follow by displayOrder, 1, 3, 4 and then none. Three days are 72 hours, so the banner
// is left out. While nothing is known of the delivery, the entries keep the order in which they
// came, banner included. The film appears only for a store with a videoBannerURL.
test.each<[string, Opened, string]>([
  [
    'delivery is near',
    { answers: { ...loaded, 'delivery-services 1': deliveries(1) } },
    'delivery news club last offer',
  ],
  ['delivery is far', { answers: { ...loaded, 'delivery-services 1': deliveries(3) } }, 'news club last offer'],
  ['delivery is unknown', { answers: loaded }, 'last news delivery club offer'],
  ['the market has no delivery dates', { market: 'NewZealand', answers: loaded }, 'last news delivery club offer'],
  [
    'the store has a film',
    { answers: loaded, current: { videoBannerURL: 'film' } },
    'last news delivery film club offer',
  ],
  ['the store only orders', { answers: loaded, current: { permissions: 'DO' } }, 'last news delivery offer'],
  ['the store can not order', { answers: loaded, current: { permissions: 'CE' } }, 'last news delivery club products'],
  ['the load fails', { answers: {}, stored: content.slice(0, 2) }, 'last news'],
  ['nothing is tagged any more', { answers: { 'content 1': { data: [{ id: 'x' }] } }, stored: content }, ''],
])('when %s', async (_case, opened, ids) => {
  const { section, shown } = await open(opened);
  expect(shown()).toBe(ids);
  // Holds for a failed delivery call as well: the check must end without an answer too.
  expect(section().deliveryDataLoading).toBe(false);
});

// The delivery answer for store 1 is held back until store 2 is on show.
test('another store gets its own cards and its own delivery check, and no late answer for the last one', async () => {
  let answerLate = (_: unknown) => {};
  const late = new Promise(resolve => {
    answerLate = resolve;
  });
  const banner: SentContent = { id: 'banner', tags: ['Announcements', 'Delivery Banner'] };
  const answers = {
    ...loaded,
    'delivery-services 1': late,
    'content 2': { data: [banner, { id: 'other', tags: ['Announcements'] }] },
    'delivery-services 2': deliveries(1),
  };
  const { store, section, shown } = await open({ answers });
  expect(section().deliveryDataLoading).toBe(true);

  await act(async () => store.dispatch(setCurrentStore({ storeId: '2', permissions: 'CEDO' }, '1')));
  expect(shown()).toBe('banner other');
  // Nine days ahead is far, so if this answer counted for store 2, its banner would go and only
  // "other" would be left.
  await act(async () => answerLate(deliveries(9)));
  expect(shown()).toBe('banner other');
  expect(section().deliveryDataLoading).toBe(false);
});

// Store 2 has no entry among the answers, so its load fails. A refusal leaves the content of store
// 1 in place, while the change of store must clear it.
test("a store whose content can't be loaded shows none of the last one's, and its own stays when it is refused", async () => {
  const { store, shown } = await open({ answers: loaded });
  act(() => void store.dispatch(storeContentRefused()));
  expect(shown()).toBe('last news delivery club offer');
  await act(async () => store.dispatch(setCurrentStore({ storeId: '2', permissions: 'CEDO' }, '1')));
  expect(shown()).toBe('');
});

// The last two cases differ in the tag alone: a landing page is followed only from a clickable
// banner. A club entry with the flag off has no landing page to fall back on, so nothing opens.
test.each<[Partial<SentContent>, string, unknown[]]>([
  [{ videos: [{ id: 'v', video: 'v.mp4' }] }, 'on', ['VideoInfo', { videoId: 'card', videoType: 'AnnouncementVideo' }]],
  [{ tags: ['InteractiveVideo'] }, 'on', ['VideoWebView', { videoId: 'card', videoURL: 'film' }]],
  [{ tags: ['loyalty-club'] }, 'true', ['the club']],
  [{ tags: ['loyalty-club'] }, 'false', []],
  [{ tags: ['Clickable Banners'], landingPage: 'Account-page_Your-orders' }, 'true', ['OrderHistory', undefined]],
  [{ tags: ['Announcements'], landingPage: 'Account-page_Your-orders' }, 'true', []],
])('a press on the picture of %j with the club %s opens %j', async (entry, club, opened) => {
  // Calls from the case before would otherwise be counted in this one.
  mockNavigate.RedirectToView.mockClear();
  const flags = { 'ClubLoyalty.Program': club };
  const { section } = await open({ answers: loaded, current: { videoBannerURL: 'film' }, flags });
  act(() => section().onPressAnnouncementCard({ item: entryOf({ id: 'card', ...entry }) }));
  const popup = section().modalVisible ? ['the club'] : [];
  // The popup and the navigation calls go into one list, so a press that opened two things would
  // fail as well.
  expect([...popup, ...mockNavigate.RedirectToView.mock.calls.flat()]).toEqual(opened);
  expect(section().aboutLumoraBackgroundImage).toBe(club === 'false' ? '' : clubPicture);
});

test.each([
  [{ 'Config.TessavalDeeplink': 'league://', 'Config.TessavalPlayStoreLink': 'store' }, ['league://', 'store']],
  [{ 'Config.TessavalDeeplink': 'installed://', 'Config.TessavalPlayStoreLink': 'store' }, ['installed://']],
  [{ 'Config.TessavalPlayStoreLink': 'store' }, ['store']],
  [{}, []],
])('with %j the league opens by %j', async (flags, tried) => {
  // Makes the hook take the Play Store link rather than the App Store one.
  jest.replaceProperty(jest.requireActual('react-native').Platform, 'OS', 'android');
  const openLink = jest.spyOn(links, 'open').mockImplementation(async address => address === 'installed://');
  // spyOn hands back a spy that is still in place, together with its earlier calls.
  openLink.mockClear();
  const { section } = await open({ answers: {}, flags });
  await act(async () => section().onPressAnnouncementCard({ item: entryOf({ id: 'league', url: 'OPEN_TESSAVAL' }) }));
  expect(openLink.mock.calls.flat()).toEqual(tried);
});
