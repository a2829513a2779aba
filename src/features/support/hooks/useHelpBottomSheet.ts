/*
 * Decides when a help sheet is visible and which ways to get help it offers: phone, WhatsApp and,
 * in Mexico, tickets. Visibility has two sources: a local state behind the sheet's own button, and
 * a shared flag in the store that counts only while the page is in sight. Opening or closing by
 * hand lowers the shared flag, as does a sheet that was asked for and then leaves the screen.
 */
import { useContext, useEffect, useState } from 'react';

import { useEnv } from '@/config/build';
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { hideHelpBottomSheetAction } from '@/features/support/actions';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { recorder } from '@/platform/recorder';
import { PageSight } from '@/platform/window';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';

/** Whether the help sheets of all screens have a floating button. */
export function useHasHelpButton(): boolean {
  // The hooks are all called before the || below. Inside it, a true first flag would skip the
  // later ones and change the order of hooks between renders.
  const { isWhatsAPPEnabled } = useFeatureFlagHook();
  const { isTooltipTutorialSteps } = useLocalFeatureFlag();
  const hasFloatingIcon = addFeatureForCountry(keysForFeatureAddition.showFloatingIcon, useEnv().API_SITE_ID);
  return isWhatsAPPEnabled || isTooltipTutorialSteps || hasFloatingIcon;
}

/** One help sheet: it opens by its own button, or with all others of the page in sight when the app asks for help. */
export function useHelpBottomSheet() {
  const dispatch = useAppDispatch();
  const isAskedFor = useAppSelector(state => state.helpBottomSheet.shouldShowHelpBottomSheet);
  const isInSight = useContext(PageSight) !== 'hidden';
  const [isOpenedHere, setOpenedHere] = useState(false);
  const { Translate } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  const { isWhatsAPPEnabled, Config_WhatsAppLink: chat } = useFeatureFlagHook();
  const { isPhoneNumberWithExtension, isMexico } = useLocalFeatureFlag();
  // Tickets need a signed-in user and a chosen store; an empty store id counts as none.
  const hasTickets = useAppSelector(state => isMexico && !!state.user.loginstatus && currentStoreId(state) !== '');

  useEffect(() => {
    setUserData(InstrumentationKeys.WhatsAPPEnabled, isWhatsAPPEnabled);
    setUserVarsFS({ whatsAPPEnabled: isWhatsAPPEnabled });
  }, [isWhatsAPPEnabled]);

  const isAskedHere = isAskedFor && isInSight;
  useEffect(() => {
    // The cleanup runs when the page goes out of sight or the sheet unmounts. Without it the flag
    // would stay up and the sheet would open again on the way back.
    if (isAskedHere) return () => void dispatch(hideHelpBottomSheetAction());
  }, [isAskedHere, dispatch]);

  const open = (isOpen: boolean) => {
    // Needed for closing too: with only the local state set to false, a raised shared flag would
    // keep the sheet visible. After opening, the local state alone holds it open.
    dispatch(hideHelpBottomSheetAction());
    setOpenedHere(isOpen);
  };

  const onPressWhatsApp = async () => {
    recorder.event('whatsapp_view_click', { type: 'helpline' });
    const message = Translate.Helpline_whatsapp_message;
    const isOpen = await links.open(message ? `${chat}?text=${message}` : String(chat));
    // The user hears of a chat that did not open, since nothing else on the screen would change.
    if (!isOpen) showAlert(Translate.Helpline_whatsapp_failure_title, Translate.Helpline_whatsapp_failure_message);
  };

  const number = Translate.Helpline_number;
  // On two lines it would be hard to read out.
  const unbroken = number.replaceAll(' ', '\u00a0');
  return {
    visible: isOpenedHere || isAskedHere,
    shouldShowFloatingIcon: useHasHelpButton(),
    Translate,
    helpLineText: `${Translate.Helpline_title} ${isPhoneNumberWithExtension ? `${unbroken} ${Translate.Helpline_extension}` : unbroken}`,
    isWhatsAPPEnabled,
    hasTickets,
    onShowModal: () => open(true),
    onCloseModal: () => open(false),
    // Dials the number with its plain spaces; the non-breaking ones are only in the text on
    // screen.
    onPressPhone: () => onPressMobileNumberClick(number),
    onPressWhatsApp,
  };
}
