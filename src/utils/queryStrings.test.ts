/*
 * Runs the same parameters through both writers, so that their filters can be compared: 0, '' and
 * null are missing from the first text and present in the second, while undefined is in neither.
 */
import { addQueryParam, encodedQueryString, jsonToQueryString } from './queryStrings';

test('query strings', () => {
  const params = { page: 0, name: '', active: false, size: 20, 'a&b': 'ç =', ids: [1, 2], none: null, left: undefined };
  expect(jsonToQueryString(params)).toBe('?active=false&size=20&a%26b=%C3%A7%20%3D&ids=1%2C2');
  expect(encodedQueryString(params)).toBe('page=0&name=&active=false&size=20&a%26b=%C3%A7%20%3D&ids=1%2C2&none=null');
  expect(jsonToQueryString({})).toBe('?');
  expect(encodedQueryString({})).toBe('');
});

test('one more parameter for an address', () => {
  // Name and value are both encoded, so the "&" can't start another parameter.
  expect(addQueryParam('https://a.test/quiz', 'store id', 'a&b')).toBe('https://a.test/quiz?store%20id=a%26b');
  expect(addQueryParam('https://a.test/quiz?x=1', 'id', 7)).toBe('https://a.test/quiz?x=1&id=7');
  expect(addQueryParam(undefined, 'id', 7)).toBe('');
});
