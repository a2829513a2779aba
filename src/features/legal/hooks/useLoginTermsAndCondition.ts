/*
 * Drives the step in which a user accepts changed legal documents before going on. The documents
 * due are read from the store once, and their names decide which boxes are checked and which
 * thanks are given. Submitting checks the boxes, makes the records, sends the update and then
 * takes one of three ways on. Refusing closes the account and logs out.
 */
import { useState } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { documentsToAccept, type LegalDocumentName, legalDocuments } from '@/content/legalDocuments';
import { closeAccountAction } from '@/features/account/profile/closeAccount';
import { makeConsentRecords } from '@/features/session/account/consentRecords';
import { useUser } from '@/features/session/hooks/useUser';
import { markStoreChoice, redirectToHome } from '@/features/session/signIn/arrival';
import { handleLogOut } from '@/features/session/signIn/signOut';
import { finishSignIn } from '@/features/session/signIn/startUp';
import { whileLoading } from '@/features/session/whileLoading';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { useToast } from '@/hooks/toasts/useToast';
import { useGlobal } from '@/hooks/useGlobal';
import { useReduxApi } from '@/hooks/useReduxApi';
import { device } from '@/platform/device';
import { network } from '@/platform/network';
import { useAppStore } from '@/state/hooks';

import { useConsent } from './useConsent';

type Asked = ReadonlySet<LegalDocumentName>;

const finishSignInWhileLoading = whileLoading(finishSignIn);

/** What a market thanks for that takes every acceptance at once. */
function thanksFor(asked: Asked) {
  // Both names give the joint message, one gives its own, and a set such as gdpr alone gives
  // undefined, so no toast appears.
  if (asked.has('terms')) {
    return asked.has('privacyPolicy') ? ToastType.TERMSANDPRIVACYPOLICYBOTH : ToastType.TERMSANDCONDITION;
  }
  return asked.has('privacyPolicy') ? ToastType.DATAPRIVACYPOLICY : undefined;
}

/** The consents, one for each box. The privacy policy with its notices shares that of the data-protection policy. */
function useConsents(asked: Asked) {
  const { isReadOnlyGDPRUpdate, isPrivacyPolicyVersionCheckBoxOnUpdate, isLegalComplianceForceUpdate } =
    useLocalFeatureFlag();
  // React needs the same hooks in each render, so each box has its consent even if its document
  // isn't asked for. Only the check below looks at `asked`.
  const consents = {
    terms: useConsent(),
    gdpr: useConsent(),
    gdprAdditional: useConsent(),
    privacyPolicy: useConsent(),
    privacyNotice: useConsent(),
  };
  /** Other documents count as accepted when the user goes on. */
  const isRequired = {
    terms: !isLegalComplianceForceUpdate,
    gdpr: !isReadOnlyGDPRUpdate,
    gdprAdditional: true,
    privacyPolicy: isPrivacyPolicyVersionCheckBoxOnUpdate,
    privacyNotice: !isLegalComplianceForceUpdate,
  };
  const names = ['terms', 'gdpr', 'gdprAdditional', 'privacyPolicy', 'privacyNotice'] as const;

  /** Marks all that is missing at once. */
  function checkConsents(): boolean {
    // Example: terms and gdpr are asked for, gdpr is read-only and nothing is ticked. Only the
    // terms are then marked, and the result is false.
    const missing = names.filter(name => asked.has(name) && isRequired[name] && !consents[name].value);
    for (const name of missing) consents[name].setIsMissing(true);
    return missing.length === 0;
  }
  return { consents, checkConsents };
}

/** Opens a document where its entry says, or in a popup. */
function useDocumentLinks() {
  const { getState } = useAppStore();
  const { handleOpenUrl } = useGlobal();
  const [contentType, setContentType] = useState<string>(ContentTag.TERMS_AND_CONDITION);
  const [showContentPopUp, setShowContentPopUp] = useState(false);

  function onTextPress(tag: string): void {
    // Set even if an address is opened, because the screen may show the popup as well and it needs
    // the right document.
    setContentType(tag);
    const document = legalDocuments.find(candidate => candidate.tag === tag && candidate.name !== 'privacyNotice');
    // Read at the moment of the press, so content loaded after the last render counts too.
    const address = getState().global.contentData.find(entry => entry.id === document?.id)?.url;
    if (address) handleOpenUrl(address);
    else setShowContentPopUp(true);
  }
  return { contentType, showContentPopUp, setShowContentPopUp, onTextPress };
}

/** What the user has to accept again before anything else, and the ways on. */
export function useLoginTermsAndCondition() {
  const { dispatch, dispatchApi } = useReduxApi();
  const { getState } = useAppStore();
  const { isMexico, removeIpAddress } = useLocalFeatureFlag();
  const { handleTermsAndConditionUpdate } = useUser();
  const { showToast } = useToast();
  const tellOfFailure = useTellOfFailure();
  // Taken once, so that the boxes, the check and the records all refer to the same documents, even
  // if the store changes in the meantime.
  const [documents] = useState(() => documentsToAccept(getState()));
  const [asked] = useState<Asked>(() => new Set(documents.map(({ name }) => name)));
  const { consents, checkConsents } = useConsents(asked);
  const [showAccountDeleteModal, setShowAccountDeleteModal] = useState(false);

  async function handleNextStepSubmit(): Promise<void> {
    // Runs for isMexico too: missing boxes are marked there as well, but they don't hold up the
    // submission.
    const isComplete = checkConsents();
    if (!isComplete && !isMexico) return;

    // Taken before the waits below, so a slow device or network lookup doesn't shift the time of
    // consent.
    const now = new Date();
    // Consent must not fail for what the device can't tell.
    const deviceSerial = await device.id().catch(() => undefined);
    // Empty where the flag removes it, null where the lookup fails, and the address otherwise.
    // None of these stops the submission.
    const ipAddress = removeIpAddress ? '' : await network.address().catch(() => null);
    const termsAccepted = makeConsentRecords(documents, { deviceSerial, ipAddress }, now);
    // Read before the update, so that nothing the update writes to the store can change the way
    // taken below.
    const isAccountClosed = !getState().user.userDetail;
    // Without success the user stays on the page: no thanks and no navigation.
    if (!(await handleTermsAndConditionUpdate({ termsAccepted }))) return;

    const thanks = isMexico && thanksFor(asked);
    if (thanks) showToast({ type: thanks });
    // Without user details the sign-in still has to be finished. With them, two stores lead to the
    // store selection, while one or none leads home.
    if (isAccountClosed) await dispatchApi(finishSignInWhileLoading, {});
    else if (getState().store.allStores.length > 1) {
      // Over this page: below it there may be the one at which the user works.
      await markStoreChoice();
      navigateToScreen(views.storeSelection);
    } else redirectToHome();
  }

  /** Closes the account of a user who refuses. */
  async function handleDeleteAccount(): Promise<void> {
    setShowAccountDeleteModal(false);
    // Logs out only once the account is closed. After a failure the session stays, and the user is
    // told.
    if (await dispatchApi(closeAccountAction)) await dispatch(handleLogOut());
    else tellOfFailure();
  }

  return {
    asked,
    consents,
    ...useDocumentLinks(),
    handleNextStepSubmit,
    showAccountDeleteModal,
    setShowAccountDeleteModal,
    handleDeleteAccount,
  };
}
