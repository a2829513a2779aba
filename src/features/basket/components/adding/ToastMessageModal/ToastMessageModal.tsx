import { AlertFrame, type AlertProps } from '@/features/basket/components/checks/AlertFrame/AlertFrame';

/** Says that an order for this delivery stands already. It can only be closed. */
export function ToastMessageModal({
  isRouteTypeVanSales = false,
  ...alert
}: AlertProps & { isRouteTypeVanSales?: boolean }) {
  return <AlertFrame {...alert} drawing={isRouteTypeVanSales ? 'truck' : 'package'} />;
}
