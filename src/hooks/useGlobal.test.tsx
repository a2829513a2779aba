/*
 * Runs the hook on a test store while `Linking.openURL` and `Alert.alert` are spied on, so each
 * case can decide what the device opens and read what the user is told. Besides the links it
 * checks which members keep their identity when the language changes, since callers may depend on
 * them.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Alert, Linking, Text } from 'react-native';

import { setCurrentLanguageAction } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useGlobal } from './useGlobal';

/**
 * The first two are the texts the failure alert must show. `greeting` has a second language, so
 * that a change of language can be seen.
 */
const translation = {
  'helpline.external_link.failure.title': { en: 'No app' },
  'helpline.external_link.failure.message': { en: 'Nothing opens this link.' },
  greeting: { en: 'Hello', es: 'Hola' },
};

function open() {
  const store = createTestStore({ global: { translation, currentLanguage: 'en' } });
  return { store, ...renderHook(useGlobal, { wrapper: appProviders(store) }) };
}

const openURL = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert');

// `mockReset` drops the implementation along with the calls, so the resolved answer has to be
// given again for each test.
beforeEach(() => {
  setMarket('Poland');
  openURL.mockReset().mockResolvedValue(undefined);
  alert.mockReset();
});

// One call for three presses: spaces, parentheses and hyphens go, the plus stays, and an empty or
// missing number never reaches the device.
test('dials the digits of a number', () => {
  const { onPressMobileNumberClick } = open().result.current;
  onPressMobileNumberClick('+48 (22) 123-45-67');
  onPressMobileNumberClick('');
  onPressMobileNumberClick(undefined);
  expect(openURL.mock.calls).toEqual([['tel:+48221234567']]);
});

const link = 'chat://shop';
const fallback = 'https://shop.test/';

// `opened` is the one address the device accepts; without it every attempt fails. `tried` lists
// the attempts in order, so the first row also proves that the fallback is left alone after a
// success.
test.each<{ address: string; fallback?: string; opened?: string; tried: string[] }>([
  { address: link, fallback, opened: link, tried: [link] },
  { address: link, fallback, opened: fallback, tried: [link, fallback] },
  { address: link, tried: [link] },
  { address: link, fallback, tried: [link, fallback] },
  { address: '', fallback, opened: fallback, tried: [fallback] },
])('opening %j', async ({ address, fallback, opened, tried }) => {
  // The rejection has to end in the next attempt or the alert. If it came through `handleOpenUrl`,
  // the await below would fail the test.
  openURL.mockImplementation(async asked => {
    if (asked !== opened) throw new Error('no app');
  });
  await open().result.current.handleOpenUrl(address, fallback);
  expect(openURL.mock.calls.flat()).toEqual(tried);
  const failures = alert.mock.calls.map(([title, message]) => [title, message]);
  expect(failures).toEqual(opened ? [] : [['No app', 'Nothing opens this link.']]);
});

// `toEqual` compares functions by identity, so spreading `before` demands the very same function
// for every member but the two text functions, which are exempt.
test('in another language only the texts change', () => {
  const { store, result } = open();
  const before = result.current;
  act(() => {
    before.handleLoadingStart();
    before.handleStoreChanged({ showPopUP: true });
    store.dispatch(
      setCurrentLanguageAction({ languageCode: 'es', language: '', siteId: 0, displayName: '', displaySubName: '' }),
    );
  });
  expect(result.current).toEqual({
    ...before,
    loading: true,
    handleTranslation: expect.any(Function),
    fetchTranslationObject: expect.any(Function),
  });
  expect(result.current.handleTranslation({ placeHolder: 'greeting' })).toBe('Hola');
  expect(result.current.handleTranslation({ placeHolder: 'unknown' })).toBe('');
  expect(store.getState().global.storeChanged.showPopUP).toBe(true);
});

// The second draw brings new children with the same record and must still show 'first'. Only the
// new object in the third draw lets its children through.
test('a row is drawn again for another record alone', () => {
  const { UseMemoFlatListRenderItem: Row } = open().result.current;
  const row = (item: object, text: string) => (
    <Row item={item}>
      <Text>{text}</Text>
    </Row>
  );
  const item = {};
  render(row(item, 'first'));
  screen.rerender(row(item, 'second'));
  screen.getByText('first');
  screen.rerender(row({}, 'third'));
  screen.getByText('third');
});
