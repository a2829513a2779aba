/*
 * Prepares the page of a document that belongs to a reward order. The route brings the content
 * tag, which decides the text and the names, and the index of the row from which the page was
 * opened. Accepting leaves a message for the order's screen in CommonContext and goes back, so the
 * result travels through the context and not through the navigation.
 */
import { useContext } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { useCreatePDF } from '@/content/useCreatePDF';
import { useLegalDocument } from '@/content/useLegalDocument';
import { CommonContext } from '@/hooks/CommonContext';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

/** What a document of a reward order is called in the header, and as a file. */
function useNames(tag: string): { headerText: string; fileName: string } {
  const { RewardsViewTranslation: texts, PlaceRewardOrderViewTranslation } = useTranslate();
  // The file name unless a case below replaces it, as those for the preliminary form and the Visa
  // terms do.
  const fileName = texts.Rewards_Catalogue_Terms_Condition_SubTitle;
  switch (tag) {
    case ContentTag.DISTANCE_SALES_CONTRACT:
      return { headerText: texts.Rewards_Catalogue_Distance_Sale_Popup_Header, fileName };
    case ContentTag.PRELIMINARY_INFORMATION_FORM:
      return {
        headerText: texts.Rewards_Catalogue_Preliminary_Information_Popup_Header,
        fileName: texts.Rewards_Catalogue_Terms_Condition_SubTitle2,
      };
    case ContentTag.VISA_TERMS_AND_CONDITIONS: {
      const name = texts.Rewards_Catalogue_Visa_Terms_Condition_SubTitle;
      return { headerText: name, fileName: name };
    }
    case ContentTag.TERMS_AND_CONDITION:
      return { headerText: PlaceRewardOrderViewTranslation.Rewards_Catalogue_Terms_Condition, fileName };
    // Any other tag gets the file name as its header too.
    default:
      return { headerText: fileName, fileName };
  }
}

export function useTermConditionHtmlContent({ contentTag, index }: RouteParameters['TermsConditionHtmlContent']) {
  const { document, loadState } = useLegalDocument(contentTag);
  const { headerText, fileName } = useNames(contentTag);
  const { downloadCreatePDF, isDownloadLoading } = useCreatePDF();
  const { handleUpdateData } = useContext(CommonContext);
  const { GoBack } = useNavigate();

  return {
    document,
    loadState,
    headerText,
    isDownloadLoading,
    // Undefined is passed on as the content while the document hasn't loaded.
    createPDF: () => downloadCreatePDF(fileName, document?.html),
    /** Ticks the document's row on the screen of the order. */
    handleAcceptButton: () => {
      // Keyed by the screen that is meant, with the index unchanged so that the right row is
      // ticked. It is written before going back, so the order's screen finds it on return.
      handleUpdateData({ [views.placeRewardOrder]: { index, isSelected: true } });
      GoBack();
    },
  };
}
