/*
 * Tests the text field alone and inside a form. The first tests record every set of props that
 * reaches the inner TextInput, because a password that is readable for a single drawing would not
 * show in the final screen. The next ones follow a typed text to its owner and back into the
 * field. The last ones run a small form with two text fields and a dropdown through failing,
 * mending and saving.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useForm } from 'react-hook-form';
import type { TextInput as PlatformTextInput } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { TextInput } from '@/components/atoms/TextInput';
import type { DropdownOption } from '@/components/molecules/Dropdown';
import { ControlledDropdownPicker } from '@/components/molecules/DropdownPicker';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ControlledInputField } from './ControlledInputField';
import { InputField } from './InputField';

// The real component still draws. The mock function around it merely records the props of each
// call, which `hidden` reads.
jest.mock('@/components/atoms/TextInput', () => {
  const actual = jest.requireActual('@/components/atoms/TextInput');
  return { TextInput: jest.fn(actual.TextInput) };
});
// Empties the recorded calls but keeps the wrapped component, so each test counts its drawings
// from zero.
beforeEach(() => jest.mocked(TextInput).mockClear());

/** Whether the text was hidden, each time that the field was drawn. */
const hidden = () => jest.mocked(TextInput).mock.calls.map(([props]) => props.secureTextEntry);

// The id of the eye names the state before the tap: `eye-invisible` is there while the text is
// hidden, and pressing it reveals the text.
test('a password is readable only after a tap on the eye, not even for a moment before', () => {
  const isHidden = () => screen.getByTestId('field').props.secureTextEntry;
  const pressEye = (state: string) => fireEvent.press(screen.getByTestId(`vw_input_password_icon_for_eye-${state}`));
  render(<InputField value="remembered" secureTextEntry isRight testID="field" />);
  expect(hidden()).toEqual([true]);

  pressEye('invisible');
  expect(isHidden()).toBe(false);
  pressEye('open');
  expect(isHidden()).toBe(true);
});

// Exactly two drawings are expected. Had the hiding come in an effect, a further `false` would
// stand between them, the moment in which the password is readable.
test('a field that turns into a password hides its text at once', () => {
  const { rerender } = render(<InputField value="1204" />);
  rerender(<InputField value="1204" secureTextEntry />);
  expect(hidden()).toEqual([false, true]);
});

// The three entries are the first drawing, the one after the tap on the eye, and the sealed one.
// The restored text must never be drawn with `false`, although the eye had been opened.
test('a sealed text hides at once, whatever the eye showed before', () => {
  const { rerender } = render(<InputField value="typed" secureTextEntry isRight />);
  fireEvent.press(screen.getByTestId('vw_input_password_icon_for_eye-invisible'));
  rerender(<InputField value="restored" secureTextEntry isRight isSealed />);
  expect(hidden()).toEqual([true, false, true]);
  expect(screen.queryByTestId(/password_icon/)).toBeNull();
});

type Field = ComponentProps<typeof InputField>;

// Each row holds a label, the props, what is typed and what is expected. Without `shown` the field
// keeps the text as typed: " 123 456" stays on screen while the owner gets "123456". The long
// number has ten digits without its spaces, is cut to nine, and then no longer matches what was
// typed, so the cut value shows.
test.each<[string, Field, string, { got: string; shown?: string; keyboard?: object }]>([
  ['a password', { secureTextEntry: true }, ' Pass ', { got: ' Pass ' }],
  ['a mail address', { keyboardType: 'email-address' }, 'ann@shop.test ', { got: 'ann@shop.test' }],
  ['a pasted code', { keyboardType: 'numeric', length: 6 }, ' 123 456', { got: '123456' }],
  ['a long number', { keyboardType: 'phone-pad', length: 9 }, '600 100 2003', { got: '600100200', shown: '600100200' }],
  [
    'a tax number',
    { autoCapitalize: 'characters', length: 9 },
    ' 1234 567-K ',
    { got: '1234567-K', keyboard: { autoCapitalize: 'characters', autoCorrect: false } },
  ],
  ['a name', {}, 'Ann ', { got: 'Ann ', keyboard: { autoCapitalize: undefined, autoCorrect: undefined } }],
])('%s: what its owner gets, and how the keyboard treats it', (_, props, typed, { got, shown = typed, keyboard }) => {
  const onChangeText = jest.fn();
  const { rerender } = render(<InputField {...props} value="" onChangeText={onChangeText} testID="field" />);
  fireEvent.changeText(screen.getByTestId('field'), typed);
  expect(onChangeText.mock.calls).toEqual([[got]]);
  // Plays the owner who stores what it got and hands it back. The field compares this value with
  // the typed text to choose which of them to show.
  rerender(<InputField {...props} value={got} testID="field" />);
  expect(screen.getByTestId('field')).toHaveProp('value', shown);
  const { autoCapitalize, autoCorrect } = screen.getByTestId('field').props;
  expect({ autoCapitalize, autoCorrect }).toEqual(keyboard ?? { autoCapitalize: 'none', autoCorrect: false });
});

// Ten digits arrive for a limit of nine while the value is already full, so the old value is
// reported again. Plain cutting would have given "600510020", which loses the last digit and
// changes the number.
test('a full field refuses a digit in the middle of its number', () => {
  const onChangeText = jest.fn();
  const field = { value: '600100200', length: 9, keyboardType: 'numeric', onChangeText, testID: 'field' } as const;
  render(<InputField {...field} />);
  fireEvent.changeText(screen.getByTestId('field'), '6005100200');
  expect(onChangeText).toHaveBeenCalledWith('600100200');
  expect(screen.getByTestId('field')).toHaveProp('value', '600100200');
});

// A tap needs `clickable` for there to be a button at all, and `readOnly` disables that button.
test.each([
  { state: { clickable: true }, presses: 1 },
  { state: { clickable: true, readOnly: true }, presses: 0 },
  { state: {}, presses: 0 },
])('with $state a tap opens the picker $presses times', async ({ state, presses }) => {
  const onPressTextInput = jest.fn();
  render(<InputField {...state} onPressTextInput={onPressTextInput} />);
  await userEvent.press(screen.getByTestId('vw_text_input_container'));
  expect(onPressTextInput).toHaveBeenCalledTimes(presses);
});

// The first error is the marker that leaves the explaining to the checklist: no message, and five
// rules marked. An ordinary message shows as text and leaves the rules unmarked, although the
// checklist is enabled in both rows.
test.each([
  { errorMessage: 'ERROR_PASSWORD', messages: 0, rules: 5 },
  { errorMessage: 'Enter a password', messages: 1, rules: 0 },
])('the error $errorMessage of an empty password shows $messages messages and $rules rules', expected => {
  const field = (
    <InputField secureTextEntry isError errorMessage={expected.errorMessage} passwordHelp={{ enable: true }} />
  );
  render(field, { wrapper: appProviders(createTestStore()) });
  expect(screen.queryAllByTestId('vw_input_error_text')).toHaveLength(expected.messages);
  expect(screen.queryAllByTestId('circle-check')).toHaveLength(expected.rules);
});

interface Store {
  owner: string;
  phone: string;
  kind: DropdownOption | null;
}

/**
 * `taxRate` is no part of what a dropdown needs. It is here to prove that the form saves the whole
 * option and not just its `value`.
 */
const kiosk = { label: 'Kiosk', value: 'k', taxRate: 8 };

interface FormProps {
  save: (store: Store) => void;
  onFocus: (name: string) => void;
}

function StoreForm({ save, onFocus }: FormProps) {
  // Replaces the field's own `focus`, so that the test learns by name which field the form wanted
  // to focus. The reference is null when a field goes away, hence the check.
  const watchFocus = (name: string) => (field: PlatformTextInput | null) => {
    if (field) field.focus = () => onFocus(name);
  };
  // In this mode a field is first checked when it is blurred, and after that with every change.
  const { control, handleSubmit } = useForm<Store>({
    mode: 'onTouched',
    defaultValues: { owner: '', phone: '', kind: null },
  });
  // The phone is drawn before the owner, while the default values name the owner first. The focus
  // expected on "phone" thus follows the order on screen.
  return (
    <>
      <ControlledInputField
        control={control}
        name="phone"
        rules={{ required: 'Enter your number', pattern: { value: /^0/, message: 'Start with a 0' } }}
        onRef={watchFocus('phone')}
        testID="phone"
      />
      <ControlledInputField
        control={control}
        name="owner"
        rules={{ required: 'Enter your name' }}
        onRef={watchFocus('owner')}
        testID="owner"
      />
      <ControlledDropdownPicker
        control={control}
        name="kind"
        rules={{ required: 'Choose one' }}
        items={[kiosk]}
        testID="kind"
      />
      <ButtonRightArrow title="Save" onPress={handleSubmit(save)} />
    </>
  );
}

test('a form says what is missing, takes it back when it is mended, and saves only then', async () => {
  const save = jest.fn();
  const focused = new Set<string>();
  render(<StoreForm save={save} onFocus={name => focused.add(name)} />);
  const user = userEvent.setup();
  const press = (text: string) => user.press(screen.getByText(text));
  const errors = () => screen.queryAllByText(/^(Enter|Start|Choose)/).map(({ props }) => props.children);

  // Nothing is filled in, so all three rules fail at once, but just one field may be focused.
  await press('Save');
  expect(errors()).toEqual(['Enter your number', 'Enter your name', 'Choose one']);
  expect([...focused]).toEqual(['phone']);

  // A "1" satisfies `required` and breaks the pattern, so the message changes instead of going
  // away.
  await user.type(screen.getByTestId('phone-input-field'), '1');
  expect(errors()).toEqual(['Start with a 0', 'Enter your name', 'Choose one']);
  await user.clear(screen.getByTestId('phone-input-field'));
  await user.type(screen.getByTestId('phone-input-field'), '01');
  await user.type(screen.getByTestId('owner-input-field'), 'Ann');
  await user.press(screen.getByTestId('dropDownPress'));
  await user.press(screen.getByTestId('kind-item-k'));
  expect(errors()).toEqual([]);

  await press('Save');
  expect(save.mock.calls[0]?.[0]).toEqual({ owner: 'Ann', phone: '01', kind: kiosk });
});

// `skipBlur` matters here: the blur that ends typing would itself start the check and hide whether
// typing alone does. The owner field, still untouched, must stay without an error.
test('a field is checked from the first character on', async () => {
  render(<StoreForm save={() => {}} onFocus={() => {}} />);
  await userEvent.type(screen.getByTestId('phone-input-field'), '1', { skipBlur: true });
  expect(screen.getByText('Start with a 0')).toBeOnTheScreen();
  expect(screen.queryByText('Enter your name')).toBeNull();
});
