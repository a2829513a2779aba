/*
 * Tells the toast host how to draw each kind. Kinds go through `banner`, apart from one that has a
 * card of its own. `banner` calls the kind's function with the toast's props and passes the look
 * it returns, then the props themselves, to `ToastBanner`. Most looks begin with a shared base,
 * which has to be spread first so that the members after it win. The `Record` type makes a kind
 * without an entry fail to compile.
 */
import type { ReactElement } from 'react';

import { Icon } from '@/components/atoms/Icon';
import { ToastType } from '@/config/codes/toastTypes';
import type { ToastKind, ToastLook, ToastProps } from '@/hooks/toasts/toastOptions';
import { color } from '@/theme';

import { ApiErrorToast } from './ApiErrorToast';
import { kindStyles } from './styles';
import { ToastBanner } from './ToastBanner';

/**
 * What is read here of the host's parameters; the library passes others as well, such as `type`
 * and `hide`.
 */
interface Shown {
  /**
   * Becomes false while the toast is still drawn and on its way out. The banner needs it for its
   * progress bar, the error card for its overlay.
   */
  isVisible: boolean;
  /**
   * Serves three ends: the look is made from it, its members override that look, and the object
   * itself is the banner's `showing`. A new object therefore starts the progress bar anew, even
   * with equal members. A member that is present but undefined overrides as well, so `title:
   * undefined` removes the kind's own title.
   */
  props: ToastProps;
}

/**
 * Has no `borderBackgroundColor`, so the banner puts its own background behind the progress bar
 * and just the filled part stands out.
 */
const success: ToastLook = {
  leftIcon: 'checkmark-circle-outline',
  backgroundColor: color._DEFFEB,
  borderBottomColor: color._007B2F,
};
/**
 * Differs from `success` in the colour of the progress bar alone; a change to the icon or the
 * background there shows here too.
 */
const accepted: ToastLook = { ...success, borderBottomColor: color._7CFFAE };
/**
 * Shared by kinds that report no error, such as a basket that expires or a new delivery date.
 */
const warning: ToastLook = {
  leftIcon: 'warning-outline',
  backgroundColor: color._FFF2D9,
  borderBottomColor: color._FFAD0F,
};
/**
 * `ToastType.ERROR` adds no text to this, so its title or message has to come with the toast's
 * props.
 */
const failure: ToastLook = {
  leftIcon: 'close-circle-outline',
  backgroundColor: color._FCEBEA,
  borderBottomColor: color._B22217,
};
/**
 * Also fills the gaps of `CREDIT_USAGE_ALERT`, member by member: with only `fillColor` given, the
 * icon and both backgrounds stay as they are here. The `??` there falls back for null and
 * undefined, but keeps an empty string.
 */
const alarm: ToastLook = { ...failure, leftIcon: 'warning-outline', borderBackgroundColor: color._F4AFAA };

/** Draws a kind with its own look, over which the one toast's members win. */
const banner =
  (lookOf: (props: ToastProps) => ToastLook) =>
  ({ isVisible, props }: Shown) => <ToastBanner isVisible={isVisible} showing={props} {...lookOf(props)} {...props} />;

/** How the toast host draws each kind. */
export const toastConfig: Record<ToastKind, (shown: Shown) => ReactElement> = {
  [ToastType.BASKETEXPIRE]: banner(({ translate }) => ({
    ...warning,
    title: translate.basketExpireToastTitle,
    message: translate.basketExpireToastMessage,
  })),
  [ToastType.PROMOTIONTOAST]: banner(({ translate }) => ({ ...success, message: translate.promotionToastMessage })),
  [ToastType.GAME_ZERO_FAIL]: banner(({ translate }) => ({
    ...warning,
    title: translate.activity_games_Sorry_bad_luck,
    message: translate.activity_games_You_can_play_again,
  })),
  [ToastType.GAME_QUIZ_FAIL]: banner(({ translate }) => ({
    ...failure,
    title: translate.activity_games_Wrong_answer,
    message: translate.activity_games_So_Close_sorry,
  })),
  [ToastType.PRODUCT_ALREADY_PRESENT]: banner(({ translate }) => ({
    leftIconResource: (
      <Icon type={Icon.Types.MaterialCommunityIcons} name="basket-check-outline" color={color._Tints_Blue1} />
    ),
    backgroundColor: color._f2f8fd,
    borderBottomColor: color._Tints_Blue1,
    borderBackgroundColor: color._cce3f8,
    title: translate.productAlreadyPresentTitle,
    message: translate.productAlreadyPresentMessage,
  })),
  [ToastType.SMS_NOTIFICATIONS_ON]: banner(({ translate }) => ({ ...success, title: translate.smsNotificationOn })),
  [ToastType.SMS_NOTIFICATIONS_OFF]: banner(({ translate }) => ({
    ...success,
    title: translate.smsNotificationOff,
    message: translate.smsNotificationOffMessage,
  })),
  [ToastType.EMAIL_NOTIFICATIONS_ON]: banner(({ translate }) => ({ ...success, title: translate.emailNotificationOn })),
  [ToastType.EMAIL_NOTIFICATIONS_OFF]: banner(({ translate }) => ({
    ...success,
    title: translate.emailNotificationOff,
    // The three channels share this text.
    message: translate.smsNotificationOffMessage,
  })),
  [ToastType.PUSH_NOTIFICATIONS_ON]: banner(({ translate }) => ({ ...success, title: translate.pushNotificationOn })),
  [ToastType.PUSH_NOTIFICATIONS_OFF]: banner(({ translate }) => ({
    ...success,
    title: translate.pushNotificationOff,
    message: translate.smsNotificationOffMessage,
  })),
  [ToastType.LAYEREDPROMOTION]: banner(({ translate }) => ({ ...success, message: translate.LayeredPromotionMessage })),
  [ToastType.ALL_PRODUCTS_PROMOTION_BANNER]: banner(({ translate }) => ({
    ...success,
    message: translate.allpromotionToastMessage,
  })),
  [ToastType.NEWDELIVERYDATE]: banner(({ translate }) => ({ ...warning, title: translate.DeliveryDate_has_changed })),
  [ToastType.TERMSANDCONDITION]: banner(({ translate }) => ({
    ...accepted,
    title: translate.termsAndCondition,
    message: translate.termsAndConditionToastMessage,
  })),
  [ToastType.DATAPRIVACYPOLICY]: banner(({ translate }) => ({
    ...accepted,
    title: translate.dataPrivacyPolicy,
    message: translate.termsAndConditionToastMessage,
  })),
  [ToastType.TERMSANDPRIVACYPOLICYBOTH]: banner(({ translate }) => ({
    ...accepted,
    title: translate.termsAndDataPrivcacyBoth,
    message: translate.termsAndConditionToastMessage,
  })),
  [ToastType.BENEFICIARYPHONENUMBERREMOVED]: banner(({ beneficiaryMessage, onUndoBtnPress }) => ({
    checkIcon: <Icon type={Icon.Types.Ionicons} name="checkmark-circle-outline" size={24} color={color._007B2F} />,
    crossIcon: <Icon type={Icon.Types.Ionicons} name="close-sharp" size={18} />,
    backgroundColor: color._backgroundSuccess,
    borderBottomColor: color._007B2F,
    borderBackgroundColor: color._7CFFAE,
    message: beneficiaryMessage,
    textMessageStyle: kindStyles.beneficiaryMessage,
    undoBtn: true,
    undoBtnOnPress: onUndoBtnPress,
  })),
  [ToastType.CREDIT_BLOCK_ERROR]: banner(({ translate, onReviewCreditPress }) => ({
    ...alarm,
    leftIconStyle: kindStyles.smallIcon,
    title: translate.Credit_Block_Toast_Message,
    showButton: true,
    buttonTitle: translate.Credit_Block_Toast_Button_Title,
    showButtonOnPress: onReviewCreditPress,
  })),
  [ToastType.ERROR]: banner(() => ({
    ...failure,
    borderBackgroundColor: color._F4AFAA,
    leftIconStyle: kindStyles.fixedIcon,
  })),
  // Goes past `banner`, so overrides such as `title` or `backgroundColor` have no effect: the text
  // is read from `errorMsg`. There is no progress bar either. Nothing here keeps the card open, so
  // whoever raises it has to set `autoHide: false` for it to wait for the user.
  [ToastType.API_401_ERROR]: ({ isVisible, props }) => <ApiErrorToast show={isVisible} title={props.errorMsg} />,
  [ToastType.SALES_BLOCK_ERROR]: banner(() => ({ ...alarm, leftIconStyle: kindStyles.fixedIcon })),
  [ToastType.ADD_STORE_SUCCESS]: banner(({ translate }) => ({
    ...accepted,
    message: translate.addStore_success,
    textMessageStyle: kindStyles.storeMessage,
  })),
  [ToastType.CREDIT_USAGE_ALERT]: banner(({ notifyIcon, bgColor, fillColor, fillBg }) => ({
    leftIcon: notifyIcon ?? alarm.leftIcon,
    leftIconStyle: kindStyles.fixedIcon,
    backgroundColor: bgColor ?? alarm.backgroundColor,
    borderBottomColor: fillColor ?? alarm.borderBottomColor,
    borderBackgroundColor: fillBg ?? alarm.borderBackgroundColor,
  })),
  [ToastType.CREDIT_OVERDUE]: banner(({ translate }) => ({
    ...warning,
    borderBottomColor: color._ED8B00,
    title: translate.Credit_Overdue_Message,
  })),
  [ToastType.PROMOTIONPOINTSTOAST]: banner(({ translate }) => ({
    ...success,
    borderBackgroundColor: color._7CFFAE,
    title: translate.pointsPromotionToastTitle,
  })),
};
