/*
 * Shows a whole order as one scrolling list. The order's lines are filtered, then grouped into
 * sections, and each section's id decides what stands above it: the order summary for the
 * delivered one, a titled band for the others. Feature flags and the site decide on the
 * replacement note and on whether removed lines carry prices.
 */
import { useMemo } from 'react';
import { SectionList, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Order_Sections } from '@/config/codes/orderVocabulary';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { SwapSign } from '@/features/orders/components/drawings';
import { OrderDetailProductCard } from '@/features/orders/components/OrderDetailProductCard';
import { ProductReplacement } from '@/features/orders/components/ProductReplacement';
import type { OrderHistoryProduct } from '@/features/orders/history/detail/orderLines';
import { GetFormattedOrderHistoryProducts, type OrderSection } from '@/features/orders/history/detail/orderSections';
import type { OrderSetting } from '@/features/orders/history/list/orderRow';
import type { OrderRecord } from '@/features/orders/types';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { share } from '@/theme';

import { Summary } from './Summary';
import { styles } from './styles';

/**
 * Maps section ids to keys of the texts. DELIVERED has no entry because its header is the summary,
 * so the header renderer must deal with that id before it looks here.
 */
const headings = {
  [Order_Sections.REJECTED]: 'Order_Content_Rejected_Products',
  [Order_Sections.OUTOFSTOCK]: 'Order_Content_Out_Of_Stock',
  [Order_Sections.RETURN]: 'Order_Content_Returns',
  [Order_Sections.ADDED]: 'Added_Products',
  [Order_Sections.REMOVED]: 'OrderHistory_not_delievered',
} as const;

/**
 * The position is part of the key because an id may occur twice in a section: two lines with id 7
 * at places 0 and 3 become 7_0 and 7_3.
 */
const keyOf = ({ id }: OrderHistoryProduct, place: number) => `${id}_${place}`;

/**
 * The band stands outside the inset view, so it runs across the full width while title and wave
 * keep the side margins.
 */
function SectionHeading({ text }: { text: string }) {
  return (
    <>
      <View style={styles.band} />
      <View style={styles.inset}>
        <Text {...identified('text_rejected_header')} style={styles.sectionTitle}>
          {text}
        </Text>
        <WavyBorder style={styles.wave} />
      </View>
    </>
  );
}

/** An order's summary and its lines by section, as one list. */
export function OrderContentDetails({ orderDetail, setting }: { orderDetail: OrderRecord; setting: OrderSetting }) {
  const { items, orderStatus, orderType } = orderDetail;
  const { texts, languageCode, currencyFormat, siteId } = setting;
  const { OrderHistory_EnableNetPrice: isNet, OrderHistory_EnableOutOfStockAndRejectedOrder: byQuantities } =
    useFeatureFlagHook();
  // One line with a replacement status is enough, and the note then goes below the delivered
  // section; missing items count as no replacements.
  const hasReplacements =
    useLocalFeatureFlag().productReplacementFeature && items?.some(line => line.additionalItemStatus);
  // Where the country shows categories in the order history, removed lines lose their prices.
  const pricesRemovedLines = !addFeatureForCountry('showCategoryInOrderHistory', siteId);

  // Lines without an id and deposit lines are dropped before grouping. The memo keeps the same
  // line objects between renders while its inputs are unchanged, which lets the memoized cards
  // skip drawing again. A new argument to the grouping must also join the dependencies, or the
  // list would show stale sections.
  const sections = useMemo(() => {
    const lines = items?.filter(line => line.id && !line.depositTypeAFH) ?? [];
    return GetFormattedOrderHistoryProducts(
      lines,
      languageCode,
      orderStatus,
      orderType,
      currencyFormat,
      siteId,
      isNet,
      byQuantities,
    );
  }, [items, languageCode, orderStatus, orderType, currencyFormat, siteId, isNet, byQuantities]);

  return (
    <SectionList<OrderHistoryProduct, OrderSection>
      sections={sections}
      keyExtractor={keyOf}
      renderSectionHeader={({ section: { id, data } }) => {
        // The summary appears even if no line was delivered, but it depends on the grouping
        // returning a section with this id.
        if (id === Order_Sections.DELIVERED) return <Summary order={orderDetail} setting={setting} />;
        // A section without lines gets no heading, so no title stands over an empty space.
        return data.length > 0 ? <SectionHeading text={texts[headings[id]]} /> : null;
      }}
      renderSectionFooter={({ section }) =>
        hasReplacements && section.id === Order_Sections.DELIVERED ? (
          <ProductReplacement title={texts.Order_Content_Product_Replacement} icon={<SwapSign size={share(7)} />} />
        ) : null
      }
      renderItem={({ item }) => {
        // Rejected and out of stock lines never show a price. A removed line shows one unless the
        // country flag above forbids it.
        const isPriced = !item.rejected && !item.isOutOfStock && (pricesRemovedLines || !item.removeStatus);
        return (
          <OrderDetailProductCard
            testID={String(item.id)}
            orderProduct={item}
            detailOrderStatus={orderStatus}
            orderType={orderType}
            showDetails={isPriced}
            showPrice={isPriced}
            style={styles.inset}
          />
        );
      }}
      contentContainerStyle={styles.content}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      bounces={false}
      initialNumToRender={5}
      windowSize={5}
    />
  );
}
