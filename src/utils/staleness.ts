interface LoadRequest {
  numMinutesToStale?: number;
  forceChange?: boolean;
}

/** Whether data fetched then (milliseconds since the epoch) has to be loaded again. */
export function hasDataStale(request: LoadRequest = {}, lastFetched = 0): boolean {
  const { numMinutesToStale = 1, forceChange } = request;
  return !lastFetched || !!forceChange || Date.now() - lastFetched > numMinutesToStale * 60_000;
}
