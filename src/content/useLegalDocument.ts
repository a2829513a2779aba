import { useCallback, useEffect, useState } from 'react';

import type { LoadState } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import type { ContentItem } from '@/state/global/types';
import { useAppSelector } from '@/state/hooks';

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

/** Finds a document as soon as there is content. */
export function useLegalDocument(tag: string): LegalDocument {
  const { handleContentData, handleAllContent } = useContent();
  const { currentLanguageCode } = useLanguage();
  const hasContent = useAppSelector(state => state.global.htmlContentData.length > 0);
  const [isLoading, setIsLoading] = useState(true);
  const loadContent = useCallback(() => handleAllContent(), [handleAllContent]);
  const { isLoading: isAsking, loadState } = useLoad(hasContent ? undefined : loadContent);

  // What the user reads stays when a reload fails.
  const [kept, setKept] = useState<{ tag: string; entry?: ContentItem }>({ tag });
  const entry = (hasContent && handleContentData(tag)?.[0]) || (kept.tag === tag ? kept.entry : undefined);
  if (kept.tag !== tag || kept.entry !== entry) setKept({ tag, entry });

  const isFound = entry !== undefined;
  useEffect(() => {
    if (!hasContent) return;
    const timer = setTimeout(() => setIsLoading(false), isFound ? 1000 : 0);
    return () => clearTimeout(timer);
  }, [hasContent, isFound]);

  return {
    isLoading: isLoading && (hasContent || isAsking),
    loadState: hasContent ? 'loaded' : loadState,
    document: entry && inLanguage(entry, currentLanguageCode),
  };
}
