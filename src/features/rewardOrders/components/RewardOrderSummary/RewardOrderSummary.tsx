/*
 * Lays out the whole order page as one scroll view: the caller's header, the reward cards, the
 * totals, the choice of card format, the addresses, the terms and the caller's footer. The order
 * object is the single source of data and handlers, and it is spread whole into the local
 * sections, which each pick what they need. No state is held here: a press calls a handler of the
 * order, and the page changes when a new order object comes in. Sections without data leave
 * themselves out.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { Divider } from '@/components/atoms/Divider';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Banner } from '@/components/molecules/Banner';
import { AddButton } from '@/features/rewardOrders/components/AddButton';
import { RewardTypeSelection } from '@/features/rewardOrders/components/RewardTypeSelection';
import { SectionTitle } from '@/features/rewardOrders/components/SectionTitle';
import { Subheading } from '@/features/rewardOrders/components/Subheading';
import type { RewardOrderScreen } from '@/features/rewardOrders/hooks/order/useRewardOrder';
import { DeliveryAddressRadioCard } from '@/features/rewards/components/DeliveryAddressRadioCard';
import { ProductSummary } from '@/features/rewards/components/ProductSummary';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { color } from '@/theme';

import { InfoCard } from './InfoCard';
import { styles } from './styles';

/**
 * Only these two scroll events can be passed through, so the caller can follow the position and
 * height of the content without changing how the page scrolls.
 */
interface RewardOrderSummaryProps extends Pick<ScrollViewProps, 'onScroll' | 'onContentSizeChange'> {
  /**
   * Spread into Totals, Addresses and Terms, so renaming one of its fields affects them as well.
   */
  order: RewardOrderScreen;
  /**
   * Rendered inside the scroll view, as the footer is, so both move with the content instead of
   * staying fixed.
   */
  header: ReactNode;
  footer: ReactNode;
}

/** What is ordered, what it costs, where it goes and what has to be accepted. */
export function RewardOrderSummary({ order, header, footer, ...scrolling }: RewardOrderSummaryProps) {
  // A throttle of 16 ms lets onScroll fire about once a frame at 60 frames a second. Persisting
  // handled taps lets a button or checkbox react to the first tap while the keyboard is open,
  // instead of that tap only closing it.
  return (
    <ScrollView
      {...identified('RewardOrderSummary_Container')}
      {...scrolling}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
    >
      {header}
      <View style={styles.body}>
        <SectionTitle
          title={order.texts.RewardOrderSummary_summary}
          testID="vw_reward_order_summary_header_container"
          titleTestID="vw_reward_place_title_wavy_border"
        />
        {order.lines.map(line => (
          <InfoCard key={line.id} line={line} />
        ))}
        <View testID="vw_reward_point_container">
          <Totals {...order} />
          {order.formatChoice && <RewardTypeSelection {...order.formatChoice} />}
          <Addresses {...order} />
          <Terms {...order} />
        </View>
      </View>
      {footer}
    </ScrollView>
  );
}

/**
 * The points row is shown even for 0 points, and its minus sign is put in front of whatever
 * pointFormat returns. The other rows depend on their value: a moneyDue of 0 hides the payment
 * row, and an empty phone number or vendor name hides its own. The closing divider belongs to the
 * vendor row and goes with it.
 */
function Totals({ texts, points, moneyDue, phoneNumber, vendorName }: RewardOrderScreen) {
  const { pointFormat, currencyFormat } = useCurrencyFormatter();
  return (
    <View style={styles.totals}>
      <ProductSummary
        title={texts.RewardOrderSummary_point_used}
        value={`-${pointFormat(points)} ${texts.Order_Content_Pts}`}
        valueContainerStyle={styles.deduction}
      />
      {moneyDue > 0 && (
        <View testID="vw_reward_place_product_summary">
          <ProductSummary title={texts.Rewards_Summary_Payment} value={currencyFormat(moneyDue)} />
        </View>
      )}
      {!!phoneNumber && (
        <View testID="ros_reward_place_product_summary">
          <ProductSummary hideColon title={texts.RewardOrderSummary_deliver_to_mobile_number} value={phoneNumber} />
        </View>
      )}
      {!!vendorName && (
        <>
          <View testID="ros_reward_place_product_summary">
            <ProductSummary
              hideColon
              title={texts.RewardOrderSummary_deliver_to_selected_provider}
              value={vendorName}
            />
          </View>
          <Divider dividerStyle={styles.line} />
        </>
      )}
    </View>
  );
}

/**
 * An empty list hides the whole section, the add button included, whatever canAddAddress says. One
 * handler serves both editing, where it gets the data of the option, and adding. The onPress props
 * stand after the spread so that they win over fields of the same name in the option.
 */
function Addresses({ texts, delivery }: RewardOrderScreen) {
  if (delivery.addresses.length === 0) return null;
  return (
    <>
      <Subheading testID="vw_title_delivery_Address">{texts.delivery_address}</Subheading>
      {delivery.addresses.map(option => (
        <View key={option.id} testID={`deliveryAddressRadioCard_${option.content}`}>
          <DeliveryAddressRadioCard
            {...option}
            onPress={() => delivery.onPressAddressRadioCard(option)}
            onPressEdit={() => delivery.onPressEditOfAddress(option.data)}
          />
        </View>
      ))}
      {delivery.canAddAddress && (
        <>
          <Subheading testID="vw_title_add_new_delivery_address">{texts.add_new_address_label}</Subheading>
          <AddButton onPress={delivery.onPressEditOfAddress} testID="add_address" />
        </>
      )}
      <Divider dividerStyle={styles.line} />
    </>
  );
}

/**
 * Defined at module level so that Banner gets the same component on each render; one created
 * inside Terms would be a new type every time and be mounted again.
 */
const Stop = () => <Icon type={Icon.Types.Octicons} name="stop" color={color._0073DA} testID="stop" />;

/**
 * Both handlers take the position in termsCondition, not the id, so the list must be rendered in
 * its own order, without filtering or sorting. Pressing the box updates the term, while pressing
 * its text navigates. The banner for updated card terms takes the place of the closing divider.
 */
function Terms({ texts, terms }: RewardOrderScreen) {
  if (!terms) return null;
  return (
    <>
      <Subheading testID="txt_termsConditionTitle">{texts.Rewards_Catalogue_Terms_Condition}</Subheading>
      {terms.termsCondition.map(({ id, title, subTitle, isSelected }, index) => (
        <CheckBox
          key={id}
          value={isSelected}
          title={title}
          subTitle={subTitle}
          onPress={() => terms.updateTermsCondition(index)}
          onTextPress={() => terms.handleNavigation(index)}
          containerStyle={styles.term}
          testID="checkbox_text_terms_and_conditions"
        />
      ))}
      {terms.areCardTermsUpdated ? (
        <Banner
          Icon={Stop}
          title={texts.Rewards_Summary_Terms_And_Conditions_Updated}
          bannerContainerStyle={styles.line}
        />
      ) : (
        <Divider dividerStyle={styles.line} />
      )}
    </>
  );
}
