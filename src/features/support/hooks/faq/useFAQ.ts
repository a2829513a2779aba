/*
 * Gathers what the FAQ shows: the categories for the store's type, which of them are open, the
 * general section and the way to contact. Content is loaded through useLoad, then filtered and
 * sorted again only when the data or the store type changes.
 */
import { useCallback, useMemo, useState } from 'react';

import { useEnv } from '@/config/build';
import { ContentTag } from '@/config/content/contentTags';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { views } from '@/config/routes/views';
import { useContent } from '@/content/useContent';
import { categoriesFor } from '@/features/support/faq/categories';
import type { FaqCategory } from '@/features/support/types';
import { useLoad } from '@/hooks/loading/useLoad';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

export function useFAQ() {
  const { API_SITE_ID: siteId } = useEnv();
  const { getContentData, handleContentData } = useContent();
  const { RedirectToView } = useNavigate();
  const storeType = useAppSelector(state => state.store.storeType);
  // Several categories can be open at once; each gets its enableTitle from this list.
  const [openIds, setOpenIds] = useState<readonly FaqCategory['id'][]>([]);
  const [callHelplineModalVisibility, setHelplineShown] = useState(false);

  const { data, loadState } = useLoad(
    useCallback(async () => {
      // false becomes undefined, while an answer without data becomes an empty list, so the two
      // stay distinct for useLoad.
      const answer = await getContentData();
      return answer === false ? undefined : (answer?.data ?? []);
    }, [getContentData]),
  );
  const categories = useMemo(() => categoriesFor(data ?? [], storeType ?? ''), [data, storeType]);

  return {
    loadState,
    contentData: categories.map(category => ({ ...category, enableTitle: openIds.includes(category.id) })),
    faqGeneral: handleContentData(ContentTag.FAQ_GENERAL) ?? [],
    isShowContactUsSection: addFeatureForCountry(keysForFeatureAddition.showFaqContactUsSection, siteId),
    callHelplineModalVisibility,
    /** Opens or closes a category. */
    enableValue: ({ id }: FaqCategory) =>
      setOpenIds(ids => (ids.includes(id) ? ids.filter(open => open !== id) : [...ids, id])),
    // The feedback form opens where the site has that feature; elsewhere the helpline modal is
    // shown instead.
    handleContactUsBtnPress() {
      if (addFeatureForCountry(keysForFeatureAddition.feedBackForm, siteId)) RedirectToView(views.userFeedback);
      else setHelplineShown(true);
    },
    closeHelplineModal: () => setHelplineShown(false),
  };
}
