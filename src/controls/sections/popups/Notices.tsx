/*
 * A gallery of small pieces that inform: notices, menu rows, tags, a quantity, badges, a card with
 * a shadow and styled HTML. It keeps no state, and its values are written in place.
 * `SystemInfoDescription` appears three times, with flags such as `hasLink`, `isHtml` and
 * `showPromoOrderMessages` setting the samples apart. Of all the examples, only the quantity is
 * wrapped in `InMarket`.
 */
import { View } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { CardView } from '@/components/atoms/CardView';
import { Divider } from '@/components/atoms/Divider';
import { HtmlView } from '@/components/atoms/HtmlView';
import { Icon } from '@/components/atoms/Icon';
import { PromotionTagWrapper } from '@/components/atoms/PromotionTagWrapper';
import { QuantityFrame } from '@/components/atoms/QuantityFrame';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { RowSection } from '@/components/atoms/RowSection';
import { Text } from '@/components/atoms/Text';
import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/sections/styles';
import { images } from '@/resources/images';
import { color, share } from '@/theme';

/**
 * Serves in two ways: as the component that `RowSection` takes through `Image`, and as an element
 * below the badges. It shares its size, `share(6)`, with `Arrow`, so both icons of a menu row
 * match; change them together.
 */
const Basket = () => <Icon type={Icon.Types.Feather} name="shopping-cart" size={share(6)} />;
const Arrow = () => <Icon type={Icon.Types.Feather} name="chevron-right" size={share(6)} />;

/**
 * Amounts arrive as finished texts, such as "12,50 zł" or "999+", so these samples show no
 * formatting or shortening of numbers. The notice about points names 120 twice, once as
 * `totalRewardPoints` and once inside `orderPointsMessage`; both are set by hand and have to
 * agree. The space at the end of "1 250 " is part of the text and keeps it apart from "of 2 000".
 */
export default function Notices() {
  // The second menu row leaves out `Image`, to show a row without a leading icon, and the empty
  // `onPress` handlers keep the rows from leading anywhere. The shadow's offset of width 0 and
  // height 4 moves it straight down. In the last example the keys of `stylesheet` are tag names:
  // the number sits in a `b` inside the `span`, so it gets its own color while the words around it
  // keep that of the `span`.
  return (
    <>
      <Example name="Notice with a title and a link">
        <SystemInfoDescription
          source={images.circleInfoIcon}
          isSourceVisible
          title="Order until 16:00"
          titleStyle={styles.bold}
          description="Then your delivery arrives tomorrow, as long as your store lies on the route of the day."
          numberOfLines={2}
          hasLink
          linkTitle="All delivery days"
        />
      </Example>
      <Example name="Notice on a tag, in HTML">
        <PromotionTagWrapper style={{ backgroundColor: color._FFF9DB }}>
          <SystemInfoDescription
            source={images.discountIcon}
            isSourceVisible
            isHtml
            description="You save <b>5 %</b> on every order that you make in the app."
          />
        </PromotionTagWrapper>
      </Example>
      <Example name="Notice with the points of an order">
        <SystemInfoDescription
          source={images.circleInfoIcon}
          isSourceVisible
          description="After the delivery you get:"
          showPromoOrderMessages
          totalRewardPoints={120}
          orderPointsMessage="120 points for the order"
          promoPointsMessage="Points of promotions"
        />
      </Example>
      <Example name="Rows of a menu, with a line between them">
        <View>
          <RowSection name="My orders" Image={Basket} ArrowIcon={Arrow} onPress={() => {}} />
          <Divider />
          <RowSection name="Legal documents" ArrowIcon={Arrow} onPress={() => {}} />
        </View>
      </Example>
      <Example name="Tags: what a product saves, earns or gives">
        <RewardPointsLabel title="You save:" value="12,50 zł" style={{ backgroundColor: color._Primary_Yellow }} />
        <RewardPointsLabel
          title="Free goods"
          isCheckIcon
          style={{ backgroundColor: color._success }}
          textStyle={styles.onFilled}
        />
        <RewardPointsLabel
          useAttributedText
          title="1 250 "
          secondTitle="of 2 000"
          style={{ backgroundColor: color._E5F1FB }}
        />
      </Example>
      <Example name="Quantity">
        <InMarket>
          <QuantityFrame quantity={24} style={styles.fitting} />
        </InMarket>
      </Example>
      <Example name="Counts over an icon">
        <View style={styles.row}>
          <View style={styles.badged}>
            <Basket />
            <BasketBadge value={3} />
          </View>
          <View style={styles.badged}>
            <Basket />
            <BasketBadge value="999+" />
          </View>
        </View>
      </Example>
      <Example name="Card with a shadow">
        <CardView
          shadowStyle={{
            shadowColor: color._1981DD,
            shadowOpacity: 0.4,
            shadowRadius: 2.5,
            shadowOffset: { width: 0, height: 4 },
          }}
          style={styles.raised}
        >
          <Text>Main Street 12</Text>
        </CardView>
      </Example>
      <Example name="HTML with a look for each tag">
        <HtmlView
          value="<div><span>We sent a code to <b>+48 600 100 200</b></span></div>"
          stylesheet={{ span: { color: color._6C767F }, b: { color: color._0073DA } }}
        />
      </Example>
    </>
  );
}
