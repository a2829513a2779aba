/*
 * Renders the document page in a real navigator with a filled store and checks, market by market,
 * its header, its text and whether it can be saved. The function open prepares market, store and
 * route; the tests then read the screen before and after one second of fake time, because the text
 * appears only after a delay. The last test follows a consent from the tick box to the callback
 * among the route parameters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { useEnv } from '@/config/build';
import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';
import { AccountView } from '@/translations/keys/account';
import { RegistrationView } from '@/translations/keys/registration';

import { HtmlContentView } from './HtmlContentView';

const Stack = createNativeStackNavigator<RouteParameters>();
/**
 * The translation keys double as the translated texts, so a header can be compared with the key
 * itself.
 */
const textKeys = [RegistrationView, AccountView].flatMap(keys => Object.values<string>(keys));

/**
 * The market is set before useEnv is read, so that the language under which all texts are stored
 * is the one of that market.
 */
function open(market: Market, params: RouteParameters['HtmlContent']) {
  setMarket(market);
  const language = useEnv().API_DEFAULT_LANGUAGE_CODE;
  // Without a third argument the marked-up text equals the plain one. The privacy policy gets two
  // different texts, so the Chile case proves that the marked-up one is shown.
  const entry = (tag: string, content: string, markup = content) => ({
    id: tag,
    tags: [tag],
    content: { [language]: content },
    contentWithTags: { [language]: markup },
  });
  const documents = ['T&C', 'GDPR', 'Sales Agreement', 'Legal Policy'].map(tag => entry(tag, `All about ${tag}`));
  const store = createTestStore({
    global: {
      currentLanguage: language,
      translation: Object.fromEntries(textKeys.map(key => [key, { [language]: key }])),
      contentData: [entry('privacy-policy', 'Plain policy', '<p>Policy with markup</p>')],
      htmlContentData: documents,
      locales: { translation: [language], contentData: [language], contentDataWithToken: [] },
    },
  });
  const Providers = appProviders(store);
  // The history starts with HtmlContent on top of LandingPage, as if the user had come from there,
  // so the page has something to go back to.
  render(
    <Providers>
      <InSafeArea>
        <NavigationContainer
          initialState={{ index: 1, routes: [{ name: 'LandingPage' }, { name: 'HtmlContent', params }] }}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="LandingPage">{() => null}</Stack.Screen>
            <Stack.Screen name="HtmlContent" component={HtmlContentView} />
          </Stack.Navigator>
        </NavigationContainer>
      </InSafeArea>
    </Providers>,
  );
}

const hasDownload = () => screen.queryByTestId('download_btn_right') !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The tag 'toString' in the Poland case is also the name of a member every plain object inherits.
// A careless lookup by tag would find that function; expected are the general header, no text and
// no download.
test.each<{
  market: Market;
  params: RouteParameters['HtmlContent'];
  header: string;
  text: string | null;
  /**
   * 'at once' means the button is there on the first render, 'when ready' only after the second
   * has passed.
   */
  download: 'at once' | 'when ready' | 'never';
}>([
  { market: 'Chile', params: {}, header: AccountView.legal_policy, text: 'Policy with markup', download: 'never' },
  {
    market: 'Spain',
    params: {},
    header: AccountView.legal_policy,
    text: 'All about Legal Policy',
    download: 'when ready',
  },
  {
    market: 'Russia',
    params: { contentTag: 'GDPR', redirectedFromPrivacyFooter: true },
    header: AccountView.privacy_policy,
    text: 'All about GDPR',
    download: 'at once',
  },
  {
    market: 'Thailand',
    params: { contentTag: 'T&C' },
    header: RegistrationView.registration_store_terms_checkbox_second,
    text: 'All about T&C',
    download: 'never',
  },
  {
    market: 'Thailand',
    params: { contentTag: 'Sales Agreement' },
    header: AccountView.sales_agreement,
    text: 'All about Sales Agreement',
    download: 'when ready',
  },
  {
    market: 'Poland',
    params: { contentTag: 'toString' },
    header: AccountView.legal_policy,
    text: null,
    download: 'never',
  },
])('$market with $params: "$text", to save $download', ({ market, params, header, text, download }) => {
  open(market, params);
  expect(screen.getByTestId('vw_headerTitle_text')).toHaveTextContent(header);
  expect(hasDownload()).toBe(download === 'at once');
  // No case shows text on the first render, not even the one that offers its download at once.
  expect(screen.queryByTestId('html_content_render')).toBeNull();

  act(() => jest.advanceTimersByTime(1000));
  expect(hasDownload()).toBe(download !== 'never');
  if (text) expect(screen.getByTestId('html_content_render')).toHaveTextContent(text);
  else expect(screen.queryByTestId('html_content_render')).toBeNull();
});

test('the data-protection policy hands its consent back to the form that opened it', async () => {
  // A function among the parameters only matters to apps that keep their routes.
  jest.spyOn(console, 'warn').mockImplementation();
  const onReturn = jest.fn();
  open('NewZealand', { contentTag: 'GDPR', isCheckBoxVisible: true, onReturn });
  act(() => jest.advanceTimersByTime(1000));
  // Saving with the box still empty must not call onReturn; the same press after the tick must.
  await userEvent.press(screen.getByTestId('btn_save_handle'));
  expect(onReturn).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('html_content_vw_checkbox'));
  await userEvent.press(screen.getByTestId('btn_save_handle'));
  // Comparing the whole list of calls also proves that onReturn ran once, with one argument.
  expect(onReturn.mock.calls).toEqual([[{ GDPRPermissionValue: true }]]);
});
