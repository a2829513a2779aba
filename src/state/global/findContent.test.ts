/*
 * Pins which list `findContent` searches for a tag, using small lists that share some tags.
 * 'AppImages' stands on h1 and s2, but only h1 may be found.
 */
import { entryOf } from './contentEntries';
import { findContent } from './findContent';

const entry = (id: string, ...tags: string[]) => entryOf({ id, tags });
const lists = {
  htmlContentData: [entry('h1', 'AppImages'), entry('h2', 'privacy-policy'), entry('h3', 'T&C')],
  contentData: [entry('privacy-policy'), entry('p1', 'LegalPolicyMenu', 'help'), entry('help')],
  contentDataWithToken: [entry('s1', 'Announcements'), entry('s2', 'AppImages')],
};
const given = [entry('g1', 'Announcements', 'T&C'), entry('help', 'given')];

// An empty array means that the tag is looked up and nothing carries it. For 'Promotions' the null
// of `findContent` turns into undefined through `?.`.
test.each([
  ['AppImages', false, ['h1']],
  ['privacy-policy', true, ['h2']],
  ['privacy-policy', false, ['privacy-policy']],
  ['help', false, ['help']],
  ['LegalPolicyMenu', false, ['p1']],
  ['Announcements', false, ['s1']],
  ['Games', false, []],
  ['Promotions', false, undefined],
])('%s, privacy policy as a document: %p', (tag, privacyPolicyShowHtml, ids) => {
  expect(findContent(lists, tag, { privacyPolicyShowHtml })?.map(({ id }) => id)).toEqual(ids);
});

// g1 carries 'T&C' too, yet h3 is expected: a given list never replaces the HTML one.
test('a given list serves tags of the store and ids alone', () => {
  const found = (tag: string) => findContent(lists, tag, { list: given, privacyPolicyShowHtml: false });
  expect([found('Announcements'), found('help'), found('T&C')]).toEqual([
    [given[0]],
    [given[1]],
    [lists.htmlContentData[2]],
  ]);
});
