/*
 * Renders the digital card form with a real form object and the app's providers, then checks what
 * the holder sees while typing an ID number and when opening the calendar.
 */
import { translationsIn } from '@sandbox/world/translations/translations';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { VisaRewardType } from '@/config/codes/rewardTypes';
import type { CardHolder } from '@/features/rewardOrders/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { RewardTypeSelection } from './RewardTypeSelection';

/**
 * Fixes the format to digital, since the holder's fields are not rendered for another one. The
 * onTouched mode holds validation back until a field is first left.
 */
function DigitalCard() {
  const form = useForm<CardHolder>({ mode: 'onTouched' });
  return (
    <RewardTypeSelection
      visaRewardType={VisaRewardType.digital}
      onPressRewardFormat={() => {}}
      form={form}
      enableFooterSeparator
    />
  );
}

// The first sample is 12 characters as typed and 9 without its two dots and hyphen, which matches
// the length given to the field. The second leaves only 8, so one error icon is expected.
test.each([
  ['12.345.678-Z', 0],
  ['12.345.678-', 1],
])('the number of an identity card, typed as it is printed: %s shows %i errors', async (typed, errors) => {
  // Typing with userEvent also ends in a blur, which is what makes an onTouched form validate.
  render(<DigitalCard />, { wrapper: appProviders(createTestStore()) });
  await userEvent.type(screen.getByTestId('txt_input_field_id'), typed);
  expect(screen.queryAllByTestId('vw_input_cross_icon')).toHaveLength(errors);
});

test("the calendar for the holder's birthday says how the date is written until a day is chosen", () => {
  setMarket('Turkey');
  const store = createTestStore({ global: { currentLanguage: 'en', translation: translationsIn('en') } });
  render(<DigitalCard />, { wrapper: appProviders(store) });
  fireEvent.press(screen.getByTestId('txt_input_field_id_DOB-container'));
  expect(screen.getByText('DD/MM/YYYY')).toBeOnTheScreen();
  expect(screen.getByText('Apply')).toBeOnTheScreen();
});
