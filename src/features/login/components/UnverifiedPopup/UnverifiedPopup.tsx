/*
 * Shows a warning when the flow's popup is of the unverified kind. Its texts depend on whether the
 * check was cancelled, and confirming opens the issue's link. Closing clears the popup first and
 * then goes back, so it doesn't stay set in the flow.
 */
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';
import { JiraWarningPopup } from '@/features/stores/components/JiraWarningPopup';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';

/** Tells who was signed out again that the papers of all stores are still being checked. */
export function UnverifiedPopup({ flow: { popup, closePopup, goBack } }: { flow: LoginFlow }) {
  const { handleOpenUrl } = useGlobal();
  const { Registration_JiraValidation: address } = useFeatureFlagHook();
  const { Translate: texts } = useTranslate();
  // Narrows the popup to the one kind that has a link and a cancelled mark. Any other kind, or
  // none, gives undefined and keeps the warning hidden.
  const heldBack = popup?.kind === 'unverified' ? popup : undefined;

  // The flag may hold something other than text, in which case null is passed as the second
  // address.
  return (
    <JiraWarningPopup
      visible={heldBack !== undefined}
      // To close it leaves the log-in.
      onLeave={null}
      headerText={texts.Verification_Personal_Documentation}
      {...(heldBack?.isCancelled
        ? { messageText: texts.Verification_Personal_Documentation_Desc, confirmationText: texts.Validate_Label }
        : {
            messageText: texts.Verification_access_jira_process_desc_for_all_unverified,
            confirmationText: texts.Verification_check_validation_status,
          })}
      onConfirm={() => handleOpenUrl(heldBack?.issueLink, typeof address === 'string' ? address : null)}
      onCloseModal={() => {
        closePopup();
        goBack();
      }}
    />
  );
}
