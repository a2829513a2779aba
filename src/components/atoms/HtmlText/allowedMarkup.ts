import type { Element } from '@native-html/render';

import { mayOpenFromMarkup, schemeOf } from '@/platform/links/schemes';

import { endTextsAtBreaks } from './endTextsAtBreaks';

const allowedTags = new Set(
  [
    'html body section article header footer main address div p span br wbr hr',
    'h1 h2 h3 h4 h5 h6 blockquote pre code figure figcaption img',
    'a b strong em i u s strike del ins small big sub sup mark q cite abbr',
    'ul ol li dl dt dd table caption colgroup col thead tbody tfoot tr th td',
  ].flatMap(line => line.split(' ')),
);

/** Tags whose content is no text to read. */
const droppedTags = new Set([
  'head',
  'title',
  'script',
  'noscript',
  'style',
  'template',
  'iframe',
  'object',
  'embed',
  'svg',
  'math',
  'canvas',
  'audio',
  'video',
]);

/** A link without a scheme stays one: a screen may answer its tap by itself. */
const hasUnknownScheme = (address: string) => schemeOf(address) !== '' && !mayOpenFromMarkup(address);

/** Text in other tags stays, without what the tag does; so does the text of a link of an unknown kind. */
export const domVisitors = {
  onElement(element: Element) {
    // The renderer's own list of ignored tags lets a script's source into the text before it.
    if (droppedTags.has(element.name)) element.children = [];
    if (!allowedTags.has(element.name)) element.name = 'span';
    if (hasUnknownScheme(element.attribs.href ?? '')) delete element.attribs.href;
  },
  onDocument: endTextsAtBreaks,
};
