/*
 * Shows a congratulation with the points earned by logging in, for as long as the Redux state says
 * that it is due. isLoginPointsEnable weighs up the user, the current store, the list of stores,
 * the welcome discount and a feature flag. There is no local flag for being open: confirming and
 * closing both dispatch the same action, and the popup goes when the state no longer makes it due.
 */
import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import { AppImagesId } from '@/config/constants/images';
import { modalViews } from '@/config/routes/views';
import { onClosePTSEarnedModal } from '@/features/session/account/popups';
import { isLoginPointsEnable } from '@/features/stores/picker/isLoginPointsEnable';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

/** Every header has one. They share an id, so the popup opens once. */
export function LoginPointsPopup() {
  const dispatch = useAppDispatch();
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { Registration_SurveyPrompt } = useFeatureFlagHook();
  // Only fills the title's template. Whether the popup opens is decided separately below.
  const points = useAppSelector(state => state.user.loginPointsEarned);
  // The selector returns the verdict and not an object of its inputs, which would be a new one on
  // each run and cause needless renders.
  const isDue = useAppSelector(({ user, store, promotion }) =>
    isLoginPointsEnable({
      Registration_SurveyPrompt,
      isSurveyCompleted: store.currentStore.surveyCompleted,
      loginPointsEarned: user.loginPointsEarned,
      loginPointsEarnedFlag: user.loginPointsEarnedFlag,
      storeChangeFromDropdown: user.storeChangeFromDropdown,
      storeList: store.allStores,
      permission: store.currentStore.permissions,
      isWelcomeDiscountFlowExecuted: user.isWelcomeDiscountFlowExecuted,
      welcomeDiscount: promotion.welcomeDiscount?.percent,
    }),
  );
  // Used for both ways out, so neither leaves the popup due while the other settles it.
  const close = () => dispatch(onClosePTSEarnedModal());

  return (
    <ConfirmationModalView.Wrapper
      testID="login_points_popup"
      routeName={modalViews.loginPointsModalPopup}
      uniqueModalId={modalViews.loginPointsModalPopup}
      visible={isDue}
      headerText={getMessageFromTemplate(texts.Onboarding_congrats_title, { points })}
      titleLines={3}
      messageText={texts.Earn_Login_Point_Text}
      imgSourceUrl={getAppImagesById(AppImagesId.LoginEarnedPointImage) ?? undefined}
      buttonWithRightArrow
      confirmationText={texts.Earn_Login_Continue_Text}
      onConfirm={close}
      onCloseModal={close}
    />
  );
}
