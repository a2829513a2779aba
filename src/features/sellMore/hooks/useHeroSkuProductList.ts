/*
 * Joins a challenge with the priced catalogue into the rows of its screen and answers presses on
 * them. A group opens a popup; a product closes it and leads to the product's view. The popup
 * state holds only the group's id, and the group is looked up in the current rows, so an open
 * popup follows a new catalogue.
 */
import { useCallback, useMemo, useState } from 'react';

import { views } from '@/config/routes/views';
import type { MustHaveTarget } from '@/features/activities/types';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { figure } from '@/features/sellMore/figures';
import { type ChallengeRow, challengeRows, isGroup } from '@/features/sellMore/mustHaves/rows';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

export function useHeroSkuProductList(target: MustHaveTarget) {
  const { SellMoreViewTranslation: texts, Translate } = useTranslate();
  const { dateTime } = useDateTime();
  const { RedirectToView } = useNavigate();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  const { catalogue: latest, isLoading, loadState } = usePricedProducts();
  // The rows stay while the catalogue is loaded anew.
  const catalogue = useLastPresent(isLoading ? undefined : latest);
  // Before the first catalogue the rows are made from an empty one: groups show without products,
  // and a challenge of single products has no rows.
  const displayProductList = useMemo(() => challengeRows(target, catalogue ?? []), [target, catalogue]);
  // The group is kept while its popup slides away.
  const [popup, setPopup] = useState({ groupId: -1, isOpen: false });
  const closePopup = useCallback(() => setPopup(last => ({ ...last, isOpen: false })), []);

  const handleOnPressItem = useCallback(
    (row: ChallengeRow) => {
      if (isGroup(row)) return setPopup({ groupId: row.id, isOpen: true });
      closePopup();
      RedirectToView(views.productProofParent, { productId: row.id, parent: views.activity });
    },
    [closePopup, RedirectToView],
  );

  // A missing date becomes null, and a date that is not valid leaves the month in the title empty.
  const start = dateTime(target.targetActiveStartDate || null);
  // `group` is found by index. This works because group ids count from 0 and a challenge's rows
  // are either all groups or all products. The initial id of -1 finds none.
  return {
    title: getMessageFromTemplate(texts.heroSkuProductListTitle, {
      month: start.isValid() ? start.format('MMMM') : '',
    }),
    description: getMessageFromTemplate(texts.heroSkuProductListHeader, { products: figure(target.targetAmount) }),
    noResult: Translate.PointsBreakdownView_NoDataFound_Message,
    loadState,
    displayProductList,
    permission,
    handleOnPressItem,
    group: displayProductList.filter(isGroup)[popup.groupId],
    isPopupOpen: popup.isOpen,
    closePopup,
  };
}
