import { isRecord } from '@/utils/isRecord';

import type { ContentItem, GlobalState, SentContent, TextByLanguage } from './types';

// People edit the content, and leave gaps. Each may cost its own picture or text, but no screen.

const listIn = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Editors also enter numbers. */
const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';

const areTexts = (texts: Readonly<Record<string, unknown>>): texts is TextByLanguage =>
  Object.values(texts).every(text => typeof text === 'string');

/** Texts by language, copied only for a gap: the device brings thousands of them back at every start. */
export function textsByLanguage(value: unknown): TextByLanguage {
  const texts = isRecord(value) ? value : {};
  if (areTexts(texts)) return texts;
  const found = Object.entries(texts).filter(([, text]) => isText(text));
  return Object.fromEntries(found.map(([language, text]) => [language, String(text)]));
}

/** What a field may hold. It means the same in an entry and in the records of its lists. */
function sound(field: string, value: unknown): unknown {
  switch (field) {
    case 'id':
    case 'value':
      return isText(value) ? String(value) : undefined;
    case 'tags':
      return listIn(value).filter(isText).map(String);
    case 'images':
    case 'lists':
    case 'items':
    case 'videos':
    case 'attachment':
    case 'parameters':
      return listIn(value).filter(isRecord).map(withoutGaps);
    case 'title':
    case 'excerpt':
    case 'content':
    case 'contentWithTags':
    case 'imageText':
    case 'videoText':
    case 'number':
      return textsByLanguage(value);
    default:
      return value;
  }
}

function withoutGaps<Sent extends object>(sent: Sent): Sent {
  const changes: Record<string, unknown> = {};
  for (const field in sent) changes[field] = sound(field, sent[field]);
  return { ...sent, ...changes };
}

const isEntry = (value: unknown): value is SentContent => isRecord(value);

const noLists = { tags: [], images: [], lists: [], videos: [], attachment: [], parameters: [] };

/** Has all of its lists, whatever was sent. */
export const entryOf = (sent: SentContent): ContentItem => ({ ...noLists, ...withoutGaps(sent) });

export const entriesIn = (list: unknown): ContentItem[] => listIn(list).filter(isEntry).map(entryOf);

/** What the device gives back may have been written by a version of the app that still kept the gaps. */
export const withSoundContent = (global: GlobalState): GlobalState => ({
  ...global,
  contentData: entriesIn(global.contentData),
  contentDataWithToken: entriesIn(global.contentDataWithToken),
  htmlContentData: entriesIn(global.htmlContentData),
  promotionsContent: global.promotionsContent && { data: entriesIn(global.promotionsContent.data) },
});
