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

const salesTerms = [
  { id: 1, name: 'Rewards_Catalogue_Terms_Condition_SubTitle', contentTag: ContentTag.DISTANCE_SALES_CONTRACT },
  { id: 2, name: 'Rewards_Catalogue_Terms_Condition_SubTitle2', contentTag: ContentTag.PRELIMINARY_INFORMATION_FORM },
] as const;

const cardTerms = [
  { id: 3, name: 'Rewards_Catalogue_Visa_Terms_Condition_SubTitle', contentTag: ContentTag.VISA_TERMS_AND_CONDITIONS },
] as const;

/** The ticks by position. They are lost when `shownList` changes, and a document's accept button sets its own. */
function useTicks(shownList: string) {
  const { commonData, handleUpdateData } = useContext(CommonContext);
  const [ticks, setTicks] = useState<Record<number, boolean>>({});
  const [tickedList, setTickedList] = useState(shownList);
  if (tickedList !== shownList) {
    setTickedList(shownList);
    setTicks({});
  }

  const { index: accepted, isSelected } = commonData[views.placeRewardOrder] ?? {};
  useEffect(() => {
    if (!isSelected || accepted === undefined) return;
    handleUpdateData({ [views.placeRewardOrder]: {} });
    setTicks(before => ({ ...before, [accepted]: true }));
  }, [accepted, isSelected, handleUpdateData]);

  return { ticks, toggle: (index: number) => setTicks(before => ({ ...before, [index]: !before[index] })) };
}

/** The sales terms, or those of a digital payment card while the account has not accepted their current version. */
export function useRewardOrderTerms(isDigitalCard: boolean) {
  const { RedirectToView } = useNavigate();
  const { RewardsViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { isTurkey } = useLocalFeatureFlag();
  const { deviceSerial, deviceIp } = useConsentRecords();
  const content = useAppSelector(state => state.global.contentData);
  const account = useAppSelector(state => state.user.userDetail);

  const { initialTermVersionFlow, termVersionUpdatedFlow } = checkVisaTermsConditionFlow(content, account);
  const hasCardTerms = isDigitalCard && !isTurkey && (initialTermVersionFlow || termVersionUpdatedFlow);
  const { ticks, toggle } = useTicks(`${currentLanguageCode} ${hasCardTerms}`);
  const termsCondition = (hasCardTerms ? cardTerms : salesTerms).map(
    ({ id, name, contentTag }, index): RewardTermsItem => ({
      id,
      title: texts.Rewards_Catalogue_Terms_Condition_Title,
      subTitle: texts[name],
      isSelected: !!ticks[index],
      contentTag,
    }),
  );

  return {
    termsCondition,
    hasCardTerms,
    areCardTermsUpdated: termVersionUpdatedFlow,
    updateTermsCondition: toggle,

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
