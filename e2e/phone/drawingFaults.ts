/*
 * Goes down a rendered tree and collects a message for each text outside a text element and each
 * SVG given to Image. The recursion hands down the nearest test id and whether the parent holds
 * text.
 */
import type { RenderResult } from '@testing-library/react-native';

type Drawn = ReturnType<RenderResult['toJSON']> | string;

const holdsText = new Set(['Text', 'RCTText', 'TextInput']);
const isSvg = (source?: { uri?: string }) => /\.svg([?#]|$)|^data:image\/svg/i.test(source?.uri ?? '');

/** What a browser draws and a phone does not. Each fault names the nearest test id above it. */
export function drawingFaults(drawn: Drawn, place = 'the root', inText = false): string[] {
  // Null and an empty string end here without a fault, while the text "0" is truthy and goes on to
  // the next line.
  if (!drawn) return [];
  if (typeof drawn === 'string') return inText ? [] : [`text outside Text, in ${place}: "${drawn}"`];
  if (Array.isArray(drawn)) return drawn.flatMap(node => drawingFaults(node, place, inText));

  const { type, props, children } = drawn;
  const here: string = props.testID || place;
  // A source is one object or an array, and `flat` makes a list of both. A query does not hide the
  // ending.
  if (type === 'Image' && [props.source].flat().some(isSvg)) return [`an SVG in React Native's Image, in ${here}`];
  return (children ?? []).flatMap(child => drawingFaults(child, here, holdsText.has(type)));
}
