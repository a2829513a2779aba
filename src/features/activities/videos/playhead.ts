/** Where a video stands, in seconds. It is kept outside React, so that only those who show it are drawn again. */
export function createPlayhead() {
  const listeners = new Set<() => void>();
  let position = 0;
  return {
    get: () => position,
    set(seconds: number): void {
      position = seconds;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
