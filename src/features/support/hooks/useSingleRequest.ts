import { useRef, useState } from 'react';

/** One request at a time: a loader or a disabled button comes too late for the second tap of a double one. */
export function useSingleRequest(request: () => Promise<void>) {
  const isUnderWay = useRef(false);
  const [isRunning, setRunning] = useState(false);

  const run = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setRunning(true);
    await request();
    isUnderWay.current = false;
    setRunning(false);
  };
  return { isRunning, run };
}
