/*
 * Assembles a market's legal documents from reusable sections of text and adds the entries of its
 * legal menu. A table says which sections make up which document; these are turned from plain
 * lines into HTML, once for each locale, and joined. The same documents go to every market, which
 * differ in locales, in the menu and in the few documents that also carry a url. Menu entries are
 * items of their own, with a title but no content.
 */
import { byLocale } from '@sandbox/world/languages';

import { ContentTag, contentID } from '@/config/content/contentTags';
import type { ByMarket, Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { sections, titles } from './legalTexts';

/**
 * Derived from the keys of titles, so a document or menu entry that names a missing title doesn't
 * compile.
 */
type Title = keyof typeof titles;

/** A line that begins with "- " is an item; neighbouring items make a list. */
function markupOf(section = ''): string {
  // The first line is the heading. The default covers a section that lacks a locale: it gives an
  // empty heading and no text instead of an exception.
  const [heading, ...lines] = section.split('\n');
  // The text goes in as HTML, unescaped. The contact section relies on this for its mail link, so
  // a literal < or & in a section must be written as an entity.
  const text = lines.map(line => (line.startsWith('- ') ? `<li>${line.slice(2)}</li>` : `<p>${line}</p>`)).join('');
  // The greedy pattern runs from the first item to the last and is replaced once, so a section may
  // hold only one run of items; a paragraph between two runs would land inside the list. A
  // heading, one paragraph and two items become an h3, a p and a single ul with two li. Without
  // items nothing matches and the text stays as it is.
  return `<h3>${heading}</h3>${text.replace(/<li>.*<\/li>/, '<ul>$&</ul>')}`;
}

const T = ContentTag;

/**
 * Sections appear in the order listed. Leave 'contact' out, since legalDocuments appends it to
 * every document. The id is also what readOutside is matched against.
 */
const documents: [id: string, tag: string, title: Title, parts: (keyof typeof sections)[]][] = [
  [T.TERMS_AND_CONDITION_ID, T.TERMS_AND_CONDITION, 'terms', ['account', 'orders', 'payment', 'points', 'changes']],
  [T.GDPR_ID, T.GDPR, 'dataProtection', ['collected', 'purposes', 'rights', 'changes']],
  [T.GDPR_ADDITIONAL_ID, T.GDPR_ADDITIONAL, 'offers', ['offers', 'rights']],
  [T.LEGAL_POLICY_ID, T.LEGAL_POLICY_ID, 'privacyPolicy', ['collected', 'purposes', 'offers', 'rights', 'changes']],
  [T.PRIVACY_POLICY_NOTE, T.PRIVACY_POLICY_NOTE, 'policyAndNotices', ['collected', 'purposes', 'rights']],
  [T.PRIVACY_NOTICE, T.PRIVACY_NOTICE, 'privacyNotice', ['purposes', 'offers', 'rights']],
  ['legal-policy', T.LEGAL_POLICY, 'legalPolicy', ['account', 'collected', 'purposes', 'rights', 'changes']],
  ['sales-agreement', T.SALES_AGREEMENT, 'salesAgreement', ['orders', 'payment']],
  [T.CHECKOUT_TERMS_AND_CONDITIONS_ID, T.CHECKOUT_TERM_AND_CONDITIONS, 'terms', ['orders', 'payment']],
  ['distance-sales-contract', T.DISTANCE_SALES_CONTRACT, 'distanceSales', ['orders', 'payment', 'points']],
  ['preliminary-information', T.PRELIMINARY_INFORMATION_FORM, 'preliminaryInformation', ['points', 'orders']],
  [T.VISA_TERMS_AND_CONDITIONS_ID, T.VISA_TERMS_AND_CONDITIONS, 'paymentCard', ['points', 'payment']],
  ['migration-faq', T.Migration_FAQ, 'signIn', ['signIn']],
];

/** The menu of documents, in the markets that edit it remotely. */
const menus: ByMarket<[id: string, title: Title][]> = {
  Colombia: [],
  Brazil: [],
  Spain: [],
  Turkey: [],
  Russia: [],
  Portugal: [],
  DominicanRepublic: [],
  Mexico: [],
  Chile: [],
  Argentina: [],
  Thailand: [
    [contentID.MENU_TERMS_AND_CONDITION, 'terms'],
    [contentID.MENU_PRIVACY_NOTICE, 'privacyNotice'],
    [contentID.MENU_SALES_AGREEMENT, 'salesAgreement'],
  ],
  Romania: [
    [contentID.MENU_TNC, 'terms'],
    [contentID.MENU_GDPR, 'dataProtection'],
    [contentID.MENU_COOKIES_PREFERENCE, 'cookies'],
  ],
  NewZealand: [
    [contentID.MENU_TERMS_OF_USE, 'terms'],
    [contentID.MENU_COLLECTION_NOTICE, 'dataProtection'],
    [contentID.MENU_PRIVACY_POLICY, 'privacyPolicy'],
  ],
  Poland: [
    [contentID.MENU_TNC, 'terms'],
    [contentID.MENU_GDPR, 'dataProtection'],
    [contentID.MENU_SALES_AGREEMENT, 'salesAgreement'],
    [contentID.MENU_COOKIES_PREFERENCE, 'cookies'],
  ],
  MexicoWholesaler: [
    [contentID.MENU_TNC, 'terms'],
    [contentID.MENU_PRIVACY_POLICY_NOTICE, 'policyAndNotices'],
  ],
};

/** What is read in the phone's browser. */
const readOutside: Partial<ByMarket<string[]>> = {
  Brazil: [T.TERMS_AND_CONDITION_ID, T.LEGAL_POLICY_ID, T.PRIVACY_POLICY_NOTE],
  Poland: [T.PRIVACY_POLICY_NOTE],
};

/**
 * Returns the documents first, then the menu entries. Poland gets 13 documents and 4 entries, 17
 * items; Colombia, whose menu is empty, gets the 13 documents alone.
 */
export function legalDocuments(market: Market): SentContent[] {
  const published = documents.map(([id, tag, name, parts]) => {
    const title = byLocale(market, titles[name]);
    // Without as const the literal would widen to string, and the lookup in sections would no
    // longer compile.
    const texts = [...parts, 'contact' as const].map(part => byLocale(market, sections[part]));
    // The title's locales decide which bodies are built, so title and content have the same keys.
    // Sections are joined without a separator, as each is complete HTML.
    const html = Object.fromEntries(
      Object.keys(title).map(locale => [locale, texts.map(text => markupOf(text[locale])).join('')]),
    );
    // Most markets have no entry in readOutside, hence the optional call. The path carries no
    // host, and the document's HTML is sent along even when there is a url.
    const url = readOutside[market]?.includes(id) ? `/${market}/pages/${id}` : undefined;
    return { id, tags: [tag], title, excerpt: title, content: html, contentWithTags: html, version_number: 1, url };
  });
  return [
    ...published,
    ...menus[market].map(([id, name]) => ({
      id,
      tags: [T.LEGAL_POLICY_MENU],
      title: byLocale(market, titles[name]),
      version_number: 1,
    })),
  ];
}
