/*
 * Places the success message and the failure message side by side and lets two flags say which is
 * visible. Nothing is remembered here: a press calls back, and the message goes once the caller
 * changes its flag. The texts come as two bundles, of which the first is passed on whole and the
 * second is mapped name by name.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { PointsPopup } from '@/features/activities/components/PointsPopup';
import { color } from '@/theme';

/**
 * The two flags do not exclude each other here; keeping them from being true together is up to the
 * caller.
 */
export interface SuccessFailureModalProps {
  showSuccess?: boolean;
  showFailure?: boolean;
  /**
   * Null is accepted for a picture that is not there, and becomes undefined on the way to the
   * popup.
   */
  imgSourceUrl?: string | null;
  /**
   * Spread into PointsPopup as it stands, so these keys are the names of that popup's props: one
   * renamed here alone would no longer reach it.
   */
  successTranslate: { headerText: string; confirmationText: string; messageText: string; secondryMessageText: string };
  failureTranslate: { title: string; description: string; primaryBtnTitle: string; secondaryBtnTitle: string };
  /**
   * Called for the confirming button and for closing alike, so the caller cannot tell the two
   * apart.
   */
  onCloseSuccess: () => void;
  /** Also the failure's first button. */
  onCloseFailure: () => void;
  /** Its second. */
  onContinueErrorModal: () => void;
  /**
   * Both ids have defaults, to be replaced where a screen needs its own.
   */
  successTestID?: string;
  failureTestID?: string;
}

/** Here the first button is the filled one, and stands on top. */
const buttons = StyleSheet.create({
  bottomButtonRow: { flexDirection: 'column' },
  firstBtnStyle: { backgroundColor: color._0073DA },
  firstBtnTextStyle: { color: color._WHITE },
  secondBtnStyle: { backgroundColor: color._WHITE, shadowOpacity: 0, elevation: 0 },
  secondaryBtnTextStyle: { color: color._0073DA },
});

/** The two ends of an activity's report. */
export function SuccessFailureModal({
  failureTranslate: failure,
  successTestID = 'vw_success_confirmation_modal',
  failureTestID = 'vw_failure_modal',
  ...props
}: SuccessFailureModalProps) {
  // The keys of the button styles are prop names of FailureModal too, which is why they can be
  // spread.
  return (
    <>
      <PointsPopup
        {...props.successTranslate}
        visible={props.showSuccess}
        imgSourceUrl={props.imgSourceUrl ?? undefined}
        onConfirm={props.onCloseSuccess}
        onCloseModal={props.onCloseSuccess}
        testID={successTestID}
      />
      <FailureModal
        {...buttons}
        show={props.showFailure}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        title={failure.title}
        description={failure.description}
        primaryButtonText={failure.primaryBtnTitle}
        secondaryButtonText={failure.secondaryBtnTitle}
        secondaryButtonPress={props.onContinueErrorModal}
        onClose={props.onCloseFailure}
        showHelpLineBanner
        testID={failureTestID}
      />
    </>
  );
}
