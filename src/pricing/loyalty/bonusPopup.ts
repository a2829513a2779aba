/** A bonus is due at every `orderCount`th order, `orderLimit` times. Nothing while the store is outside that range. */
export function showBonusRewardModal(
  alertDisplayCount: number,
  orderCount: number,
  orderLimit: number,
  zorOrderCount: number | string | undefined,
): boolean | undefined {
  const placed = Number(zorOrderCount);
  const isInRange = orderCount > 0 && placed >= orderCount && placed <= orderLimit * orderCount;
  return alertDisplayCount > 0 && isInRange ? placed % orderCount === 0 : undefined;
}
