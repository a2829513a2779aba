/*
 * Drives the field through a real form the way a person would, by opening, closing and choosing.
 * It covers when the message for a missing choice appears and goes, and that an empty list stays
 * shut.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import type { DropdownOption } from '@/components/molecules/Dropdown';

import { DropdownField } from './DropdownField';

const cities = [
  { label: 'Ankara', value: 'a' },
  { label: 'Bursa', value: 'b' },
];

function Address({ options }: { options: DropdownOption[] }) {
  // Null stands for no choice yet, which the required rule refuses.
  const form = useForm<{ city: DropdownOption | null }>({ mode: 'onTouched', defaultValues: { city: null } });
  return (
    <DropdownField
      form={form}
      name="city"
      title="City"
      placeholder="Choose your city"
      required="The city is missing"
      options={options}
      testID="city"
    />
  );
}

test('a list that is closed without a choice says what is missing, until it is opened again', async () => {
  const user = userEvent.setup();
  render(<Address options={cities} />);
  const field = screen.getByText('Choose your city');
  await user.press(field);
  // Closing without a choice runs the check, although the form was never submitted.
  await user.press(screen.getByTestId('closeIcon'));
  expect(await screen.findByText('The city is missing')).toBeTruthy();

  await user.press(field);
  expect(screen.queryByText('The city is missing')).toBeNull();
  await user.press(screen.getByText('Bursa'));
  expect(screen.getByTestId('city-value')).toHaveTextContent('Bursa');
  // Ankara is gone because the list has closed; Bursa remains as the field's value.
  expect(screen.queryByText('Ankara')).toBeNull();
  expect(screen.queryByText('The city is missing')).toBeNull();
});

test('without anything to choose no list opens', async () => {
  render(<Address options={[]} />);
  // With no options the field is disabled, so the press has no effect.
  await userEvent.setup().press(screen.getByText('Choose your city'));
  expect(screen.queryByTestId('closeIcon')).toBeNull();
});
