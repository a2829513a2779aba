/*
 * Draws markup through HtmlText and compares the texts that come out with the expected lines. The
 * search through the drawn tree stops at the outermost Text, so the runs nested in it join into
 * one string.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { HtmlText } from './HtmlText';

type Drawn = ReactTestRendererJSON | string;

const contentOf = (node: Drawn): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(contentOf).join('');

/** Each text with the runs in it, as a phone draws it. */
const textsIn = (node: Drawn): string[] =>
  typeof node === 'string' || node.type === 'Text' ? [contentOf(node)] : (node.children ?? []).flatMap(textsIn);

// In the first case the bold tag goes on over a break, so each line gets its part: "two and", then
// "three more". Lists and tables keep their breaks inside one text.
test.each([
  { html: 'one<br>\n two <b>and<br/>three</b> more', texts: ['one', 'two and', 'three more'] },
  { html: '<span><p>one<br></p>two<br><br>three<br></span>', texts: ['one\n', 'two', '\u00a0', 'three'] },
  { html: '<p>one</p><br><p>two</p>', texts: ['one', '\n', 'two'] },
  { html: '<table><tr><td>one<br>two</td></tr></table>', texts: ['one\ntwo'] },
  { html: '<ul><li>one<br>two</li></ul>', texts: expect.arrayContaining(['one\ntwo']) },
])('$html makes the texts $texts', ({ html, texts }) => {
  render(<HtmlText html={html} />);
  // toJSON gives null, one node or an array; wrapping and flattening turn each into a list.
  expect([screen.toJSON()].flat().flatMap(node => (node ? textsIn(node) : []))).toEqual(texts);
});
