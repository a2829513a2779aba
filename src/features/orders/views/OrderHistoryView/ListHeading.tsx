/*
 * Draws what scrolls above the rows of the order history: a chart of weekly amounts, and a heading
 * with the order count, the filter button and the price note. Both parts get their values ready
 * made from useOrderHistory by way of the view and keep no state of their own.
 */
import { View } from 'react-native';

import { PriceWithVatBar, ProductDisplayCountCard, Text, WavyBorder } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { FilterSelector } from '@/components/molecules';
import { BarChart } from '@/features/orders/components/BarChart';
import type { OrderWeeks } from '@/features/orders/history/list/orderWeeks';
import { useCurrencyFormatter, useTranslate } from '@/hooks';
import { color } from '@/theme';

import { styles } from './styles';

/**
 * The title is laid over the chart by the absolute position in styles.chartTitle, so it takes up
 * no height. The numbers on the y axis go through the currency formatter.
 */
export function WeeklyChart({ sixWeekOrderHistory, graphTitleDateRange }: OrderWeeks) {
  const { Translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  return (
    <View testID="vw_weekly_chart" style={styles.chart}>
      <BarChart
        data={sixWeekOrderHistory}
        TitleComponent={
          <View style={styles.chartTitle}>
            <Text style={styles.chartName}>{Translate.OrderHistory_barChart_title}</Text>
            <Text style={styles.chartRange}>{graphTitleDateRange}</Text>
          </View>
        }
        yAxisLabelFunction={amount => currencyFormat(amount, true)}
        yLabelFontSize={12}
        xLabelFontSize={12}
        yLabelColor={color._6C767F}
      />
    </View>
  );
}

/**
 * The view spreads the result of useOrderHistory into these props, so the names must match what
 * that hook returns.
 */
interface ListHeadingProps {
  orderCount: number;
  /**
   * Changes when results are shown, the sheet is cleared or another tab is chosen, but not while
   * choices are still being made in the open sheet.
   */
  badgeCount: number;
  onShowFilterModal: () => void;
}

export function ListHeading({ orderCount, badgeCount, onShowFilterModal }: ListHeadingProps) {
  const { Translate } = useTranslate();
  return (
    <>
      <View {...identified('vw_filterContainer')} style={styles.countRow}>
        <ProductDisplayCountCard
          testID="organisms_product_display_count_card_component"
          productsCount={orderCount}
          resultText={Translate.OrderHistory_order_count_label}
        />
        <View {...identified('vw_orderFilterSort_container')}>
          <FilterSelector
            title={Translate.OrderHistory_Filter_button}
            badgeCount={badgeCount}
            onShowFilterContainer={onShowFilterModal}
          />
        </View>
      </View>
      <View {...identified('vw_wavy_border_container')} style={styles.borderBox}>
        <WavyBorder style={styles.border} />
      </View>
      <PriceWithVatBar title={Translate.HomeView_price_with_vat_text} />
    </>
  );
}
