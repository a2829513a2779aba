interface LoadFailure {
  tryAgain: () => unknown;
}

/**
 * How a list's load stands. A list without entries is empty only when it is 'loaded': a load that failed has found out
 * nothing. Screens hand this value to `EmptyList`, which draws what stands in the list's place.
 */
export type LoadState = 'pending' | 'loaded' | LoadFailure;

export const hasFailed = (state: LoadState): state is LoadFailure => typeof state === 'object';

/** For a list that is made of several loads. */
export function allOf(...states: readonly LoadState[]): LoadState {
  if (states.includes('pending')) return 'pending';
  const failures = states.filter(hasFailed);
  if (failures.length === 0) return 'loaded';
  return { tryAgain: () => failures.map(({ tryAgain }) => tryAgain()) };
}
