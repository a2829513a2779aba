/*
 * Listens to the phone's back button and, on the screens from which it would leave the app, asks
 * first. A press reads the current route and either opens the question, is swallowed, or goes on
 * to the navigator. Listening begins with the first screen and ends with the unmount; the answer
 * in the popup then closes the question or leaves the app.
 */
import { useEffect, useState } from 'react';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { getCurrentRoute } from '@/hooks/navigation/navigationRef';
import { useHasBeen } from '@/hooks/timing/useHasBeen';
import { useAppImage } from '@/hooks/useAppImage';
import { exitApp } from '@/platform/appExit';
import { hardwareBack } from '@/platform/hardwareBack';

/** The back button leaves the app from here, after a question. */
const lastScreens: (string | undefined)[] = [views.welcome, views.MainTab, views.loginTermsAndCondition];

/** Asks before the back button leaves the app. */
export function ExitConfirmation() {
  const [asking, setAsking] = useState(false);
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();

  useEffect(() => {
    // Does nothing until listening has begun, so the cleanup can call it even if the first screen
    // never opened.
    let stopListening = () => {};
    // The newest listener hears the button first, and the navigator's own would close the terms screen.
    const stopWaiting = firstScreen.whenOpen(() => {
      stopListening = hardwareBack.listen(() => {
        // Read at each press, since the listener is registered once and a route kept from then
        // would be out of date.
        const route = getCurrentRoute();
        if (lastScreens.includes(route)) setAsking(true);
        // True means that the press is dealt with and goes no further. On the terms screen it
        // comes with the question; on `home` the press is swallowed silently; on a route such as
        // Account false lets the navigator go back.
        return lastScreens.includes(route) || route === views.home;
      });
    });
    // Both are needed: the first cancels a wait that is still on, the second removes a listener
    // already registered.
    return () => {
      stopWaiting();
      stopListening();
    };
  }, []);

  // Spares building the popup before the question has first come up. The test hangs on more than
  // `asking`, so the popup can stay mounted with `visible` false while it closes. It stands below
  // the other hooks, which must run at every render.
  if (!useHasBeen(asking)) return null;
  const close = () => setAsking(false);
  return (
    <ConfirmationModalPopup
      testID="confirmation_modal_popup"
      visible={asking}
      imgSourceUrl={getAppImagesById(AppImagesId.HeartBrokenImage) ?? undefined}
      headerText={Translate.AccountView_exit_app}
      confirmationText={Translate.AccountView_confirmation_yes}
      footerText={Translate.AccountView_confirmation_cancel}
      showHelpLineBanner
      onConfirm={() => {
        // Closing comes first, so that the question is not still open if the process lives on and
        // the user returns to it.
        close();
        exitApp();
      }}
      onFooterLinkBtnPress={close}
      onCloseModal={close}
    />
  );
}
