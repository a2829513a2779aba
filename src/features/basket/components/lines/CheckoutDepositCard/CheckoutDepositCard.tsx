/*
 * Works out the total of one deposit line at checkout and leaves the drawing to
 * `CheckoutCreditLine`.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { CheckoutCreditLine } from '@/features/basket/components/totals/CheckoutCreditLine';
import type { HandedBack } from '@/features/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import { CalculationType, handleCalculation } from '@/utils/decimals';

interface CheckoutDepositCardProps {
  data: HandedBack;
  currencyFormat: MoneyText;
  testID: string;
  style?: StyleProp<ViewStyle>;
}

export function CheckoutDepositCard({
  data: { product, quantity },
  currencyFormat,
  ...frame
}: CheckoutDepositCardProps) {
  const { basePriceValue: price, outStock } = product;
  // Only an undefined price leaves the total blank; a price of 0 is still formatted. A price of 3
  // with quantity 4 gives 12.
  const total = price === undefined ? '' : currencyFormat(handleCalculation(price, quantity, CalculationType.Multiply));
  return <CheckoutCreditLine {...frame} product={product} quantity={quantity} total={total} isGreyed={outStock} />;
}
