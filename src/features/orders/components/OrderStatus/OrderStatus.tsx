/*
 * Shows the status of an order as a dot beside its translated name. The status code picks the
 * style of the dot from a map, while the caller's translator supplies the words and so decides
 * whether anything is rendered at all.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { Text } from '@/components/atoms/Text';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import { facts } from '@/features/orders/components/factStyles';
import { isFromSalesRep, isReturn } from '@/features/orders/history/orderFacts';
import type { OrderRecord } from '@/features/orders/types';

import { styles } from './styles';

interface OrderStatusProps {
  orderStatus?: string;
  getStatusTranslate?: (status: string) => string | undefined;
  orderDetail?: Pick<OrderRecord, 'orderType'>;
  user_permissions?: string;
  statusStyle?: StyleProp<ViewStyle>;
  dotContainerStyle?: StyleProp<ViewStyle>;
  orderTextStyle?: StyleProp<TextStyle>;
}

/**
 * Looked up with the status in lower case. A status that is not listed gets no style of its own
 * here, and its text is not struck through.
 */
const dots = new Map<string, TextStyle>([
  [ORDER_STATUS.INPROGRESS, styles.underWay],
  [ORDER_STATUS.IN_TRANSIT, styles.underWay],
  [ORDER_STATUS.DELIVERED, styles.arrived],
  [ORDER_STATUS.PARTIALLY_DELIVERED, styles.arrived],
  [ORDER_STATUS.PARTIALLYACCEPTED, styles.arrived],
  [ORDER_STATUS.CANCELLED, styles.void],
  [ORDER_STATUS.REJECTED, styles.void],
  [ORDER_STATUS.NOT_CREATED, styles.void],
  [ORDER_STATUS.NOT_DELIVERED, styles.void],
  [ORDER_STATUS.RETURN, styles.returned],
  [ORDER_STATUS.BLOCKED, styles.blocked],
]);

/** A coloured dot and the status in words; nothing for a status that has none. */
export function OrderStatus({ orderStatus, getStatusTranslate, orderDetail, ...props }: OrderStatusProps) {
  if (!orderStatus) return null;
  const isInvoice =
    isFromSalesRep(orderDetail?.orderType) && MatchPermissionRoles([permissions.CE], props.user_permissions);
  // A sales rep's order seen with the CE permission reads as delivered, except that a return keeps
  // its own wording. Without a translator the text is undefined, so the line is left out even for
  // a known status.
  const text = getStatusTranslate?.(isInvoice && !isReturn(orderStatus) ? ORDER_STATUS.DELIVERED : orderStatus);
  if (!text) return null;

  // The strike-through below compares this with styles.void by identity, so cancelled and similar
  // statuses must share that one object; a copy with the same values would not be struck.
  const dot = dots.get(orderStatus.toLowerCase());
  return (
    <View style={[facts.line, props.statusStyle]}>
      <Dot containerStyle={[facts.dotBox, props.dotContainerStyle]} dotStyle={dot} />
      <Text
        testID="txt_order_status"
        style={[facts.text, facts.shrinking, dot === styles.void && styles.struck, props.orderTextStyle]}
      >
        {text}
      </Text>
    </View>
  );
}
