/*
 * Lines up the buttons that carry an arrow, another icon or a drawing, with one example for each
 * state or look. Most of them are plain props without a handler, there to be looked at. The
 * exception is the pair of round buttons, which change a quantity that is shown between them. The
 * texts are fixed and don't go through the translations, so the page looks the same in any
 * language.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonLeftArrow } from '@/components/atoms/ButtonLeftArrow';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { CircleButton } from '@/components/atoms/CircleButton';
import { CustomIcon } from '@/components/atoms/CustomIcon';
import { Icon } from '@/components/atoms/Icon';
import { SVGButton } from '@/components/atoms/SVGButton';
import { Text } from '@/components/atoms/Text';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

/**
 * The drawings inside filled buttons get styles.onFilled from here, along with styles.filled for
 * the button itself. Change the two together, or the drawing may no longer stand out from its
 * background.
 */
export default function ArrowButtons() {
  // Both round buttons set it from the value of the current render: from 1, plus gives 2 and minus
  // gives 0. The test ids of the buttons and the text let a test follow that.
  const [quantity, setQuantity] = useState(1);
  return (
    <>
      <Example name="On to the next step">
        <ButtonRightArrow title="Continue" />
      </Example>
      <Example name="With an amount and its notice">
        <ButtonRightArrow title="Place order" subTitle="1 204,50 zł" priceNoticeCheckoutTag />
      </Example>
      <Example name="Disabled">
        <ButtonRightArrow title="Continue" disabled />
      </Example>
      <Example name="Loading">
        <ButtonRightArrow title="Continue" isLoading />
      </Example>
      <Example name="Another icon, and none">
        <ButtonRightArrow title="Download invoice" iconType={Icon.Types.Feather} iconName="download" />
        <ButtonRightArrow title="Apply" showIcon={false} />
      </Example>
      <Example name="Drawing first">
        <ButtonLeftArrow
          title="Add to basket"
          iconComp={<CustomIcon name="basket" size={20} style={styles.onFilled} />}
          leftBtnStyle={styles.iconRow}
          buttonContainerStyle={[styles.filled, styles.iconRow]}
        />
      </Example>
      <Example name="Round, for a quantity">
        <View style={styles.row}>
          <CircleButton
            iconType={Icon.Types.Entypo}
            iconName="minus"
            containerStyle={styles.level}
            testID="minus_controls"
            onPress={() => setQuantity(quantity - 1)}
          />
          <Text testID="quantity" value={quantity} />
          <CircleButton
            iconType={Icon.Types.Entypo}
            iconName="plus"
            containerStyle={styles.level}
            testID="plus_controls"
            onPress={() => setQuantity(quantity + 1)}
          />
        </View>
      </Example>
      <Example name="Title and drawing">
        <SVGButton
          title={'Your\ntargets'}
          svgIcon={<CustomIcon name="award" size={40} />}
          buttonStyle={styles.tile}
          onPress={() => {}}
        />
      </Example>
    </>
  );
}
