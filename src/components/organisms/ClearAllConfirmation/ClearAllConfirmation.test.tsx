/*
 * Checks which callbacks the two buttons reach, and which icon and cross the card shows by market
 * and props.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import type { Market } from '@/config/markets';
import { setMarket } from '@/testing/setMarket';

import { ClearAllConfirmation, FailureModal } from './index';
import type { ClearAllConfirmationProps } from './types';

// The flag changes what the first button calls, never the second.
test.each([
  { isCallHelpLine: false, called: ['close', 'continue'] },
  { isCallHelpLine: true, called: ['call', 'continue'] },
])('buttons, isCallHelpLine $isCallHelpLine', ({ isCallHelpLine, called }) => {
  // One list for all three callbacks, so the order and any extra call are checked too.
  const calls: string[] = [];
  render(
    <FailureModal
      show
      isCallHelpLine={isCallHelpLine}
      onClose={() => calls.push('close')}
      primaryButtonText="First"
      primaryButtonPress={() => calls.push('call')}
      secondaryButtonText="Second"
      secondaryButtonPress={() => calls.push('continue')}
    />,
  );
  fireEvent.press(screen.getByText('First'));
  fireEvent.press(screen.getByText('Second'));
  expect(calls).toEqual(called);
});

const closeIcon = { closeIconType: Icon.Types.AntDesign, closeIconName: 'close' };
const renderIcon = () => <Text>own icon</Text>;

// Chile gets the column layout here. With a primary title it brings its own cross, and without
// `iconName` the bin replaces even a given `renderIcon`. In the last row `iconName` keeps the bin
// away, and without a primary title there is no cross.
test.each<[Market, ClearAllConfirmationProps, { bin: boolean; own: boolean; close: boolean }]>([
  ['Poland', { primaryBtnTitle: 'No', renderIcon }, { bin: false, own: true, close: false }],
  ['Poland', { primaryBtnTitle: 'No', ...closeIcon }, { bin: false, own: false, close: true }],
  ['Chile', { primaryBtnTitle: 'No', renderIcon }, { bin: true, own: false, close: true }],
  ['Chile', { renderIcon, iconName: 'warning' }, { bin: false, own: true, close: false }],
])('%s shows %j with %j', (market, props, { bin, own, close }) => {
  // Comes before the render, which reads the market's flags to choose the layout.
  setMarket(market);
  const onClose = jest.fn();
  render(<ClearAllConfirmation show testID="x" onClose={onClose} {...props} />);
  expect(!!screen.queryByLabelText('red-clear-basket-icon')).toBe(bin);
  expect(!!screen.queryByText('own icon')).toBe(own);
  expect(!!screen.queryByTestId('img_close_x')).toBe(close);
  // The phone's back button does what the cross does.
  fireEvent(screen.getByTestId('clear_all_popup_container_x'), 'requestClose');
  // A card without a cross must ignore the back button, hence no call.
  expect(onClose).toHaveBeenCalledTimes(close ? 1 : 0);
});
