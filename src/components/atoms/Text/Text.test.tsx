/*
 * Tests the two ways a text is drawn: plain, where markup stays visible as typed, and as HTML,
 * where it is parsed and its links can be pressed. The renderer is the real one, wrapped only to
 * notice when it gets loaded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';

import { domVisitors } from '@/components/atoms/HtmlText/allowedMarkup';

import { Text } from './Text';

/**
 * Jest lets a lifted factory use an outer variable only if its name starts with `mock`. The
 * factory runs when the renderer is first required, which makes the call a sign of loading.
 */
const mockRendererLoaded = jest.fn();
jest.mock('@native-html/render', () => {
  mockRendererLoaded();
  return jest.requireActual('@native-html/render');
});

/**
 * Styles arrive as nested arrays; flattening gives the values that win in the end.
 */
const lookOf = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style);

test('a run keeps the look of the text around it', () => {
  render(
    <Text testID="sentence">
      Order <Text testID="run" style={{ fontWeight: 'bold' }} value="now" />
    </Text>,
  );
  expect(lookOf('sentence')).toHaveProperty('fontFamily', 'SourceSansPro-Regular');
  // The exact match matters: a default font or colour on the run would override the sentence
  // around it.
  expect(lookOf('run')).toEqual({ fontWeight: 'bold' });
  expect(screen.getByTestId('sentence')).toHaveProp('allowFontScaling', false);
});

// Has to run before the tests that draw HTML, since those load the renderer.
test('markup is text unless it is asked for, and needs no renderer', () => {
  render(<Text value="<b>5</b>" />);
  expect(screen.getByText('<b>5</b>')).toBeTruthy();
  expect(mockRendererLoaded).not.toHaveBeenCalled();
});

// Each `textIn` call builds a new style object, so the second render passes only if looks are
// compared by their values.
test('markup is parsed again for another look, but not for an equal one', () => {
  const parse = jest.spyOn(domVisitors, 'onElement');
  const textIn = (color: string) => <Text isHtml value="<b>5</b>" textStyle={{ color }} />;
  const { rerender } = render(textIn('red'));
  // Forgets the parsing of the first render, which is expected.
  parse.mockClear();
  rerender(textIn('red'));
  expect(parse).not.toHaveBeenCalled();
  rerender(textIn('blue'));
  expect(parse).toHaveBeenCalled();
});

// The refused links are a script address with an encoded tab inside its scheme, an `intent:`
// address and a relative path.
test('HTML from outside draws its text, runs nothing and opens only harmless links', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  render(
    <Text
      isHtml
      value={`<p>Our <a href="https://example.com/terms">terms</a>,
        <a href="java&#9;script:steal()">trap</a> <a href="intent://scan">scan</a> <a href="/here">here</a> <blink onclick="steal()">and more</blink>, all <script>steal()</script></p>`}
      secondaryValue="Second line"
    />,
  );
  fireEvent.press(screen.getByText('terms'));
  for (const link of ['trap', 'scan', 'here']) fireEvent.press(screen.getByText(link));
  // Comparing the whole list of calls also proves that the other three presses opened nothing.
  expect(openURL.mock.calls).toEqual([['https://example.com/terms']]);
  // An unknown tag loses its handler but keeps its text, whereas a script loses its content too.
  expect(screen.getByText('and more')).toBeTruthy();
  expect(screen.getByText('Second line')).toBeTruthy();
  expect(screen.queryByText(/steal/)).toBeNull();
});

test('a tapped link goes to the handler that is given', () => {
  const onLinkPress = jest.fn();
  render(<Text isHtml value="<a href='https://example.com/'>here</a>" onLinkPress={onLinkPress} />);
  fireEvent.press(screen.getByText('here'));
  expect(onLinkPress).toHaveBeenCalledWith('https://example.com/');
});
