/*
 * Checks the validators of the form fields with texts they must accept and texts they must refuse.
 * The answers differ in form: the user name and character checks give true or an error text, while
 * the length check gives false.
 */
import {
  charactersNotAllowedValidation,
  emailRegex,
  lengthValidation,
  numberHyphenRegex,
  onlyAlphabetAndSpaceRegex,
  passwordRegex,
  phoneNumberRegex,
  specialCharacterPasswordRegex,
  usernameContainsValidation,
} from './validation';

test.each([
  {
    name: 'mail address',
    pattern: emailRegex,
    good: ['Ann.B+c@shop.co'],
    bad: ['ann@shop', 'ann@shop.c', 'a b@shop.co'],
  },
  { name: 'phone number', pattern: phoneNumberRegex, good: ['0', '0123'], bad: ['', '123', '+0123', '01 23'] },
  {
    name: 'password',
    pattern: passwordRegex,
    good: ['Abcdefg1', 'Ábcdéfg1X'],
    bad: ['Abcdef1', 'Abcd efg1', 'Abcdefgh', 'abcdefg1', 'ABCDEFG1', 'Abcdefg1\n'],
  },
  {
    name: 'password with a special character',
    pattern: specialCharacterPasswordRegex,
    good: ['Abcdefg1^'],
    bad: ['Abcdefg1', 'Abcdefg1?'],
  },
  { name: 'person', pattern: onlyAlphabetAndSpaceRegex, good: ['Ann '], bad: ['An', ' Ann', 'A nn'] },
  { name: 'national tax id', pattern: numberHyphenRegex, good: ['ab-123'], bad: ['12345', '1234567890123'] },
])('$name', ({ pattern, good, bad }) => {
  // The filter keeps the order, so the result equals the good list only if every good text matches
  // and no bad one does.
  expect([...good, ...bad].filter(text => pattern.test(text))).toEqual(good);
});

// The part before the @ counts, in any letter case: 'xAnn.Lee1' contains 'ann.lee', but 'Lee.Ann1'
// has the names the other way round and passes.
test.each([
  ['xAnn.Lee1', 'ann.lee@shop.example', 'ERROR_PASSWORD'],
  ['Lee.Ann1', 'ann.lee@shop.example', true],
  ['Abc0123x', '0123', 'ERROR_PASSWORD'],
  ['Abc0123x', '', true],
  ['', 'ann', true],
])('password %p of user %p: %p', (password, username, answer) => {
  expect(usernameContainsValidation(password, username)).toBe(answer);
});

// These characters have a meaning inside a regular expression's brackets and must be taken
// literally: 'z-a' is no range there, so 'b' passes, and '^' does not negate.
test.each([
  { characters: 'z-a', refused: ['-', 'az'], taken: ['b'] },
  { characters: '\\', refused: ['a\\b'], taken: ['ab'] },
  { characters: ']', refused: ['a]'], taken: ['a['] },
  { characters: '^<', refused: ['^', '<'], taken: ['a', ''] },
  { characters: undefined, refused: [], taken: ['<', undefined] },
])('without the characters $characters', ({ characters, refused, taken }) => {
  const answers = [...refused, ...taken].map(value => charactersNotAllowedValidation(value, characters, 'Not these'));
  expect(answers).toEqual([...refused.map(() => 'Not these'), ...taken.map(() => true)]);
});

test('an empty text has no length', () => {
  // Even a limit of 0 is not met by an empty text.
  expect(lengthValidation('', 0)).toBe(false);
});
