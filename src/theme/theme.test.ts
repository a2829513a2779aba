/*
 * Pins the values the theme works out rather than lists: font sizes from the window width, visit
 * colours from a status in whatever letter case, and tag styles merged with a caller's changes.
 */
import { Dimensions } from 'react-native';

import { checkStatusColor, color, font, getTagsStyle, tickStatusColor } from '@/theme';

test('sizes are shares of the window', () => {
  // Zero digits allow a difference below 0.5, so a size rounded to whole pixels still passes.
  expect(font.SECONDARY_TEXT).toBeCloseTo(Dimensions.get('window').width * 0.04, 0);
});

test.each([
  { status: 'YES', circle: '#FFE14A', icon: 'gold' },
  { status: 'no', circle: '#3D4144', icon: '#C4CBD2' },
  { status: 'Missed', circle: '#3D4144', icon: '#A5B0B9' },
  { status: 'pending', circle: '#005FB4', icon: undefined },
  { status: undefined, circle: '#005FB4', icon: undefined },
  { status: '', circle: '#005FB4', icon: undefined },
])('a visit with status $status', ({ status, circle, icon }) => {
  expect(checkStatusColor(status)).toBe(circle);
  expect(tickStatusColor(status, 'gold')).toBe(icon);
});

test('a change to the tags of a document leaves the rest of their look, and other documents', () => {
  const { h1, li } = getTagsStyle({ fontSize: 12 });
  expect(h1).toEqual({ color: color._Neutral_Black, fontFamily: 'SourceSansPro-Regular', fontSize: 12 });
  expect(li).toEqual(h1);
  // The call without changes comes second: defaults altered by the first call would show up here.
  expect(getTagsStyle().h1).not.toEqual(h1);
});
