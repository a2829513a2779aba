/*
 * Tests two ways to tick: a CheckBox by itself, where the pressed part decides which handler is
 * called, and a field bound to a form, followed through presses and submits.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Button } from 'react-native';

import { CheckBox } from './CheckBox';
import { ControlledTextCheckBox } from './ControlledTextCheckBox';

const square = 'btn_check_box_select';
const link = 'vw_checkbox_btn_sub_title_container';

// A link without a handler falls back to the title's, and a title without one to ticking the box.
// With iconDisabled neither square nor title ticks, so only the link is heard.
test.each([
  { given: ['onPress', 'onSubtitlePress'], calls: ['onPress', 'onPress', 'onSubtitlePress'] },
  { given: ['onPress', 'onTextPress'], calls: ['onPress', 'onTextPress', 'onTextPress'] },
  { given: ['onPress', 'onSubtitlePress'], iconDisabled: true, calls: ['onSubtitlePress'] },
])('with $given, presses on square, title and link give $calls', async ({ given, iconDisabled, calls }) => {
  const heard: string[] = [];
  // Each handler just records its name, so one comparison covers both which were called and in
  // what order.
  const handlers = Object.fromEntries(given.map(name => [name, () => void heard.push(name)]));
  render(<CheckBox {...handlers} iconDisabled={iconDisabled} title="I accept the" subTitle="terms" />);
  await userEvent.press(screen.getByTestId(square));
  await userEvent.press(screen.getByText(/I accept the/));
  await userEvent.press(screen.getByTestId(link));
  expect(heard).toEqual(calls);
});

interface FormProps {
  submit: () => void;
  onPress: (isChecked: boolean) => void;
}

function Form({ submit, onPress }: FormProps) {
  const { control, handleSubmit } = useForm<{ terms?: boolean }>();
  return (
    <>
      <ControlledTextCheckBox
        control={control}
        name="terms"
        rules={{ required: 'Accept the terms' }}
        onPress={onPress}
        testID="terms"
      />
      <Button title="Submit" onPress={() => void handleSubmit(submit)()} />
    </>
  );
}

test('a field of a form follows its presses and its rules', async () => {
  const onPress = jest.fn();
  const submit = jest.fn();
  render(<Form submit={submit} onPress={onPress} />);
  // The form checks its rules asynchronously, and the awaited act lets that end before the next
  // expectation. React Native's Button shows its title in capitals on Android, hence SUBMIT.
  const trySubmit = () => act(async () => fireEvent.press(screen.getByText('SUBMIT')));
  const press = () => fireEvent.press(screen.getByTestId('terms-pressable'));

  await trySubmit();
  expect(submit).not.toHaveBeenCalled();
  press();
  expect(screen.getByTestId('terms-checked-icon')).toBeTruthy();
  await trySubmit();
  // The form passes the values first and the event after them, so just the first argument is
  // compared.
  expect(submit.mock.calls[0]?.[0]).toEqual({ terms: true });
  press();
  expect(screen.queryByTestId('terms-checked-icon')).toBeNull();
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});
