import { act, fireEvent } from '@testing-library/react-native';

import { lateFields } from '@/platform/lateFields';

/** A phone's press: it begins as a touch, of which the whole app hears, and takes the focus from no field. */
export function tap(element: Parameters<typeof fireEvent.press>[0]): void {
  act(() => void lateFields.touches.onStartShouldSetResponderCapture({ target: element }));
  fireEvent.press(element);
}
