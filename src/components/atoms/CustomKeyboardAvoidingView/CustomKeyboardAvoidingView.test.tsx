/*
 * Checks that room for the keyboard is reckoned from where the view begins on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Text, View } from 'react-native';

import { CustomKeyboardAvoidingView } from './CustomKeyboardAvoidingView';

test('what stands below headers and tabs ends where the keyboard begins', async () => {
  const top = 100;
  const height = 700;
  // The sixth value is the distance from the top of the screen, which the component keeps as its
  // offset once the layout event below arrives.
  jest.spyOn(View.prototype, 'measure').mockImplementation(tell => tell(0, 0, 390, height, 0, top));
  render(
    <CustomKeyboardAvoidingView>
      <Text>fields</Text>
    </CustomKeyboardAvoidingView>,
  );
  fireEvent(screen.root, 'layout');
  const layout = { x: 0, y: 0, width: 390, height };
  // The nearest view that wants to know is the platform's.
  await act(async () => fireEvent(screen.getByText('fields'), 'layout', { persist() {}, nativeEvent: { layout } }));

  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }));
  // The keyboard begins at 500 and the view at 100, so 400 of its 700 remain.
  expect(screen.getByText('fields').parent?.parent).toHaveStyle({ height: 500 - top });
});
