import { useMemo } from 'react';

import { constants } from '@/config/constants/account';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { findContent } from '@/state/global/findContent';
import { getAllContentAction, getAllContentActionWithToken, getContentFaq } from '@/state/global/loaders';
import type { ContentItem } from '@/state/global/types';
import { useAppSelector } from '@/state/hooks';

import { useLanguage } from './useLanguage';

interface ContentOptions {
  locale?: string;
  refresh?: boolean;
}

/** What is edited remotely rather than translated: documents, banners, pictures. */
export function useContent() {
  const { dispatchApi } = useReduxApi();
  const version = String(useFeatureFlagHook().Config_ContentApiVersion);
  const { privacyPolicyShowHtml } = useLocalFeatureFlag();
  const { currentLanguageCode } = useLanguage();
  const htmlContentData = useAppSelector(state => state.global.htmlContentData);
  const contentData = useAppSelector(state => state.global.contentData);
  const contentDataWithToken = useAppSelector(state => state.global.contentDataWithToken);

  // Not with the lists: who loads what is missing would begin anew with each of them.
  const loaders = useMemo(
    () => ({
      /** Resolves the public list, nothing when the load fails. */
      handleAllContent: ({ locale = currentLanguageCode, refresh = true }: ContentOptions = {}) =>
        dispatchApi(getAllContentAction, { skipToken: true, locale, refresh, version }),

      /** The same for the current store. */
      handleAllContentWithToken: ({
        locale = currentLanguageCode,
        refresh = true,
        tags = [],
      }: ContentOptions & { tags?: string[] } = {}) =>
        dispatchApi(getAllContentActionWithToken, { tags, locale, refresh, version }),

      /** The questions and answers of the app. */
      getContentData: () => dispatchApi(getContentFaq, { skipToken: true, tags: constants.Mobile, version }),
    }),
    [dispatchApi, version, currentLanguageCode],
  );

  return useMemo(() => {
    const lists = { htmlContentData, contentData, contentDataWithToken };
    return {
      ...loaders,
      /** The entries of a tag in their stored order; null for a tag that is not looked up. */
      handleContentData: (tag: string, list?: readonly ContentItem[]) =>
        findContent(lists, tag, { list, privacyPolicyShowHtml }),
    };
  }, [loaders, privacyPolicyShowHtml, htmlContentData, contentData, contentDataWithToken]);
}
