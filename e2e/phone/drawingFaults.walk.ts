/*
 * Checks `drawingFaults` on a card with a stray text, a proper text, a bitmap and an SVG: the
 * first and the last must be reported, in that order, and the others not.
 */
import { render } from '@testing-library/react-native/pure';
import { createElement } from 'react';
import { Image, Text, View } from 'react-native';

import { drawingFaults } from './drawingFaults';

test('the walks see what a phone would not draw', () => {
  const card = createElement(
    View,
    { testID: 'card' },
    0,
    createElement(Text, null, 'fine'),
    createElement(Image, { source: { uri: 'https://shop.test/a.png' } }),
    createElement(Image, { source: { uri: 'https://shop.test/a.svg?v=2' } }),
  );
  expect(drawingFaults(render(card).toJSON())).toEqual([
    'text outside Text, in card: "0"',
    "an SVG in React Native's Image, in card",
  ]);
});
