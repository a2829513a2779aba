/*
 * Drives FastImage through load, failure and reconnection by calling the drawn picture's own
 * onLoad and onError, then reads which source shows and whether the indicator is there. A remote
 * picture is found by component type, one at hand by its test id. The set of loaded addresses in
 * useLoad lasts for the whole module, so a test that expects an indicator needs an address that no
 * earlier test has loaded.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image as CachedImage } from 'expo-image';

import { network } from '@/platform/network';
import { images } from '@/resources/images';

import { FastImage } from './FastImage';

// `listen` has to return a function, since the effect in useLoad hands the result to React as its
// cleanup.
jest.mock('@/platform/network', () => ({ network: { listen: jest.fn(() => () => {}) } }));

const picture = () => screen.getByTestId('img_fast_image_row');
const isLoading = () => !!screen.queryByTestId('activity_indicator');

/** Ends the load of the remote picture that is drawn now. */
const end = (outcome: 'onLoad' | 'onError') => act(() => screen.UNSAFE_getByType(CachedImage).props[outcome]());

test('a row that is reused forgets that the picture of the last product failed', () => {
  const { rerender } = render(<FastImage testID="row" imagePath="https://pictures.test/broken.png" />);
  expect(isLoading()).toBe(true);
  end('onError');
  expect(picture()).toHaveProp('source', images.placeholder);
  expect(isLoading()).toBe(false);

  // The same address again is not retried.
  rerender(<FastImage testID="row" imagePath="https://pictures.test/broken.png" resizeMode="cover" />);
  expect(picture()).toHaveProp('source', images.placeholder);

  // The recorded outcome belongs to broken.png, so for lemonade.png hasEnded is false and loading
  // starts anew.
  rerender(<FastImage testID="row" imagePath="https://pictures.test/lemonade.png" />);
  expect(screen.UNSAFE_getByType(CachedImage).props.source).toEqual({ uri: 'https://pictures.test/lemonade.png' });
  expect(isLoading()).toBe(true);
  end('onLoad');
  expect(isLoading()).toBe(false);
});

test('a picture that failed is tried again when the connection returns', () => {
  render(<FastImage testID="row" imagePath="https://pictures.test/banner.png" />);
  end('onError');
  // The last registered listener is the one that the failure set up; calling it plays a change of
  // connection.
  const connect = (isConnected: boolean) => act(() => jest.mocked(network.listen).mock.lastCall?.[0](isConnected));
  // Losing the connection must not clear the outcome: only `true` starts another try.
  connect(false);
  expect(picture()).toHaveProp('source', images.placeholder);
  connect(true);
  expect(isLoading()).toBe(true);
  end('onLoad');
  expect(isLoading()).toBe(false);
});

// None of these yields an address, so useLoad gets undefined and isLoading is false from the first
// drawing.
test.each([
  { case: 'no address', props: {}, shown: images.placeholder },
  { case: 'a hidden source', props: { source: images.noInternet }, shown: images.placeholder },
  { case: 'a visible source', props: { source: images.noInternet, isSourceVisible: true }, shown: images.noInternet },
  { case: 'a placeholder of its own', props: { placeholder: images.helpCenter }, shown: images.helpCenter },
])('$case shows at once', ({ props, shown }) => {
  render(<FastImage testID="row" {...props} />);
  expect(picture()).toHaveProp('source', shown);
  expect(isLoading()).toBe(false);
});
