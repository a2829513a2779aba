import { useEffect, useState } from 'react';

/** Seconds that run down to 0, and what sets them. */
export function useCountdown() {
  const [secondsLeft, setSecondsLeft] = useState(0);
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    const tick = setInterval(() => setSecondsLeft(seconds => seconds - 1), 1000);
    return () => clearInterval(tick);
  }, [isRunning]);

  return [secondsLeft, setSecondsLeft] as const;
}
