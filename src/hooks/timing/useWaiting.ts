import { useCallback, useState } from 'react';

/** Whether any of the requests that were handed to `waitFor` is still under way. */
export function useWaiting() {
  const [pending, setPending] = useState(0);
  const waitFor = useCallback(<Result>(request: Promise<Result>) => {
    setPending(count => count + 1);
    return request.finally(() => setPending(count => count - 1));
  }, []);
  return { isWaiting: pending > 0, waitFor };
}
