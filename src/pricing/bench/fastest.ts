const ROUNDS = 25;

/** The fastest of many rounds: the others measure what else the machine was doing. */
export function fastest(work: () => unknown): number {
  const times = Array.from({ length: ROUNDS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return Math.min(...times);
}
