/*
 * Renders one row of an order list: date and amount, an optional delivery line, the category or
 * entry details, an optional status, and up to two buttons on the right. The row keeps no state,
 * and flags from the caller decide which parts appear. The delivery line is stricter:
 * hasDeliveryLine also weighs the order's status and type. The whole props object is handed on to
 * deliveryOf and to the entry details, so a prop renamed here can change those parts too.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Divider } from '@/components/atoms/Divider';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { DeliveryDate } from '@/features/orders/components/DeliveryDate';
import { type CategoryDetails, OrderCategoryDetails } from '@/features/orders/components/OrderCategoryDetails';
import { type EntryDetails, OrderHistoryEntryDetails } from '@/features/orders/components/OrderHistoryEntryDetails';
import { OrderStatus } from '@/features/orders/components/OrderStatus';
import { deliveryOf, isFromSalesRep, isReturn } from '@/features/orders/history/orderFacts';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/** Dates and amounts come as finished texts. */
interface OrderProductsProps extends EntryDetails {
  date?: string;
  /**
   * Takes the place of date on the delivered orders tab. There is no fallback from one to the
   * other, so a row whose chosen text is missing shows an empty date.
   */
  deliveryDate?: string;
  estimatedDeliveryDate?: string;
  /** The row is dated by its delivery. */
  isDeliveredOrdersTab?: boolean;
  price?: string;
  /** The amount in bold. */
  showUpdatedLayoutForOrderProductPrice?: boolean;
  /** The status to show. */
  orderStatus?: string;
  /** The order's own status. */
  orderDetailStatus?: string;
  /** The order's type. */
  onlineOrderStatus?: string;
  /**
   * Keeps the delivery line for orders that come from a sales rep, which lose it elsewhere.
   */
  isPoland?: boolean;
  isCEStoreType?: boolean;
  /** Either of these two leaves the line with the delivery date out. */
  showDeliveredDate?: boolean;
  hideOrderDeilveryDate?: boolean;
  /**
   * Swaps the entry details for categoryDetails; the two are never shown together.
   */
  showInvoiceOrderCategory?: boolean;
  categoryDetails?: CategoryDetails;
  displayOrderStatusBoolean?: boolean;
  getStatusTranslate?: (status: string) => string | undefined;
  hideViewOrderButton?: boolean;
  title?: string;
  onPress?: () => void;
  invoiceBtnVisible?: boolean;
  invoiceBtnTitle?: string;
  onGenerateInvoicePress?: () => void;
  dateStyle?: StyleProp<TextStyle>;
  priceStyle?: StyleProp<TextStyle>;
  btnStyle?: StyleProp<ViewStyle>;
}

/**
 * Compared with a status in lower case, so a code added here has to be in lower case to match. The
 * element type admits undefined because a row without a status is looked up as undefined.
 */
const neverDelivered: readonly (string | undefined)[] = [
  ORDER_STATUS.CANCELLED,
  ORDER_STATUS.BLOCKED,
  ORDER_STATUS.RETURN,
];

/**
 * All five conditions must hold. A row without a status passes the status check, and with isPoland
 * set the order's type is not consulted. When isCEStoreType is left out the result is undefined
 * rather than false, which React also renders as nothing.
 */
const hasDeliveryLine = (row: OrderProductsProps) =>
  row.isCEStoreType &&
  !row.hideOrderDeilveryDate &&
  !row.showDeliveredDate &&
  !neverDelivered.includes(row.orderStatus?.toLowerCase()) &&
  (row.isPoland || !isFromSalesRep(row.onlineOrderStatus));

/** One past order in a list. */
export function OrderProducts(props: OrderProductsProps) {
  const { Translate } = useTranslate();
  const { orderStatus, orderDetailStatus } = props;

  return (
    <View testID="vw_order_products" style={styles.frame}>
      <View style={styles.row}>
        <View style={styles.left}>
          <View style={styles.heading}>
            <Text testID="txt_order_date" style={[styles.date, props.dateStyle]}>
              {props.isDeliveredOrdersTab ? props.deliveryDate : props.date}
            </Text>
            <Text
              testID="txt_order_amount"
              style={[styles.price, props.showUpdatedLayoutForOrderProductPrice && styles.bold, props.priceStyle]}
            >
              {props.price}
            </Text>
          </View>
          {hasDeliveryLine(props) && <DeliveryDate {...deliveryOf(orderStatus, props, Translate)} />}
          {props.showInvoiceOrderCategory ? (
            <OrderCategoryDetails {...props.categoryDetails} />
          ) : (
            <OrderHistoryEntryDetails {...props} />
          )}
          {props.displayOrderStatusBoolean && (
            <OrderStatus
              orderStatus={isReturn(orderDetailStatus) ? orderDetailStatus : orderStatus}
              getStatusTranslate={props.getStatusTranslate}
            />
          )}
        </View>
        <View style={styles.right}>
          {!props.hideViewOrderButton && (
            <Button
              testID="btn_order_products"
              title={props.title}
              onPress={() => props.onPress?.()}
              style={[styles.pill, styles.filled, props.btnStyle]}
              textStyle={[styles.caption, styles.onFilled]}
            />
          )}
          {props.invoiceBtnVisible && (
            <Button
              testID="btn_download_product_invoice"
              title={props.invoiceBtnTitle}
              onPress={() => props.onGenerateInvoicePress?.()}
              rightIcon={<Icon type={Icon.Types.Feather} name="download" style={styles.icon} />}
              style={styles.pill}
              textStyle={styles.caption}
            />
          )}
        </View>
      </View>
      <Divider />
    </View>
  );
}
