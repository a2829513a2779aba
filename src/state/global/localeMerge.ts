import type { ContentItem, GlobalState, LocaleRequest, LocalizedCollection, TranslationTable } from './types';

interface Loaded<Collection> {
  payload: Collection;
  request?: LocaleRequest;
}

/** A new value with the incoming one laid over the stored one: records by key, lists by position. */
function overlay<Value>(stored: Value, incoming: Value): Value {
  if (!isObject(stored) || !isObject(incoming) || Array.isArray(stored) !== Array.isArray(incoming)) return incoming;

  const merged: Value = Object.assign(Array.isArray(stored) ? [] : {}, stored);
  for (const key in incoming) merged[key] = overlay(merged[key], incoming[key]);
  return merged;
}

const isObject = (value: unknown) => typeof value === 'object' && value !== null;

/** Entries belong together by id; their position decides where one of them has none, or several have the same. */
function overlayContent(stored: readonly ContentItem[], incoming: readonly ContentItem[]): ContentItem[] {
  const positions = new Map<string, number>();
  stored.forEach(({ id }, position) => {
    if (id) positions.set(id, position);
  });

  const merged = [...stored];
  const added: ContentItem[] = [];
  incoming.forEach((item, index) => {
    const opposite = stored[index];
    const belongsThere = opposite && (!item.id || !opposite.id || item.id === opposite.id);
    const position = belongsThere ? index : (positions.get(item.id) ?? -1);
    const known = merged[position];
    if (known) merged[position] = overlay(known, item);
    else added.push(item);
  });
  return [...merged, ...added];
}

/** A load adds its language to what is stored, unless it asks for a fresh start or for no language. */
const addsLanguage = ({ refresh, locale }: LocaleRequest) => !refresh && !!locale;

function localesWith(
  { locales }: GlobalState,
  collection: LocalizedCollection,
  found: readonly string[],
  { refresh }: LocaleRequest,
): GlobalState['locales'] {
  return { ...locales, [collection]: [...new Set([...(refresh ? [] : locales[collection]), ...found])] };
}

export function updateTranslationState(
  state: GlobalState,
  { payload, request = {} }: Loaded<TranslationTable>,
): GlobalState {
  return {
    ...state,
    translation: addsLanguage(request) ? overlay(state.translation, payload) : payload,
    locales: localesWith(state, 'translation', Object.values(payload).flatMap(Object.keys), request),
  };
}

export function updateContentState(
  state: GlobalState,
  { payload, request = {} }: Loaded<readonly ContentItem[]>,
  collection: 'contentData' | 'contentDataWithToken',
): GlobalState {
  return {
    ...state,
    [collection]: addsLanguage(request) ? overlayContent(state[collection], payload) : payload,
    locales: localesWith(
      state,
      collection,
      payload.flatMap(({ title }) => Object.keys(title ?? {})),
      request,
    ),
  };
}
