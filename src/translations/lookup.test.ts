/*
 * Pins the order in which a text is searched: the market's key with an ending, the market's key,
 * then the general key. The first entry found decides, even when it lacks the language. Each test
 * passes its own small table, so none depends on another.
 */
import { CountrySiteId } from '@/config/markets';

import { getTranslationObject, getTranslationValue } from './lookup';

const { Mexico, Colombia } = CountrySiteId;

test.each([
  ['the general text', { home: { en: 'Home' } }, 'Home'],
  ["the market's own wording", { home: { en: 'Home' }, 'MX.home': { en: 'House' } }, 'House'],
  ['a null entry counts as none', { home: { en: 'Home' }, 'MX.home': JSON.parse('null') }, 'Home'],
  ['no other entry for a missing language', { home: { en: 'Home' }, 'MX.home': { es_MX: 'Casa' } }, ''],
  ['the key with a lone full stop comes first', { 'MX.home': { en: 'House' }, 'MX.home.': { en: 'First' } }, 'First'],
  ["no other market's wording", { 'TR.home': { en: 'Home' } }, ''],
])('%s', (_case, allTransData, text) => {
  // No ending is given, so the first key tried is "MX.home." with its lone full stop.
  expect(getTranslationValue({ allTransData, placeHolder: 'home', site_id: Mexico })).toBe(text);
});

test('an ending finds the special text, else the general one', () => {
  const allTransData = { refused: { en: 'Refused' }, 'MX.refused.no_funds': { en: 'No funds' } };
  const refused = (endsWith: string) =>
    getTranslationValue({ allTransData, placeHolder: 'refused', site_id: String(Mexico), endsWith });
  expect(refused('no_funds')).toBe('No funds');
  // Neither "MX.refused.expired" nor "MX.refused" exists, so the third key, "refused", answers.
  expect(refused('expired')).toBe('Refused');
});

test('only a language that was never given reads English', () => {
  const allTransData = { home: { en: 'Home' } };
  expect(getTranslationValue({ allTransData, placeHolder: 'home' })).toBe('Home');
  // A default parameter replaces undefined only, so this language is looked up as given.
  expect(getTranslationValue({ allTransData, placeHolder: 'home', currentLanguage: '' })).toBe('');
});

test('names a missing key while developing', () => {
  expect(getTranslationValue({ placeHolder: 'home', site_id: Mexico, isDev: true })).toBe(
    'Missing translation [site_id: 21, key: home]',
  );
  expect(getTranslationValue({ placeHolder: 'home', site_id: Mexico })).toBe('');
});

test('a whole entry is the one of the market, never the general one', () => {
  const table = { home: { en: 'Home' }, 'MX.menu': { en: 'Menu' } };
  expect(getTranslationObject(table, 'menu', Mexico)).toEqual({ en: 'Menu' });
  expect(getTranslationObject(table, 'home', Mexico)).toBeNull();
  // Colombia's keys carry no prefix, so the general entry is its own.
  expect(getTranslationObject(table, 'home', Colombia)).toEqual({ en: 'Home' });
});
