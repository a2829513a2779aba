/** A setting in seconds. One that is missing or no number must neither stop a countdown nor let it run for ever. */
export function secondsOf(setting: string | boolean, otherwise: number): number {
  const seconds = Number.parseInt(String(setting), 10);
  return seconds >= 0 ? seconds : otherwise;
}

/** What is left of a lock, in whole seconds; one that is over or has no known start counts in full. */
export function lockSecondsLeft(start: number, length: number, now = Date.now()): number {
  const left = Math.floor(length - Math.abs(now - start) / 1000);
  return left < 0 ? length : left;
}

/** As it stands in a sentence that ends with "seconds": "59", and "1:5" for one minute five. */
export function countdownText(secondsLeft: number): string {
  const minutes = Math.floor(secondsLeft / 60);
  const seconds = secondsLeft % 60;
  return minutes > 0 ? `${minutes}:${seconds}` : String(seconds);
}
