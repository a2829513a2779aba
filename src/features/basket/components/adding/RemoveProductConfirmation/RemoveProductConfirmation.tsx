/*
 * Shows a product's picture and name in a box over the screen and asks whether to remove it.
 * Nothing is removed here: yes calls `onContinue`, while cancelling or leaving the box calls
 * `onClose`. The box stays open until the owner turns `show` off, so both handlers have to see to
 * that.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { OverlayBox } from '@/components/atoms/OverlayBox';
import { Text } from '@/components/atoms/Text';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Translations } from '@/translations/useTranslation';
import { sanitizeDisplayValue, unbroken } from '@/utils/texts';

import { styles } from './styles';

interface RemoveProductConfirmationProps {
  show: boolean;
  translate: Translations['Translate'];
  /**
   * May be null even while the box shows: the picture then has no path, and the text helpers are
   * given undefined for the name and the size.
   */
  data: Pick<BasketProduct, 'imageUrl' | 'displayName' | 'displaySize'> | null;
  onContinue: () => void;
  onClose: () => void;
}

/** Asks whether a line is to leave the basket. */
export function RemoveProductConfirmation({
  show,
  translate,
  data,
  onContinue,
  onClose,
}: RemoveProductConfirmationProps) {
  // Every line holds one: closed, it must cost nothing, and not fade out without its product.
  if (!show) return null;
  // `show` is fixed to true because the closed case has returned already. The spaces around the
  // product's name sit inside the template strings, since JSX would trim them at line breaks.
  return (
    <OverlayBox show onLeave={onClose} overlayStyle={styles.box}>
      <View style={styles.card}>
        <FastImage imagePath={data?.imageUrl} imageWrapperStyle={styles.picture} />
        <Text style={styles.question}>
          {`${translate.BasketView_product_remove_msg} `}
          <Text
            style={styles.product}
          >{`${sanitizeDisplayValue(data?.displayName)} ${unbroken(data?.displaySize)}`}</Text>
          {` ${translate.BasketView_remove_from_basket_msg}`}
        </Text>
        <View style={styles.buttons}>
          <Button
            title={translate.AccountView_confirmation_cancel}
            onPress={() => onClose()}
            mainContainer={styles.buttonBox}
            style={styles.outlined}
            textStyle={styles.outlinedText}
            testID="vw_clear_all_no"
          />
          <Button
            title={translate.AccountView_confirmation_yes}
            onPress={() => onContinue()}
            mainContainer={styles.buttonBox}
            style={[styles.outlined, styles.filled]}
            textStyle={styles.filledText}
            testID="vw_clear_all_yes"
          />
        </View>
      </View>
    </OverlayBox>
  );
}
