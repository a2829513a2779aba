import { type ContentSource, ContentTag, contentSources } from '@/config/content/contentTags';

import type { ContentItem, GlobalState } from './types';

type Lists = Pick<GlobalState, 'htmlContentData' | 'contentData' | 'contentDataWithToken'>;

interface Search {
  /** Searched in place of the stored list, for tags of the store and for ids. */
  list?: readonly ContentItem[];
  /** The market shows its privacy policy as a document. */
  privacyPolicyShowHtml: boolean;
}

function listOf(source: ContentSource, lists: Lists, list?: readonly ContentItem[]): readonly ContentItem[] {
  if (source === 'html') return lists.htmlContentData;
  if (source === 'public') return lists.contentData;
  return list ?? (source === 'store' ? lists.contentDataWithToken : lists.contentData);
}

/** The entries of a tag in their stored order; null for a tag that is not looked up. */
export function findContent(lists: Lists, tag: string, search: Search): ContentItem[] | null {
  const isDocument = tag === ContentTag.LEGAL_POLICY_ID && search.privacyPolicyShowHtml;
  const source = isDocument ? 'html' : contentSources.get(tag);
  if (!source) return null;
  const entries = listOf(source, lists, search.list);
  return entries.filter(entry => (source === 'id' ? entry.id === tag : entry.tags.includes(tag)));
}
