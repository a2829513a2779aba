import type { World } from '@sandbox/world/world';

/** What was reported about suggested orders, newest first, and the service's two switches. */
export const reportsOf = ({ writeBack: { mode, itemStatus, reports } }: World) => ({
  mode,
  itemStatus,
  records: [...reports.values()].reverse().map(({ report, repeats }) => ({
    name: `Store ${report.customerRefNum}`,
    amount: repeats > 0 ? `sent ${repeats + 1} times` : report.timestamp,
    about: report.traits.actions
      .map(({ id, actionName, qty, productId }) => `order ${id}: ${actionName} ${qty} × ${productId}`)
      .join('; '),
  })),
});
