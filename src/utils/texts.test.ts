/*
 * Covers the text helpers and the cutting of messages into bold and regular pieces. Tables hold
 * the cases where only the input differs, among them values that are missing or can't be parsed.
 */
import { parseBoldMessageTemplateUtil } from './boldMessages';
import {
  Capitalize,
  capitalizeWords,
  escapeMarkup,
  getMessageFromTemplate,
  getOrdinalSuffix,
  maskCharacter,
  normalizeText,
  replaceEmptySpaces,
} from './texts';

test('fills the first place of each value', () => {
  const template = '{points} of {total}, {points} {unit}';
  // The second {points} stays because each value fills one place, and {unit} because no value has
  // that name.
  expect(getMessageFromTemplate(template, { points: 5, total: '$& or $1' })).toBe('5 of $& or $1, {points} {unit}');
  expect(getMessageFromTemplate(undefined, { points: 5 })).toBeUndefined();
});

test('what a user typed stays text in markup', () => {
  expect(escapeMarkup(`Tienda <3 & "Co's"`)).toBe('Tienda &lt;3 &amp; &quot;Co&#39;s&quot;');
});

// The last two rows hide nothing: one keeps no character, the other keeps all three.
test.each([
  ['5551234567', 'X', 3, 'XXXXXXX567'],
  [5551, undefined, undefined, '***1'],
  ['5551', 'X', 0, '5551'],
  ['555', 'X', 3, '555'],
])('%p masked with %p, %p kept: %p', (value, mask, kept, masked) => {
  expect(maskCharacter(value, mask, kept)).toBe(masked);
});

test('letter case, blanks and accents', () => {
  expect(Capitalize('hELLO wORLD')).toBe('Hello world');
  expect(capitalizeWords('new-YORK')).toBe('New York');
  expect(capitalizeWords('new--YORK', '-')).toBe('New--York');
  expect(capitalizeWords('  ')).toBe('');
  expect(replaceEmptySpaces('Sweet \n Snacks')).toBe('sweet-snacks');
  // The lone signs at the end count as diacritics too and vanish, but the blank before them stays.
  expect(normalizeText('Ação Müller ^·´')).toBe('Acao Muller ');
});

const english = '["st","nd","rd","th"]';

// For 112 the tens digit is 1, so the fourth ending is taken despite the last digit 2. The text
// '12' is valid JSON but no list, and so gives nothing.
test.each([
  [1, english, '1st'],
  [22, english, '22nd'],
  [103, english, '103rd'],
  [112, english, '112th'],
  [10, english, '10th'],
  [1, '["Missing translation"]', ''],
  [1, 'st,nd', ''],
  [1, '12', ''],
  [1, undefined, ''],
])('%p with the endings %p: %p', (number, endings, text) => {
  expect(getOrdinalSuffix(number, endings)).toBe(text);
});

test('cuts a message into bold and regular words', () => {
  // The last word between the stars comes without a blank, which follows as a bold piece of its
  // own.
  expect(parseBoldMessageTemplateUtil('Buy *2 packs* now')).toEqual([
    { message: 'Buy ', key: 1, bold: false },
    { message: '2 ', key: 2, bold: true },
    { message: 'packs', key: 3, bold: true },
    { message: ' ', key: 4, bold: true },
    { message: 'now ', key: 5, bold: false },
  ]);
  // Keys rise but may skip a number, here 4, so they tell pieces apart and don't count them.
  expect(parseBoldMessageTemplateUtil('a  *b c *d', false)).toEqual([
    { message: 'a ', key: 1, bold: false },
    { message: 'b ', key: 2, bold: false },
    { message: 'c ', key: 3, bold: false },
    { message: 'd ', key: 5, bold: true },
  ]);
  // No line ends inside an amount, and yet its last word closes the span.
  expect(parseBoldMessageTemplateUtil('Buy for *12\u00a0€* now').map(({ message }) => message)).toEqual([
    'Buy ',
    'for ',
    '12\u00a0',
    '€',
    ' ',
    'now ',
  ]);
});
