import { useCallback, useEffect, useState } from 'react';

import { network } from '@/platform/network';

interface Outcome {
  address?: string;
  failed: boolean;
}

const unknown: Outcome = { failed: false };

/** These come from the device's cache from now on, sooner than an indicator could be drawn and taken away. */
const loaded = new Set<string | undefined>();

/**
 * How the load of an address went. Rows of a list are reused for other products, so an outcome counts for its own
 * address only.
 */
export function useLoad(address: string | undefined) {
  const [ended, setEnded] = useState(unknown);
  const hasEnded = ended.address === address;
  const hasFailed = !!address && hasEnded && ended.failed;

  // What could not come without a connection comes with the next one.
  useEffect(() => {
    if (hasFailed) return network.listen(connected => connected && setEnded(unknown));
  }, [hasFailed]);

  return {
    isLoading: !!address && !hasEnded && !loaded.has(address),
    hasFailed,
    onLoad: useCallback(() => {
      loaded.add(address);
      setEnded({ address, failed: false });
    }, [address]),
    onError: useCallback(() => setEnded({ address, failed: true }), [address]),
  };
}
