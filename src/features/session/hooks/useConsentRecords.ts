import { useEffect, useState } from 'react';

import { ContentTag } from '@/config/content/contentTags';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { makeConsentRecords } from '@/features/session/account/consentRecords';
import type { TermsAcceptedEntry } from '@/features/session/types';
import { device } from '@/platform/device';
import { network } from '@/platform/network';
import { useAppSelector } from '@/state/hooks';

/** The address is null until it is known, and '' where the market keeps none. */
function useDeviceIdentity() {
  const { removeIpAddress } = useLocalFeatureFlag();
  const [deviceSerial, setDeviceSerial] = useState('');
  const [deviceIp, setDeviceIp] = useState(removeIpAddress ? '' : null);

  useEffect(() => {
    device.id().then(setDeviceSerial, () => {});
    if (!removeIpAddress) network.address().then(setDeviceIp, () => {});
  }, [removeIpAddress]);

  return { deviceSerial, deviceIp };
}

const useLegalDocument = (id: string) =>
  useAppSelector(state => state.global.contentData.find(document => document.id === id));

/** The user's consent to the terms and the privacy policy as they are now. */
export function useConsentRecords() {
  const { deviceSerial, deviceIp } = useDeviceIdentity();
  const terms = useLegalDocument(ContentTag.TERMS_AND_CONDITION_ID);
  const policy = useLegalDocument(ContentTag.LEGAL_POLICY_ID);
  const [consentRecords, setConsentRecords] = useState<TermsAcceptedEntry[]>([]);

  useEffect(() => {
    const records = makeConsentRecords([terms, policy], { deviceSerial, ipAddress: deviceIp });
    // A reload of the content that fails takes nothing from what the user was shown.
    if (records.length > 0) setConsentRecords(records);
  }, [terms, policy, deviceSerial, deviceIp]);

  return { consentRecords, deviceSerial, deviceIp };
}
