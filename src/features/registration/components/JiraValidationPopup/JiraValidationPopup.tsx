/*
 * Shows the warning popup for as long as `useJiraValidation` returns a status, and nothing
 * otherwise. The outer component decides whether to show it, and the inner one reads the store and
 * picks the texts, so the inner hooks run only while there is something to show. Confirming passes
 * the current store's `issueLink` to the portal, and closing dispatches `leaveUncheckedStore`.
 */
import { JiraStatus } from '@/config/constants/account';
import { leaveUncheckedStore } from '@/features/registration/account/heldBack';
import { useEnrolmentPortal } from '@/features/registration/hooks/useEnrolmentPortal';
import { useJiraValidation } from '@/features/registration/hooks/useJiraValidation';
import { JiraWarningPopup } from '@/features/stores/components/JiraWarningPopup';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { stayOpen } from '@/platform/window';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** Holds the user of a store whose papers have not passed their check. Closing it signs out. */
export function JiraValidationPopup() {
  const status = useJiraValidation();
  return status ? <Popup isCancelled={status === JiraStatus.Cancel} /> : null;
}

function Popup({ isCancelled }: { isCancelled: boolean }) {
  const dispatch = useAppDispatch();
  const { Translate: texts } = useTranslate();
  const openPortal = useEnrolmentPortal();
  const issueLink = useAppSelector(state => state.store.currentStore.issueLink);
  // True only for a cancelled check of the user's sole store. With `Cancel` and two stores it is
  // false, so the popup falls back to the same texts as for the other statuses.
  const beginsAnew = useAppSelector(state => isCancelled && state.store.allStores.length === 1);
  return (
    <JiraWarningPopup
      visible
      headerText={texts.Verification_Personal_Documentation}
      messageText={
        beginsAnew
          ? texts.Verification_Personal_Documentation_Desc
          : texts.Verification_access_jira_process_desc_for_all_unverified
      }
      confirmationText={beginsAnew ? texts.Validate_Label : texts.Verification_check_validation_status}
      imageStyle={styles.picture}
      onConfirm={() => openPortal(issueLink)}
      onCloseModal={() => dispatch(leaveUncheckedStore())}
      // Nobody signs out by a press on "back".
      onRequestClose={stayOpen}
    />
  );
}
