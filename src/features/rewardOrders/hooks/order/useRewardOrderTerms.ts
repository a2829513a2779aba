/*
 * Keeps the ticks on the terms and builds the list that shows them. The hook picks the sales or
 * the card terms and hands useTicks a key made of the language and that choice; ticks are held by
 * position in the list. A tick is set by `toggle`, or through CommonContext, from which an
 * accepted position is taken once and then cleared.
 */
import { useContext, useEffect, useState } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import type { RewardTermsItem } from '@/features/rewardOrders/types';
import { makeConsentRecords } from '@/features/session/account/consentRecords';
import { useConsentRecords } from '@/features/session/hooks/useConsentRecords';
import { CommonContext } from '@/hooks/CommonContext';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { checkVisaTermsConditionFlow, getTermsContentDetail } from '@/pricing/loyalty/cardTerms';
import { useAppSelector } from '@/state/hooks';
import type { TermsTicks } from '@/state/storage/StorageService';

const salesTerms = [
  { id: 1, name: 'Rewards_Catalogue_Terms_Condition_SubTitle', contentTag: ContentTag.DISTANCE_SALES_CONTRACT },
  { id: 2, name: 'Rewards_Catalogue_Terms_Condition_SubTitle2', contentTag: ContentTag.PRELIMINARY_INFORMATION_FORM },
] as const;

const cardTerms = [
  { id: 3, name: 'Rewards_Catalogue_Visa_Terms_Condition_SubTitle', contentTag: ContentTag.VISA_TERMS_AND_CONDITIONS },
] as const;

/** The ticks are lost when `list` changes, and a document's accept button sets its own. */
function useTicks(list: string, lastTicks: TermsTicks | undefined) {
  const { commonData, handleUpdateData } = useContext(CommonContext);
  const [ticked, setTicked] = useState<TermsTicks>(lastTicks ?? { list, ticks: {} });
  // Ticks count by position, so they must not pass to another list: when the key goes from 'en
  // false' to 'en true', a tick on the first sales document would otherwise stand for the card
  // terms.
  if (ticked.list !== list) setTicked({ list, ticks: {} });

  const { index: accepted, isSelected } = commonData[views.placeRewardOrder] ?? {};
  useEffect(() => {
    // Position 0 is a valid one, hence the comparison with undefined.
    if (!isSelected || accepted === undefined) return;
    // Emptied so that the same acceptance can't tick again, for instance after the user has
    // unticked it and comes back to the screen.
    handleUpdateData({ [views.placeRewardOrder]: {} });
    setTicked(before => ({ ...before, ticks: { ...before.ticks, [accepted]: true } }));
  }, [accepted, isSelected, handleUpdateData]);

  const toggle = (index: number) => setTicked(({ ticks }) => ({ list, ticks: { ...ticks, [index]: !ticks[index] } }));
  return { ticked, toggle };
}

/** The sales terms, or those of a digital payment card while the account has not accepted their current version. */
export function useRewardOrderTerms(isDigitalCard: boolean, lastTicks: TermsTicks | undefined) {
  const { RedirectToView } = useNavigate();
  const { RewardsViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { isTurkey } = useLocalFeatureFlag();
  const { deviceSerial, deviceIp } = useConsentRecords();
  const content = useAppSelector(state => state.global.contentData);
  const account = useAppSelector(state => state.user.userDetail);

  const { initialTermVersionFlow, termVersionUpdatedFlow } = checkVisaTermsConditionFlow(content, account);
  // In Turkey the sales terms stay, even for a digital card.
  const hasCardTerms = isDigitalCard && !isTurkey && (initialTermVersionFlow || termVersionUpdatedFlow);
  const { ticked, toggle } = useTicks(`${currentLanguageCode} ${hasCardTerms}`, lastTicks);
  // The card term with id 3 stands at position 0, and it is 0 that its tick is kept under.
  const termsCondition = (hasCardTerms ? cardTerms : salesTerms).map(
    ({ id, name, contentTag }, index): RewardTermsItem => ({
      id,
      title: texts.Rewards_Catalogue_Terms_Condition_Title,
      subTitle: texts[name],
      isSelected: !!ticked.ticks[index],
      contentTag,
    }),
  );

  return {
    termsCondition,
    ticked,
    hasCardTerms,
    areCardTermsUpdated: termVersionUpdatedFlow,
    updateTermsCondition: toggle,

    // A position beyond the list has no tag, and nothing opens. The index sent along is the same
    // position that useTicks counts by.
    handleNavigation(index: number, enableAcceptButton = true) {
      const contentTag = termsCondition[index]?.contentTag;
      if (contentTag) RedirectToView(views.termsConditionHtmlContent, { contentTag, index, enableAcceptButton });
    },

    /** Of the sales terms nothing is sent. */
    getTermAndConditionData: () =>
      hasCardTerms
        ? makeConsentRecords([getTermsContentDetail(content)], { deviceSerial, ipAddress: deviceIp })
        : undefined,
  };
}
