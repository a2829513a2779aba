/*
 * Draws one promotion's gift offer in one of two looks, depending on whether gifts have been
 * chosen. The card's own state is only whether the drawer is open; the offer comes in as a prop
 * and goes on to the drawer unchanged. A new choice therefore shows here once the caller passes an
 * offer that contains it.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useLanguage } from '@/content/useLanguage';
import { FreebiesProductDrawer } from '@/features/basket/components/gifts/FreebiesProductDrawer';
import { standing } from '@/features/basket/components/gifts/FreebiesProductDrawer/styles';
import { giftLooks } from '@/features/basket/gifts/giftLooks';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { YListFreeGoods } from '@/pricing/promotions/types';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

/**
 * The keys are the same as those of `standing`, so a single `state` picks both the test ids and
 * the frame colours. `pill` and `button` are objects to spread on a view, while the other entries
 * are plain test ids.
 */
const ids = {
  open: {
    title: 'freebiesChooseText_title',
    pill: { testID: 'freebies_choose_button', accessibilityLabel: 'vw_products_card_3x_button' },
    pillText: 'freebies_products_card_3x_title',
    button: identified('freebies_choose_action_button'),
    buttonText: 'freebies_choose_button_title',
  },
  chosen: {
    title: 'freebiesText_title',
    pill: { testID: 'freebies_add_button', accessibilityLabel: 'vw_freebies_add_button' },
    pillText: 'freebiesButton_add_title',
    button: { testID: 'freebies_change_button', accessibilityLabel: 'vw_freebies_change_button' },
    buttonText: 'freebiesButton_change_title',
  },
};

/** How many gifts a promotion lets the store choose, and which it has chosen. */
export function FreebiesProductCard({
  freeProductsFromYListData: offer,
  testID,
}: {
  /**
   * `freeProductQty` is the number of units on offer, and `selectedFreeProducts` holds the chosen
   * products, each with its own number of units.
   */
  freeProductsFromYListData: YListFreeGoods;
  testID?: string;
}) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // The drawer element stays in the tree either way; this flag makes it build or drop its
  // contents.
  const [isDrawerShown, setDrawerShown] = useState(false);
  // Counts entries, not units: a single product chosen three times gives a length of 1 and is
  // enough for the chosen look.
  const isChosen = offer.selectedFreeProducts.length > 0;
  const state = isChosen ? 'chosen' : 'open';
  const id = ids[state];

  // The pill shows the units on offer in both looks, not the units chosen so far: with 3 on offer,
  // the template's `X` becomes a space and 3. The frame colour comes from `standing`, as
  // `styles.card` sets only the border's width.
  return (
    <View testID={testID} style={[styles.card, standing[state]]}>
      <Text testID={id.title} style={styles.title}>
        {isChosen
          ? Translate.Freebies_products_card_free_products_selected
          : Translate.Freebies_products_card_you_have_free_products_to_choose}
      </Text>
      {isChosen && (
        <View {...identified('flatList_selectedFreebiesProducts_details')}>
          {offer.selectedFreeProducts.map(({ product, freeProductQty }) => (
            <View key={product.id} style={styles.gift}>
              <Text testID={`freebiesText2_${product.id}`} style={styles.bold}>{`${freeProductQty}x`}</Text>
              <Text testID={`freebiesText_${product.id}`} style={styles.giftName}>
                {giftLooks(product, currentLanguageCode).name}
              </Text>
            </View>
          ))}
        </View>
      )}
      <View style={styles.foot}>
        <View {...id.pill} style={[styles.pill, isChosen && styles.greenPill]}>
          <Text testID={id.pillText} style={[styles.bold, isChosen && styles.white]}>
            {getMessageFromTemplate(Translate.Freebies_products_card_3x_freebies_to_add, {
              X: ` ${offer.freeProductQty}`,
            })}
          </Text>
        </View>
        <TouchableOpacity
          {...id.button}
          style={[styles.button, !isChosen && styles.filled]}
          onPress={() => setDrawerShown(true)}
        >
          <Text testID={id.buttonText} style={[styles.bold, isChosen ? styles.blue : styles.white]}>
            {isChosen ? Translate.Freebies_products_card_change : Translate.Freebies_products_card_choose}
          </Text>
        </TouchableOpacity>
      </View>
      <FreebiesProductDrawer
        showFreeBiesDrawer={isDrawerShown}
        onCloseDrawer={() => setDrawerShown(false)}
        freeProductsFromYListData={offer}
        translate={Translate}
        currentLanguageCode={currentLanguageCode}
      />
    </View>
  );
}
