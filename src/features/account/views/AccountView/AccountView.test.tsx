/*
 * Renders the account screen in a real navigator with a test store, then checks which rows a user
 * sees and where they lead. The open function turns a few options into market, flags, stores and
 * session; the tests read or press the rows and ask navigationRef where they have landed. The
 * other screens render nothing, since only the route's name and parameters matter.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { translationsIn } from '@sandbox/world/translations/translations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import type { RouteName, RouteParameters } from '@/config/routes/routeParameters';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { AccountView } from './AccountView';

const Stack = createNativeStackNavigator<RouteParameters>();
/**
 * A route that a test should land on has to stand here, as the navigator can't go to a screen that
 * it does not know.
 */
const others: RouteName[] = ['LandingPage', 'OrderHistory', 'legalPolicy', 'HtmlContent'];
const translation = translationsIn('en');
/**
 * In the club's content this picture comes second, after other.png, so taking simply the first
 * image would fail the last test.
 */
const clubLogo = 'https://pictures.test/club.png';

interface Opened {
  market: Market;
  storeType: string;
  stores?: number;
  flags?: Record<string, string>;
}

/** As a user of the market sees it who has so many stores, the current one of this type. */
function open({ market, storeType, stores = 1, flags = {} }: Opened) {
  // Set before the store is made and the screen rendered, so that whatever reads the market on the
  // way finds this one.
  setMarket(market);
  // Two stores get the ids "0" and "1". AccountView hands only their number to the menu.
  const allStores = Array.from({ length: stores }, (_, index) => ({ storeId: String(index) }));
  // A flag's uid is put together from market and key: 'ClubLoyalty.Program' in Mexico becomes
  // FF.Mexico.ClubLoyalty.Program, with its value as a text. The category 'SNACK' and the login
  // status are there for the log-out test, which expects both to be cleared.
  const store = createTestStore({
    global: {
      translation,
      currentLanguage: 'en',
      featureFlags: Object.entries(flags).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable })),
      contentDataWithToken: [
        {
          id: 'club',
          tags: ['loyalty-club'],
          images: [
            { id: 'club_loyalty_logo', image: 'https://pictures.test/other.png' },
            { id: 'account_menu_club_logo', image: clubLogo },
          ],
        },
      ],
    },
    product: { selectedCategoryType: 'SNACK' },
    user: { loginstatus: true, userDetail: { customers: { id: '1', firstName: 'Ana' } } },
    store: { storeType, allStores },
  });
  const Providers = appProviders(store);
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator initialRouteName="Account" screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Account" component={AccountView} />
            {others.map(name => (
              <Stack.Screen key={name} name={name}>
                {() => null}
              </Stack.Screen>
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  return store;
}

const row = /_account_menu_row_section$/;
/**
 * What stands before the common ending of the test id is the row's label: "Log
 * out_account_menu_row_section" gives "Log out". The rows come in the order of the screen, and
 * toEqual holds them to it.
 */
const rows = () => screen.getAllByTestId(row).map(({ props }) => props.testID.replace(row, ''));

/**
 * These three rows appear in all the cases below, while the rewards and the questions drop out in
 * the last one.
 */
const settings = ['Notifications', 'Legal documents', 'Log out'];
const rewards = ['Points history', 'Your rewards'];
const questions = 'Answers to your questions';

// A CE store has invoices where CEDO and DO have orders, and a second store makes the label
// plural. In the last case the club's flag is on, yet a DO store shows neither the club nor the
// rewards; its other flag, set to 'false', goes with the missing row of questions.
test.each<Opened & { shown: string[] }>([
  {
    market: 'Poland',
    storeType: 'CEDO',
    shown: ['Your profile', 'Your store', 'Your orders', ...rewards, ...settings, questions],
  },
  {
    market: 'Mexico',
    storeType: 'CE',
    stores: 2,
    flags: { 'ClubLoyalty.Program': 'true' },
    shown: ['Your profile', 'Your stores', 'Your invoices', 'About Lumora', ...rewards, ...settings, questions],
  },
  {
    market: 'Mexico',
    storeType: 'DO',
    flags: { 'ClubLoyalty.Program': 'true', 'Profile.NeedHelpRequired': 'false' },
    shown: ['Your profile', 'Your store', 'Your orders', ...settings],
  },
])('the rows of a store of type $storeType in $market', ({ shown, ...opened }) => {
  open(opened);
  expect(screen.getByTestId('profile_Title')).toHaveTextContent('Ana');
  expect(rows()).toEqual(shown);
});

// The legal documents of Russia open as HtmlContent until the cookie flag is 'true'; then they
// open the same route as in Poland.
test.each<Opened & { row: string; route: string; params?: object }>([
  { market: 'Poland', storeType: 'CE', row: 'Your invoices', route: 'OrderHistory', params: { permission: 'CE' } },
  { market: 'Poland', storeType: 'CE', row: 'Legal documents', route: 'legalPolicy' },
  { market: 'Russia', storeType: 'CE', row: 'Legal documents', route: 'HtmlContent' },
  {
    market: 'Russia',
    storeType: 'CE',
    flags: { 'LegalPolicy.ShowCookiePreference': 'true' },
    row: 'Legal documents',
    route: 'legalPolicy',
  },
])('"$row" in $market opens $route', ({ row, route, params, ...opened }) => {
  open(opened);
  fireEvent.press(screen.getByText(row));
  // Parameters are compared only where a case names them; spreading undefined adds nothing to the
  // expected object.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: route, ...(params && { params }) });
});

test('"Log out" asks, and a yes leaves nothing open for the next user', async () => {
  const store = open({ market: 'Poland', storeType: 'CEDO' });
  // A function, because each look has to read the state and the route anew.
  const session = () => [
    store.getState().user.loginstatus,
    store.getState().product.selectedCategoryType,
    navigationRef.getCurrentRoute()?.name,
  ];
  // Asking alone must change nothing, so the session is checked before each answer. In the second
  // call this also proves that "Cancel" has kept the user signed in.
  const answer = async (text: string) => {
    fireEvent.press(screen.getByText('Log out'));
    expect(session()).toEqual([true, 'SNACK', 'Account']);
    // The async act lets the promises that the press sets off settle before the test goes on.
    await act(async () => fireEvent.press(screen.getByText(text)));
  };
  await answer('Cancel');
  await answer('Yes');
  expect(session()).toEqual([false, '', 'LandingPage']);
});

test("the club's row has the picture that is meant for the menu", () => {
  open({ market: 'Mexico', storeType: 'CEDO', flags: { 'ClubLoyalty.Program': 'true' } });
  expect(screen.getByTestId('img_fast_image_vw_faq_image')).toHaveProp('source', [{ uri: clubLogo }]);
});
