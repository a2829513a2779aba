const underWay = new Set<Promise<unknown>>();

/** The loads of the current store's credit, from either back end. Until they end, the record does not hold it. */
export const creditLoads = {
  follow<Result>(load: Promise<Result>): Promise<Result> {
    underWay.add(load);
    return load.finally(() => underWay.delete(load));
  },
  isAnyUnderWay: (): boolean => underWay.size > 0,
  async allEnded(): Promise<void> {
    await Promise.allSettled(underWay);
  },
};
