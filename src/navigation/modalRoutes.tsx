import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import { modalViews } from '@/config/routes/views';
import { NotificationModalView } from '@/features/notifications/views/NotificationModalView';
import { DialogScreen } from '@/platform/window';

import { Page } from './pages';

/** Dialogs lie over the screen before them, which stays visible. */
const modalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  presentation: 'transparentModal',
  animation: 'slide_from_bottom',
};

/** Two dialogs of one route are two screens: the second opens over the first. */
const dialogId = ({ params }: { params?: { modalId: string } }) => params?.modalId;

const dialog = {
  options: modalOptions,
  getId: dialogId,
  layout: ({ route, children }: { route: { key: string; params?: { modalId: string } }; children: ReactNode }) => (
    <Page id={route.key}>
      <DialogScreen id={route.params?.modalId ?? ''}>{children}</DialogScreen>
    </Page>
  ),
};

/** The routes of the full-screen message. */
export const confirmationRoutes = [
  modalViews.loginPointsModalPopup,
  modalViews.noInternetModalPopup,
  modalViews.updateAppModalPopup,
  modalViews.welcomeDiscountModalPopup,
  modalViews.showTimeoutErrorPopUp,
].map(name => ({ name, getComponent: () => ConfirmationModalView, ...dialog }));

export const notificationRoute = {
  name: modalViews.notificationModalView,
  getComponent: () => NotificationModalView,
  ...dialog,
};
