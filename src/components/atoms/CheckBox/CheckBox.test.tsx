import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { Button } from 'react-native';

import { CheckBox } from './CheckBox';
import { ControlledTextCheckBox } from './ControlledTextCheckBox';

const square = 'btn_check_box_select';
const link = 'vw_checkbox_btn_sub_title_container';

test('square, text and link each have their own press', async () => {
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  const props = { title: 'I accept the', subTitle: 'terms', onPress: note('square'), onTextPress: note('text') };
  const { rerender } = render(<CheckBox {...props} onSubtitlePress={note('link')} />);
  const pressAll = async () => {
    for (const id of [square, link]) await userEvent.press(screen.getByTestId(id));
    await userEvent.press(screen.getByText(/I accept the/));
  };
  await pressAll();
  expect(calls).toEqual(['square', 'link', 'text']);

  rerender(<CheckBox {...props} iconDisabled textDisabled />);
  await pressAll();
  // The link has no handler of its own now and takes the text's.
  expect(calls.slice(3)).toEqual(['text']);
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
  const trySubmit = () => act(async () => fireEvent.press(screen.getByText('SUBMIT')));
  const press = () => fireEvent.press(screen.getByTestId('terms-pressable'));

  await trySubmit();
  expect(submit).not.toHaveBeenCalled();
  press();
  expect(screen.getByTestId('terms-checked-icon')).toBeTruthy();
  await trySubmit();
  expect(submit.mock.calls[0]?.[0]).toEqual({ terms: true });
  press();
  expect(screen.queryByTestId('terms-checked-icon')).toBeNull();
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});
