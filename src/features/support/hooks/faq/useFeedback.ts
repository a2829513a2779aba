/*
 * Holds the feedback text, sends it and steers the popup that follows. popup is undefined, sent or
 * failed, so success and failure cannot show at once. Each way out closes the popup, but they
 * differ in when they do so and in whether they empty the field.
 */
import { useState } from 'react';
import { useController, useForm } from 'react-hook-form';

import { maxFeedbackLength } from '@/config/constants/account';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useUser } from '@/features/session/hooks/useUser';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

/** The message about the app, and what came of sending it. */
export function useFeedback() {
  const { handleUserFeedbackUpdate } = useUser();
  const { RedirectToView } = useNavigate();
  const { storeId, name } = useAppSelector(state => state.store.currentStore);
  const [popup, setPopup] = useState<'sent' | 'failed'>();
  const form = useForm({ mode: 'onChange', defaultValues: { feedback: '' } });
  const { field } = useController({
    control: form.control,
    name: 'feedback',
    rules: { required: true, maxLength: maxFeedbackLength },
  });

  const sendUserFeedback = useSubmit(form, async ({ feedback }) => {
    // Spaces alone pass the required rule, so they are caught here: the field is emptied, nothing
    // is sent and no popup appears.
    if (!feedback.trim()) return form.reset();
    const isSent = await handleUserFeedbackUpdate({ storeId: storeId ?? null, storeName: name ?? '', note: feedback });
    setPopup(isSent ? 'sent' : 'failed');
  });
  const closePopup = () => setPopup(undefined);

  // A text of exactly maxFeedbackLength characters is still accepted; one more sets maxLengthError
  // and makes the form invalid.
  return {
    feedback: field.value,
    onTextUpdate: field.onChange,
    maxLengthError: field.value.length > maxFeedbackLength,
    canSend: form.formState.isValid,
    sendUserFeedback,
    feedbackSentStatus: popup === 'sent',
    errorStatus: popup === 'failed',
    closePopup,
    // The popup closes in a later task, after RedirectToView has been called. The text is not
    // reset here.
    goToAccountsPage() {
      RedirectToView(views.account);
      setTimeout(closePopup);
    },
    goToHomePage() {
      const { route, params } = inTab(stackViews.homeTab, views.home);
      closePopup();
      RedirectToView(route, params);
    },
    // The one way out that also empties the field.
    handleConfirmationModalClose() {
      closePopup();
      form.reset();
      RedirectToView(views.faq);
    },
  };
}
