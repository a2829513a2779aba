import { useCallback, useEffect, useState } from 'react';

import type { LoadState } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { useLastPresent } from '@/hooks/useLastPresent';
import type { ContentItem } from '@/state/global/types';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useContent } from './useContent';
import { useLanguage } from './useLanguage';

/** A document in the user's language. */
interface DocumentTexts {
  title?: string;
  excerpt?: string;
  html?: string;
  /** The text with its markup, which entries of the public list keep apart. */
  markup: string;
}

function inLanguage({ title, excerpt, content, contentWithTags }: ContentItem, language: string) {
  const markup = contentWithTags?.[language];
  if (!markup) return undefined;
  return { title: title?.[language], excerpt: excerpt?.[language], html: content?.[language], markup };
}

interface LegalDocument {
  /** Until the document is laid out. */
  isLoading: boolean;
  loadState: LoadState;
  document: DocumentTexts | undefined;
}

/** Finds a document in the user's language, which is asked for where there is no content in it yet. */
export function useLegalDocument(tag: string): LegalDocument {
  const { getState } = useAppStore();
  const { handleContentData, handleAllContent } = useContent();
  const { currentLanguageCode: language } = useLanguage();
  const hasLanguage = useAppSelector(
    ({ global }) => global.htmlContentData.length > 0 && global.locales.contentData.includes(language),
  );
  // What the user reads stays when a reload fails.
  const entry = useLastPresent(handleContentData(tag)?.[0], undefined, tag);
  const document = entry && inLanguage(entry, language);

  const loadContent = useCallback(
    // The languages that are there stay when another one can't be had.
    () => handleAllContent({ refresh: getState().global.htmlContentData.length === 0 }),
    [handleAllContent, getState],
  );
  const load = useLoad(document || hasLanguage ? undefined : loadContent);
  const loadState = document || hasLanguage ? 'loaded' : load.loadState;

  const [isLoading, setIsLoading] = useState(true);
  const isKnown = loadState === 'loaded';
  const isFound = document !== undefined;
  useEffect(() => {
    if (!isKnown) return;
    const timer = setTimeout(() => setIsLoading(false), isFound ? 1000 : 0);
    return () => clearTimeout(timer);
  }, [isKnown, isFound]);

  return { isLoading: isLoading && (isKnown || load.isLoading), loadState, document };
}
