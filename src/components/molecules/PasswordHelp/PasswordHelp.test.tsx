/*
 * Draws the checklist with a store of short texts, then reads each line back with a sign for its
 * colour, so one array checks wording, order and state together. A second table counts what the
 * form hears through its two callbacks. The props vary from row to row, while the store is shared
 * by all of them.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { color } from '@/theme';

import { PasswordHelp } from './PasswordHelp';

/**
 * Single words keep the expected arrays short. The keys here are dotted, while the component reads
 * the same texts under names such as Authentication_password_validate_error.
 */
const texts = {
  'authentication.password_validate_popup_title': 'Tips',
  'authentication.password_validate_error': 'It needs:',
  'authentication.password_validate_character_length': 'length',
  'authentication.password_validate_lower_case': 'small',
  'authentication.password_validate_upper_case': 'capital',
  'authentication.password_validate_numbers': 'digit',
  'authentication.password_special_character': 'special',
  'authentication.password_validate_username': 'user',
  'authentication.both_password_match_label': 'match',
};
/**
 * Wraps each text by language, so 'Tips' becomes { en: 'Tips' }, to fit the currentLanguage 'en'
 * of the store below.
 */
const translation = Object.fromEntries(Object.entries(texts).map(([key, en]) => [key, { en }]));

const wrapper = appProviders(createTestStore({ global: { translation, currentLanguage: 'en' } }));
const show = (props: ComponentProps<typeof PasswordHelp>) => render(<PasswordHelp {...props} />, { wrapper });

/**
 * The base text colour has no sign, as it means not judged yet. A colour missing here would put
 * the word undefined before the line.
 */
const signs = { [color._009639]: '+', [color._DA291C]: '-', [color._6C767F]: '' };

/** Each line, with a plus when it is drawn as kept and a minus when as broken. */
const lines = () =>
  screen.getAllByTestId('vws_input_label').map(line => {
    // The style may be a nested array; flattening lets the later entry win, so met or broken
    // replaces the base colour.
    const sign = signs[StyleSheet.flatten(line.props.style).color];
    return `${sign}${line.props.children}`;
  });

const { ConfirmPassword } = PasswordHelp.Types;

test.each<[string, ComponentProps<typeof PasswordHelp>, string[]]>([
  ['nothing typed', {}, ['Tips\n  •  length\n  •  small\n  •  capital\n  •  digit\n  •  user']],
  ['nothing typed again', { type: ConfirmPassword }, ['match']],
  [
    'nothing typed, and refused',
    { isError: true, requireSpecialCharacter: true },
    ['-It needs:', '-length', '-small', '-capital', '-digit', '-special', '+user'],
  ],
  [
    'a start that holds the user name',
    { value: 'aNN1', username: 'ann@shop.example' },
    ['-It needs:', '-length', '+small', '+capital', '+digit', '-user'],
  ],
  ['good', { value: 'Abcdefg1' }, ['It needs:', '+length', '+small', '+capital', '+digit', '+user']],
  ['typed again', { type: ConfirmPassword, value: 'Abcdefg1', password: 'Abcdefg1' }, ['+match']],
  ['typed before the first', { type: ConfirmPassword, value: 'Abcdefg1' }, ['-match']],
])('%s', (_name, props, expected) => {
  show(props);
  expect(lines()).toEqual(expected);
});

test.each([
  { value: 'Abcdefg1', password: '', told: [] },
  { value: 'Abcdefg1', password: 'Abcdefg2', told: ['error'] },
  { value: 'Abcdefg1', password: 'Abcdefg1', told: ['clear'] },
  { value: 'short', password: 'short', told: ['clear', 'error'] },
])('the form hears of $value and "$password" once: $told', ({ value, password, told }) => {
  // The order counts too: for 'short' twice the fields agree, which clears, and then the broken
  // length, capital and digit rules report one error.
  const heard: string[] = [];
  const props = { value, password, onClearError: () => heard.push('clear'), setError: () => heard.push('error') };
  const { rerender } = show(props);
  // Only the callback is new here. The effect depends on value and password, so 'again' must never
  // be heard.
  rerender(<PasswordHelp {...props} onClearError={() => heard.push('again')} />);
  expect(heard).toEqual(told);
});
