import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import { modalViews } from '@/config/views';

/** Dialogs lie over the screen before them, which stays visible. */
export const modalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
};

/** Two dialogs of one route are two screens: the second opens over the first. */
export const dialogId = ({ params }: { params?: { modalId: string } }) => params?.modalId;

/** The routes of the full-screen message. */
export const confirmationRoutes = [
  modalViews.loginPointsModalPopup,
  modalViews.noInternetModalPopup,
  modalViews.updateAppModalPopup,
  modalViews.welcomeDiscountModalPopup,
  modalViews.showTimeoutErrorPopUp,
].map(name => ({ name, component: ConfirmationModalView, options: modalOptions, getId: dialogId }));
