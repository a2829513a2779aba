import { useRef, useState } from 'react';

import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';

/** One request at a time: a loader or a disabled button comes too late for the second tap of a double one. */
export function useSingleRequest<Arguments extends unknown[]>(request: (...given: Arguments) => Promise<unknown>) {
  const isUnderWay = useRef(false);
  const [isRunning, setRunning] = useState(false);
  useAwaitedAnswer(isRunning);

  const run = async (...given: Arguments) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setRunning(true);
    await request(...given);
    isUnderWay.current = false;
    setRunning(false);
  };
  return { isRunning, run };
}
