/*
 * Connects the terms view to the log-in flow. The tick lives in the flow, as it must outlast this
 * step, while the document being read is local and forgotten on leaving.
 */
import { useState } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { TermsConditions } from '@/content/components/TermsConditions';
import type { LoginFlow } from '@/features/login/hooks/useLoginAuth';

/** The terms come before a new password. */
export function TermsStep({ flow: { termsConditions, send } }: { flow: LoginFlow }) {
  const [contentType, setContentType] = useState<string>(ContentTag.TERMS_AND_CONDITION);
  // Starts false, so no document opens until one is asked for.
  const [isDocumentShown, setDocumentShown] = useState(false);
  return (
    <TermsConditions
      termsConditions={termsConditions}
      setTermsConditions={isTicked => send({ type: 'termsTicked', isTicked })}
      contentType={contentType}
      setContentType={setContentType}
      showContentPopUp={isDocumentShown}
      setShowContentPopUp={setDocumentShown}
      setLoginStep={() => send({ type: 'termsAccepted' })}
    />
  );
}
