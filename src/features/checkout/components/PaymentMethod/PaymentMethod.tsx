/*
 * Lists the ways to pay as radio rows, with the card logos below them. The parent owns the
 * selected mode: a tap only reports the new one, and the mark moves when the prop comes back
 * changed. The store decides which rows appear and which of them carries the chip.
 */
import { Pressable, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { RadioCard } from '@/components/molecules/RadioCard';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { OrderPaymentMethod, PaymentMode } from '@/config/constants/orders';
import { isCashCustomer, lastPaymentMethodOf, type Mode } from '@/features/checkout/payment';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/**
 * The order here is the order on screen. A row's mode is what gets selected, while its method is
 * only compared with the store's last payment. The const assertion keeps each title a literal key,
 * so that texts[title] is checked by the compiler.
 */
const rows = [
  {
    id: 'payment_row_offline',
    mode: PaymentMode.OFFLINE,
    method: OrderPaymentMethod.COD,
    icon: 'cash-outline',
    title: 'payment_method_offline',
  },
  {
    id: 'payment_row_add_payment_card',
    mode: PaymentMode.ONLINE,
    method: OrderPaymentMethod.CARD,
    icon: 'card-outline',
    title: 'payment_method_add',
  },
] as const;

interface PaymentMethodProps {
  selectedPaymentMode: Mode;
  setSelectedPaymentMode(mode: Mode): void;
}

/** On delivery or by card. A chip marks how the store paid last time. */
export function PaymentMethod({ selectedPaymentMode, setSelectedPaymentMode }: PaymentMethodProps) {
  const { PaymentMethodTranslations: texts } = useTranslate();
  const store = useAppSelector(state => state.store.currentStore);
  // The card row is kept for everyone, so the list is never empty. The offline row goes when
  // isCashCustomer holds for the store, but this does not touch the selected mode, which stays as
  // the parent set it.
  const offered = rows.filter(({ mode }) => mode === PaymentMode.ONLINE || !isCashCustomer(store));

  // The row and the radio card inside it carry the same handler, so a tap on either picks the
  // mode. If the last method matches neither row, no chip is drawn.
  return (
    <View style={styles.band}>
      <View style={styles.panel}>
        <WavyBorder title={texts.payment_method_title} />
        {offered.map(({ id, mode, method, icon, title }) => (
          <Pressable
            key={id}
            {...identified(`radioCard_${id}`)}
            style={styles.row}
            onPress={() => setSelectedPaymentMode(mode)}
          >
            <RadioCard
              withCard={false}
              selected={mode === selectedPaymentMode}
              onPress={() => setSelectedPaymentMode(mode)}
              style={styles.card}
              containerStyle={styles.content}
            >
              <Icon type={Icon.Types.Ionicons} name={icon} style={styles.icon} />
              <Text style={styles.title}>{texts[title]}</Text>
              {method === lastPaymentMethodOf(store) && (
                <View style={styles.chip}>
                  <Text style={styles.chipText}>{texts.payment_method_default}</Text>
                </View>
              )}
            </RadioCard>
          </Pressable>
        ))}
        <View style={styles.logos}>
          <Icon type={Icon.Types.FontAwesome} name="cc-visa" style={styles.logo} />
          <Icon type={Icon.Types.FontAwesome} name="cc-mastercard" style={styles.logo} />
        </View>
      </View>
    </View>
  );
}
