import { useEffect, useState } from 'react';

/** Seconds that run down to 0, and what starts them. One that still runs goes on. */
export function useCountdown() {
  const [time, setTime] = useState({ now: 0, end: 0 });
  const secondsLeft = Math.max(0, Math.round((time.end - time.now) / 1000));
  const isRunning = secondsLeft > 0;

  useEffect(() => {
    if (!isRunning) return;
    // Read from the clock: phones stop the ticks while the user looks for the code in another app.
    const tick = setInterval(() => setTime(({ end }) => ({ now: Date.now(), end })), 1000);
    return () => clearInterval(tick);
  }, [isRunning]);

  const start = (seconds: number) =>
    setTime(({ end }) => {
      const now = Date.now();
      return { now, end: end > now ? end : now + seconds * 1000 };
    });

  return [secondsLeft, start] as const;
}
