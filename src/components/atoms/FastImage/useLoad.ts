import { useCallback, useState } from 'react';

/**
 * How the load of an address went. Rows of a list are reused for other products, so an outcome counts for its own
 * address only.
 */
export function useLoad(address: string | undefined) {
  const [ended, setEnded] = useState<{ address?: string; failed: boolean }>({ failed: false });
  const hasEnded = ended.address === address;

  return {
    isLoading: !!address && !hasEnded,
    hasFailed: !!address && hasEnded && ended.failed,
    onLoad: useCallback(() => setEnded({ address, failed: false }), [address]),
    onError: useCallback(() => setEnded({ address, failed: true }), [address]),
  };
}
