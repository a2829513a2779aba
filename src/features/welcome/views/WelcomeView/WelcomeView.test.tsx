/*
 * Renders the whole welcome screen in a navigator with a test store, and checks it through what a
 * user sees and presses. openPage sets the market, fills the store with texts and content, and
 * renders; a test picks the market and may limit the brands. Local storage outlives a rendered
 * page, which the last test uses to show that the question isn't repeated.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { links } from '@/platform/links';
import { StorageService } from '@/state/storage/StorageService';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { WelcomeView } from './WelcomeView';

// Lets the question depend on market and storage alone, whatever platform the tests run as.
jest.mock('@/platform/pushPermission/pushPermission', () => ({ notifiesUnasked: () => true }));

const Stack = createNativeStackNavigator<RouteParameters>();

const texts = {
  'account.copyright_information': '© {YEAR} Dalvero, {YEAR}',
  'welcome.see_more_brands': 'More',
  'welcome.see_less': 'Less',
  allow: 'Allow',
  dont_allow: "Don't allow",
};
/**
 * The tags and the outer line break should vanish from the page, while the break inside the
 * sentence stays.
 */
const imageText = { en: '\n<p>Order <b>now</b>\nor later</p>' };
const brands = ['juice', 'crisps', 'nuts', 'water', 'cocoa'].map(id => ({ id, image: `https://pictures.test/${id}` }));

function openPage(market: Market, brandCount = brands.length) {
  setMarket(market);
  const store = createTestStore({
    global: {
      currentLanguage: 'en',
      translation: Object.fromEntries(Object.entries(texts).map(([key, en]) => [key, { en }])),
      htmlContentData: [
        { id: 'reasons', tags: ['Welcome-Sections'], images: [{ id: 'order', image: '', imageText }] },
        { id: 'brands', tags: ['Welcome-BrandImages'], images: brands.slice(0, brandCount) },
      ],
    },
  });
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="LandingPage" component={WelcomeView} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: appProviders(store) },
  );
}

const shownBrands = () => brands.filter(({ id }) => screen.queryByTestId(`img_fast_image_${id}`)).length;

test('the content team speaks to the shopkeeper, without its markup', () => {
  openPage('Poland');
  expect(screen.getByText('Order now\nor later')).toBeOnTheScreen();
  expect(screen.getByText(`© ${new Date().getFullYear()} Dalvero, {YEAR}`)).toBeOnTheScreen();
});

test('four brands show until the user asks for the rest', () => {
  openPage('Poland');
  expect(shownBrands()).toBe(4);
  fireEvent.press(screen.getByText('More'));
  expect(shownBrands()).toBe(5);
  fireEvent.press(screen.getByText('Less'));
  expect(shownBrands()).toBe(4);

  screen.unmount();
  // Exactly four brands leave nothing to unfold, so no More button appears.
  openPage('Poland', 4);
  expect(shownBrands()).toBe(4);
  expect(screen.queryByText('More')).toBeNull();
});

test.each([
  { answer: 'Allow', opensSettings: 0 },
  { answer: "Don't allow", opensSettings: 1 },
])('New Zealand asks once for push messages: $answer', async ({ answer, opensSettings }) => {
  // mockReset sets the call count back to zero between the two cases.
  const openSettings = jest.spyOn(links, 'openSettings').mockReset().mockResolvedValue(true);
  // An answer saved by an earlier case would keep the prompt hidden.
  await StorageService.clearLocalStorage();
  openPage('NewZealand');
  expect(screen.queryByTestId('vw_close_container')).toBeNull();
  // The handler awaits storage before it opens the settings, so the async act must let it finish
  // ahead of the count.
  await act(async () => fireEvent.press(screen.getByText(answer)));
  expect(screen.queryByText(answer)).toBeNull();
  expect(openSettings).toHaveBeenCalledTimes(opensSettings);

  screen.unmount();
  openPage('NewZealand');
  expect(screen.queryByText(answer)).toBeNull();
});
