/*
 * Shows the popup that the registration flow currently holds. As the flow keeps a single popup,
 * two can't be open at once, and closing one is an event that lets the flow decide what follows.
 * Nothing is remembered here, so a popup stays until the flow's state changes.
 */
import { Icon } from '@/components/atoms';
import { ClearAllConfirmation, JiraWarningPopup } from '@/components/organisms';
import { RefusalPopup } from '@/features/registration/components/RefusalPopup';
import { useEnrolmentPortal } from '@/features/registration/hooks/useEnrolmentPortal';
import type { RegistrationFlow } from '@/features/registration/hooks/useRegistration';
import { useTranslate } from '@/hooks';

import { styles } from './styles';

export function Popups({ flow: { popup, send } }: { flow: RegistrationFlow }) {
  const { Translate: texts } = useTranslate();
  const openPortal = useEnrolmentPortal();
  // Used for every way of closing. After the enrolment popup the flow goes on to the landing page,
  // so this does more than hide something.
  const close = () => send({ type: 'popupClosed' });

  switch (popup?.kind) {
    case 'failure':
      return <RefusalPopup code={popup.code} onClose={close} />;
    case 'enrolment':
      return (
        <JiraWarningPopup
          visible
          isNews
          // To close it leads to the landing page.
          onLeave={null}
          headerText={texts.Verification_Personal_Documentation}
          messageText={texts.Verification_Personal_Documentation_Desc}
          confirmationText={texts.Validate_Label}
          onConfirm={() => openPortal()}
          onCloseModal={close}
          imageStyle={styles.picture}
        />
      );
    // The button and the cross do the same, since there is nothing left to decide once the call is
    // asked for.
    case 'callCenterAsked':
      return (
        <ClearAllConfirmation
          show
          isNews
          iconType={Icon.Types.MaterialCommunityIcons}
          iconName="check-circle-outline"
          iconContainerStyle={styles.disc}
          iconStyle={styles.tick}
          title={texts.callToCallCenter_title}
          titleStyle={styles.title}
          description={texts.callToCallCenter_description}
          secondaryBtnTitle={texts.Registration_close_btn}
          onContinue={close}
          bottomButtonRow={styles.buttons}
          closeIconType={Icon.Types.AntDesign}
          closeIconName="close"
          onClose={close}
          showHelpLineBanner
          testID="call_center_success"
        />
      );
    // Also the usual case: without a popup the kind is undefined.
    default:
      return null;
  }
}
