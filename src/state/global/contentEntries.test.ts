/*
 * Sends `entriesIn` a null and one entry with gaps, and pins that a gap costs only itself. The
 * null goes, while the entry stays with whatever is sound in it.
 */
import { entriesIn } from './contentEntries';

/**
 * An entry has these six lists even when none was sent, so a row's `read` names only what differs
 * and is spread last.
 */
const lists = { tags: [], images: [], lists: [], videos: [], attachment: [], parameters: [] };

test.each<[what: string, sent: unknown, read: object]>([
  ['no lists', {}, {}],
  [
    'null for each list',
    { tags: null, images: null, lists: null, videos: null, attachment: null, parameters: null },
    {},
  ],
  ['a text for a list', { tags: '', images: '', parameters: 'red' }, {}],
  [
    'gaps in the lists',
    { tags: [null, 'DO'], images: [null, '', { id: 'a' }] },
    { tags: ['DO'], images: [{ id: 'a' }] },
  ],
  [
    'gaps below them',
    {
      lists: [
        { id: 'steps', items: [null, { number: null }] },
        { id: 'none', items: '' },
      ],
    },
    {
      lists: [
        { id: 'steps', items: [{ number: {} }] },
        { id: 'none', items: [] },
      ],
    },
  ],
  [
    'numbers for texts',
    { title: { en: 2024 }, images: [{ id: 7 }], parameters: [{ key: 'textColor', value: 0 }] },
    { title: { en: '2024' }, images: [{ id: '7' }], parameters: [{ key: 'textColor', value: '0' }] },
  ],
  [
    'texts that are none',
    { title: { en: 'Hi', es: null, pl: {} }, content: 'Hi' },
    { title: { en: 'Hi' }, content: {} },
  ],
])('an entry with %s', (_what, sent, read) => {
  // `points` has no rule of its own in `sound`, so its null has to come through untouched.
  expect(entriesIn([null, { id: 'entry', points: null, ...Object(sent) }])).toEqual([
    { id: 'entry', points: null, ...lists, ...read },
  ]);
});
