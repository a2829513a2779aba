const ROUNDS = 25;

/** The first pass is what a user waits for after a start; the median of the others what they meet from then on. */
export function timed(work: () => unknown) {
  const [first = 0, ...later] = Array.from({ length: 1 + ROUNDS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return { first, median: later.sort((one, other) => one - other)[Math.floor(ROUNDS / 2)] ?? 0 };
}

export const inWords = ({ first, median }: ReturnType<typeof timed>) =>
  `first pass ${first.toFixed(1)} ms, median ${median.toFixed(1)} ms`;
