/*
 * Plays the screen on which changed documents are accepted again, from the first press to the
 * request sent and the route reached. The function open signs in a user whose accepted versions
 * are out of date and returns the store and the mocked back end; press, goOn, warnings and saved
 * then act on the screen and read the result. The cases cover what each market asks for, reading
 * documents in Thailand, a failed save, and closing the account in Mexico.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { useEnv } from '@/config/build';
import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { rememberedUser } from '@/features/login/rememberedUser';
import { rememberMeRequest } from '@/features/session/signIn/rememberMe';
import { getCurrentRoute, navigationRef } from '@/hooks/navigation/navigationRef';
import { accessToken } from '@/state/storage/accessToken';
import { StorageService } from '@/state/storage/StorageService';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';
import { MexicoLoginTermsAndConditionView, RegistrationView } from '@/translations/keys/registration';

import { LoginTermsAndConditionView } from './LoginTermsAndConditionView';

// Only send is replaced; the module's other exports stay real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// The fixed device id, and the address below, come back in the expected data of each save.
jest.mock('@/platform/device', () => ({ device: { id: async () => 'device-1' } }));
jest.mock('@/platform/network', () => ({ network: { address: async () => '10.0.0.7', listen: () => () => {} } }));

const Stack = createNativeStackNavigator<RouteParameters>();
/**
 * Used both for the signed-in user and for the account's answer, so a save leaves the same
 * customer.
 */
const customers = { id: '7', contact: [] };
/** Documents by id, each with the tag that finds its text. */
const tags = {
  'terms-and-conditions': 'T&C',
  gdpr: 'GDPR',
  'privacy-policy': 'privacy-policy',
  privacypolicyandnotes: 'privacypolicyandnotes',
  'privacy-notice': 'privacy-notice',
};

/**
 * Each key is its own translation, which keeps real wording out of the test.
 */
const textKeys = [RegistrationView, MexicoLoginTermsAndConditionView].flatMap(keys => Object.values<string>(keys));

interface User {
  /**
   * Left out, it is 1, and the user goes straight on to bottomTab; with 2 the user has to choose.
   */
  stores?: number;
  /** What the account answers with. */
  status?: number;
}

/** The screen of a user who accepted everything in version 1, and now there is version 2. */
function open(market: Market, { stores = 1, status = 200 }: User = {}) {
  // Must come before useEnv, since the documents and texts below are stored under the language
  // read from it.
  setMarket(market);
  const language = useEnv().API_DEFAULT_LANGUAGE_CODE;
  const documents = Object.entries(tags).map(([id, tag]) => {
    // A document's id is also its title and text, so the screen shows which document is open.
    const text = { [language]: id };
    return { id, tags: [tag], version_number: 2, title: text, content: text, contentWithTags: text };
  });
  // All five documents count as accepted in version 1, while the store holds version 2. Which of
  // them a market asks for is thus decided by the market alone.
  const termsAccepted = Object.keys(tags).map(contentId => ({ contentId, version_number: 1 }));
  const backEnd = answerCalls({ account: [status, { customers }], 'auth/deactivate': [200, { success: true }] });
  const store = createTestStore({
    global: {
      contentData: documents,
      htmlContentData: documents,
      currentLanguage: language,
      translation: Object.fromEntries(textKeys.map(key => [key, { [language]: key }])),
      featureFlags: [{ uid: 'FF.Thailand.Registration.UserDetail.PrivacyPolicyAndPrivacyNotice', enable: 'true' }],
    },
    user: { loginstatus: true, userDetail: { customers: { ...customers, termsAccepted } } },
    store: { allStores: Array.from({ length: stores }, (_, place) => ({ storeId: String(place) })) },
  });
  const Providers = appProviders(store);
  // The container gets navigationRef, the ref that belongs to getCurrentRoute; otherwise the tests
  // could not ask where the user ended up. The three other routes render nothing and serve only as
  // destinations.
  render(
    <Providers>
      <InSafeArea>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="loginTermsAndCondition" component={LoginTermsAndConditionView} />
            {(['bottomTab', 'StoreSelection', 'LandingPage'] as const).map(name => (
              <Stack.Screen key={name} name={name}>
                {() => null}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </InSafeArea>
    </Providers>,
  );
  return { store, backEnd };
}

/**
 * Several elements can share a test ID, so place picks one, counted from 0. A place past the end
 * throws an error that names both, instead of failing inside the press.
 */
const press = async (id: string, place = 0) => {
  const target = screen.getAllByTestId(id)[place];
  if (!target) throw new Error(`No ${id} at ${place}`);
  await userEvent.press(target);
};
const goOn = () => press('next_step_btn_terms_and_conditions_update');
/**
 * queryAll answers with an empty list where getAll would throw, so zero warnings can be counted
 * too.
 */
const warnings = () => screen.queryAllByTestId('vw_with_icon_container').length;

/** The documents of each save. */
const saved = (backEnd: ReturnType<typeof answerCalls>) =>
  backEnd.mock.calls.map(([{ data }]) => JSON.parse(JSON.stringify(data)).termsAccepted);

// The month counts from 0, so 2 is March. The hour 15 appears as 03 in the expected time, which is
// written on a twelve-hour clock.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 15, 4, 9) }));
afterEach(() => jest.useRealTimers());

const box = 'checkbox_text_terms_and_conditions_update';
/**
 * Test ID of the second box in a block that has two, as in Chile.
 */
const upperBox = `second_${box}`;

// For each market: the warnings after a first try without ticks, the boxes to tick in order, and
// the documents saved in order. One box can stand for two documents: Romania needs one tick and
// saves both.
test.each<{ market: Market; missing: number; boxes: string[]; documents: string[] }>([
  { market: 'Poland', missing: 0, boxes: [], documents: ['terms-and-conditions'] },
  { market: 'Romania', missing: 1, boxes: [box], documents: ['terms-and-conditions', 'gdpr'] },
  { market: 'Turkey', missing: 2, boxes: [box, box], documents: ['terms-and-conditions', 'gdpr'] },
  { market: 'Brazil', missing: 1, boxes: [box], documents: ['terms-and-conditions', 'privacy-policy'] },
  { market: 'Argentina', missing: 2, boxes: [box, box], documents: ['terms-and-conditions', 'privacy-policy'] },
  // The two share a block, and its warning is the policy's.
  { market: 'Chile', missing: 1, boxes: [box, upperBox], documents: ['terms-and-conditions', 'privacy-policy'] },
  { market: 'Mexico', missing: 0, boxes: [], documents: ['terms-and-conditions', 'privacy-policy'] },
])('$market takes $documents after $boxes.length ticks', async ({ market, missing, boxes, documents }) => {
  const { backEnd } = open(market);
  await goOn();
  expect(warnings()).toBe(missing);
  // A try with boxes still empty must send nothing. Markets without boxes have already saved at
  // this point.
  if (boxes.length > 0) expect(saved(backEnd)).toEqual([]);

  // Equal IDs are told apart by place: Turkey's two boxes are pressed at 0 and 1. Chile's second
  // box has an ID of its own, so it is found at 0 although its index is 1.
  for (const [index, id] of boxes.entries()) await press(id, id === box ? index : 0);
  expect(warnings()).toBe(0);
  if (boxes.length > 0) await goOn();
  const device = { deviceSerial: 'device-1', ipAddress: '10.0.0.7', date: '2024-03-05', time: '03:04:09' };
  // One inner list means one save for all documents together, each with the new version and the
  // same device data.
  expect(saved(backEnd)).toEqual([documents.map(contentId => ({ contentId, version_number: 2, ...device }))]);
  expect(getCurrentRoute()).toBe('bottomTab');
});

test('in Thailand boxes are ticked by accepting the document that is open, and only that', async () => {
  const { backEnd } = open('Thailand');
  // The document opens over this screen, not on a route of its own, and its text needs the second
  // to appear.
  const read = async (place: number) => {
    await press('vw_checkbox_btn_sub_title_container', place);
    act(() => jest.advanceTimersByTime(1000));
  };
  const accept = async () => {
    await press('html_content_privacy_notice_checkbox');
    await press('btn_save_handle');
  };
  const ticked = () => screen.queryAllByTestId('icn_check_box_icon').length;

  // Pressing the box itself leaves it empty; the tick comes from accepting the opened document.
  await press(box, 0);
  expect(ticked()).toBe(0);
  await read(0);
  await accept();
  expect(ticked()).toBe(1);

  // The policy has a box of its own: reading it accepts nothing.
  await read(1);
  expect(screen.getByTestId('html_content_render')).toHaveTextContent('privacypolicyandnotes');
  expect(screen.queryByTestId('html_content_privacy_notice_checkbox')).toBeNull();
  // Both the screen and the document over it have a back button; the last one belongs to the
  // document.
  await press('btn_header_left', screen.getAllByTestId('btn_header_left').length - 1);

  await read(2);
  await accept();
  await goOn();
  expect(saved(backEnd)).toEqual([
    ['terms-and-conditions', 'privacypolicyandnotes', 'privacy-notice'].map(contentId =>
      expect.objectContaining({ contentId }),
    ),
  ]);
});

test('a failed save leaves the screen as it is; after it, who has several stores chooses one', async () => {
  const { backEnd } = open('Poland', { stores: 2, status: 500 });
  await goOn();
  expect(getCurrentRoute()).toBe('loginTermsAndCondition');
  // From here on the account answers with success, so the same button can be pressed again on the
  // screen that stayed open.
  answerCalls({ account: [200, { customers }] });
  await goOn();
  expect(saved(backEnd)).toHaveLength(1);
  // With two stores the way leads to StoreSelection, and storeSelector is set in local storage.
  expect([getCurrentRoute(), StorageService.getLocalItem('storeSelector')]).toEqual(['StoreSelection', true]);
});

test('who refuses in Mexico can close the account, and is signed out and forgotten for good', async () => {
  const { store } = open('Mexico');
  // A token and remembered credentials are stored first; without them, finding nothing at the end
  // would prove nothing.
  await accessToken.set('token');
  await rememberMeRequest({ mobile: '5512345678', password: 'Snacks2024' }, true);
  // The first round only opens the dialog and backs out, which must close it; the second goes
  // through with it.
  await press('vw_clear_all_yes');
  await press('vw_clear_all_no_account_close_modal');
  expect(screen.queryByTestId('vw_clear_all_yes_account_close_modal')).toBeNull();

  await press('vw_clear_all_yes');
  await press('vw_clear_all_yes_account_close_modal');
  expect(getCurrentRoute()).toBe('LandingPage');
  expect([store.getState().user.loginstatus, accessToken.get()]).toEqual([false, null]);
  expect(await rememberedUser()).toEqual({ mobile: '', email: '', password: '' });
});
