import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ScrollView } from './ScrollView';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

test.each([
  { horizontal: false, buttons: 1 },
  { horizontal: true, buttons: 0 },
])('far from its start, with horizontal $horizontal: $buttons button', ({ horizontal, buttons }) => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ScrollView testID="documents" horizontal={horizontal} showsScrollToTopButton />
    </SafeAreaProvider>,
  );
  for (const y of [200, 900]) {
    fireEvent.scroll(screen.getByTestId('documents'), { nativeEvent: { contentOffset: { x: 0, y } } });
    expect(screen.queryByTestId('pressable-back-to-top-icon')).toBeNull();
  }
  act(() => jest.advanceTimersByTime(200)); // It has come to rest.
  expect(screen.queryAllByTestId('pressable-back-to-top-icon')).toHaveLength(buttons);
});
