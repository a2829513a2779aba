/*
 * Draws the head of an order's page: title, cancellation notice, status, delivery, facts, payment,
 * total and points. All order values are worked out once per render by orderSummary, and the small
 * sections receive that whole result by spreading, each picking what it needs. A section whose
 * value is missing draws nothing, so the layout closes up without checks in the parent.
 */
import { View } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { CalloutBanner } from '@/features/orders/components/CalloutBanner';
import { DeliveryDate } from '@/features/orders/components/DeliveryDate';
import { facts } from '@/features/orders/components/factStyles';
import { OrderHistoryEntryDetails } from '@/features/orders/components/OrderHistoryEntryDetails';
import { OrderStatus } from '@/features/orders/components/OrderStatus';
import { type OrderSummary, orderSummary } from '@/features/orders/history/detail/orderSummary';
import type { OrderSetting } from '@/features/orders/history/list/orderRow';
import type { OrderTexts } from '@/features/orders/history/orderFacts';
import { GetStatusTranslate } from '@/features/orders/history/statusTexts';
import type { OrderRecord } from '@/features/orders/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

import { styles } from './styles';

/**
 * The computed summary plus the texts, so that each section can take the same spread object.
 */
type Section = OrderSummary & { texts: OrderTexts };

/**
 * Credit notes keep the label's own letter case through a style placed after the shared one; the
 * value is put in capitals either way.
 */
function OrderIdSection({ id, isCreditNote }: Section) {
  if (!id) return null;
  return (
    <View style={[facts.line, facts.wrapping]}>
      <Text style={[facts.text, isCreditNote && styles.asWritten]}>{id.label}</Text>
      <Text style={[facts.text, styles.capitals]}>{id.value}</Text>
    </View>
  );
}

/**
 * Without card data the standard method's text stands in for the card. With a card the row reads
 * type, four dots, last digits: a card ending in 1234 shows its type, then ⬤⬤⬤⬤ 1234. The spaces
 * are part of the strings because the pieces are separate Text elements in a row.
 */
function PaymentMethodSection({ payment, texts }: Section) {
  if (!payment) return null;
  return (
    <View style={[facts.line, facts.wrapping]}>
      <Text style={facts.text}>{texts.Order_Content_Payment_Method}</Text>
      {payment.card ? (
        <View style={styles.card}>
          <Text style={facts.text}>{`${payment.card.cardType} `}</Text>
          <Text style={[facts.text, styles.hiddenDigits]}>{' ⬤⬤⬤⬤'}</Text>
          <Text style={facts.text}>{` ${payment.card.lastDigits}`}</Text>
        </View>
      ) : (
        <Text style={facts.text}>{texts.Order_Content_Standard_Payment_Method}</Text>
      )}
    </View>
  );
}

/**
 * The kind of points picks the layout, and the value is printed as it comes, so any sign or
 * formatting has to be in it already.
 */
function PointsSection({ points, texts }: Section) {
  // The optional access turns missing points into undefined, which matches no case and ends in the
  // default.
  switch (points?.kind) {
    case 'earned':
      return (
        <View style={styles.sum}>
          <Text style={styles.label}>{texts.Order_Content_Reward_Points_Label}</Text>
          <Text {...identified('txt_points')} style={styles.value}>
            {points.value}
          </Text>
        </View>
      );
    // Same row as for earned points, but with both label and value in red.
    case 'deducted':
      return (
        <View style={styles.sum}>
          <Text style={[styles.label, styles.red]}>{texts.Order_Content_Reward_Deducted_Points_Label}</Text>
          <Text {...identified('txt_deducated_points')} style={[styles.value, styles.red]}>
            {points.value}
          </Text>
        </View>
      );
    // The total sits in a pill on a tinted ground. If part of it comes from promotions, that
    // amount and its text replace the usual label: with 50 from promotions the row starts with 50
    // while the pill still holds the whole value. An amount of 0 or none falls back to the usual
    // label.
    case 'total':
      return (
        <View style={[styles.sum, styles.purpleGround]}>
          {points.fromPromotions ? (
            <Text {...identified('txt_Promotionalpoints_label')} style={styles.besidePill}>
              {points.fromPromotions} <Text style={styles.regular}>{texts.Order_Points_from_promotion}</Text>
            </Text>
          ) : (
            <Text style={styles.besidePill}>{texts.Order_Content_Reward_Points_Label}</Text>
          )}
          <View style={styles.pill}>
            <Text {...identified('txt_points')} style={styles.onPill}>
              {points.value}
            </Text>
          </View>
        </View>
      );
    // Orders without points, or with a kind not listed above, show no row.
    default:
      return null;
  }
}

/**
 * Serves as the header of the delivered section, so it scrolls along with the order's lines.
 */
export function Summary({ order, setting }: { order: OrderRecord; setting: OrderSetting }) {
  const { texts } = setting;
  // The notice needs both this flag and a cancelled order; the flag is turned into a boolean
  // first, as it may be undefined.
  const { OrderHistory_CancelCalloutBanner } = useFeatureFlagHook();
  // The texts come after the spread, so they would replace a field of the same name in the
  // summary.
  const summary = { ...orderSummary(order, setting), texts };

  return (
    <View style={styles.inset}>
      <Text {...identified('your_order_title')} style={styles.title}>
        {summary.title}
      </Text>
      <View {...identified('vw_order_details_container')}>
        <CalloutBanner
          testID="vw_order_content_details"
          visible={!!OrderHistory_CancelCalloutBanner && summary.isCancelled}
          title={texts.Order_Content_Your_Order_Was_Canceled}
          description={summary.cancellationReason}
          style={styles.callout}
        />
        <OrderStatus
          orderStatus={summary.status}
          orderDetail={order}
          user_permissions={setting.permission}
          getStatusTranslate={status => GetStatusTranslate(status, texts)}
        />
        {summary.delivery && <DeliveryDate {...summary.delivery} />}
        <OrderHistoryEntryDetails {...summary.entry} />
        {summary.hasReturnsHeading && (
          <>
            <H6 style={styles.heading}>{texts.Order_Content_Returns}</H6>
            <WavyBorder style={styles.wave} />
          </>
        )}
        <OrderIdSection {...summary} />
        <PaymentMethodSection {...summary} />
        <WavyBorder style={styles.wave} />
      </View>
      <H6 style={styles.heading}>{texts.Order_Content_Transaction}</H6>
      <View style={[styles.sum, styles.underlined]}>
        <Text style={styles.label}>{texts.Order_Content_Total}</Text>
        <Text {...identified('txt_order_price')} style={styles.value}>
          {summary.total}
        </Text>
      </View>
      <PointsSection {...summary} />
      <WavyBorder style={styles.wave} />
    </View>
  );
}
