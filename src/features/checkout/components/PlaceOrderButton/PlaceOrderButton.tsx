import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { useIsKeyboardOpen } from '@/hooks/device/useIsKeyboardOpen';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';

import { styles } from './styles';

interface PlaceOrderButtonProps {
  title: string;
  amount: number;
  /** The amount may change: a notice below says why. */
  hasNotice?: boolean;
  disabled: boolean;
  onPress: () => void;
  /** In a bar above the tabs, over what scrolls. */
  isFloating?: boolean;
  testID?: string;
}

/** The button that orders, or pays, with the amount on it. */
export function PlaceOrderButton({
  title,
  amount,
  hasNotice,
  disabled,
  onPress,
  isFloating,
  testID = 'btn_placeOrder',
}: PlaceOrderButtonProps) {
  const { currencyFormat } = useCurrencyFormatter();
  const isKeyboardOpen = useIsKeyboardOpen();
  if (isFloating && isKeyboardOpen) return null;
  return (
    <View style={isFloating ? styles.bar : styles.inline}>
      <ButtonRightArrow
        title={title}
        subTitle={currencyFormat(amount)}
        priceNoticeCheckoutTag={hasNotice}
        disabled={disabled}
        onPress={() => onPress()}
        style={styles.button}
        titleContainerStyle={styles.texts}
        subTitleStyle={styles.amount}
        testID={testID}
        viewTestID="place_order_button"
      />
    </View>
  );
}
