/*
 * Shows one section of the basket or the checkout, holding either deposits or product returns. The
 * isProductReturn flag decides which of two property shapes applies, and with it the count, the
 * texts, the kind of line and the part named when the user asks to clear. Lines come from the list
 * passed in, and every change goes out through callbacks, so the section keeps no state. At
 * checkout the same lines are drawn by other cards, without the clear and add controls.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { Title } from '@/components/atoms/Title';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ClearBasketType } from '@/config/constants/orders';
import { BasketDepositCard } from '@/features/basket/components/lines/BasketDepositCard';
import { BasketReturnCard } from '@/features/basket/components/lines/BasketReturnCard';
import { CheckoutDepositCard } from '@/features/basket/components/lines/CheckoutDepositCard';
import { CheckoutReturnCard } from '@/features/basket/components/lines/CheckoutReturnCard';
import { CountAndClear } from '@/features/basket/components/lines/CountAndClear';
import type { BasketPart } from '@/features/basket/types';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { CartItem, CartProduct } from '@/pricing/basket/types';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface Section {
  translate: Translations['Translate'];
  /** Lines without controls. */
  isCheckout?: boolean;
  /**
   * Receives the part to clear, ClearBasketType.Returns or ClearBasketType.Deposits, when the user
   * presses the clear link.
   */
  showClearAllPopup?: (part: BasketPart) => void;
  /** Opens the catalogue of returns, or that of deposits. */
  onAddRackToDeposit?: (isReturn: boolean) => void;
}

/**
 * The deposits shape, which also applies when isProductReturn is left out.
 */
interface Deposits extends Section {
  isProductReturn?: false;
  deposits?: readonly CartItem[] | null;
  /**
   * Shown as given beside the clear link; it isn't worked out from the list, so the caller must
   * keep the two in step.
   */
  depositCount: number;
  /**
   * Handed to each basket card along with isLastProduct; nothing in this section calls it
   * directly.
   */
  emptyDepositBasket?: () => void;
  DepositTranslation?: Translations['DepositTranslation'];
  isAfhStore?: boolean;
}

interface Returns extends Section {
  isProductReturn: true;
  /**
   * Keeps the name used in the deposits shape, though the elements differ, so that the section can
   * test props.deposits for length before it knows the shape.
   */
  deposits?: readonly CartProduct[] | null;
  productReturnsCount: number;
  emptyReturnBasket?: () => void;
}

/**
 * Wraps each cart item into the data shape the deposit cards take. The checkout card gets only
 * that and the formatter; the basket card also gets what it needs for its controls.
 */
function DepositLines({
  deposits,
  isCheckout,
  translate,
  emptyDepositBasket,
  DepositTranslation,
  isAfhStore,
}: Deposits) {
  const { currencyFormat } = useCurrencyFormatter();
  return deposits?.map(({ id, item, quantity }) => {
    // An item that is missing still gives a card, with an empty product. The React key is the
    // line's own id, so it doesn't depend on the item.
    const card = { data: { product: item ?? {}, quantity }, testID: String(item?.id) };
    return isCheckout ? (
      <CheckoutDepositCard key={id} {...card} currencyFormat={currencyFormat} />
    ) : (
      <BasketDepositCard
        key={id}
        {...card}
        translate={translate}
        DepositTranslation={DepositTranslation}
        isAfhStore={isAfhStore}
        isLastProduct={deposits.length === 1}
        emptyDepositBasket={emptyDepositBasket}
      />
    );
  });
}

/**
 * Unlike a deposit, a returned product is itself the line, so it goes to the card whole and its id
 * serves as both key and testID. isLastProduct counts lines, not units: one line with a quantity
 * of 5 is still the last.
 */
function ReturnLines({ deposits: returns, isCheckout, translate, emptyReturnBasket }: Returns) {
  const { currencyFormat } = useCurrencyFormatter();
  return returns?.map(line => {
    const card = { data: line, testID: String(line.id), translate };
    return isCheckout ? (
      <CheckoutReturnCard key={line.id} {...card} currencyFormat={currencyFormat} />
    ) : (
      <BasketReturnCard
        key={line.id}
        {...card}
        isLastProduct={returns.length === 1}
        emptyReturnBasket={emptyReturnBasket}
      />
    );
  });
}

/** The racks, or the products, that the store hands back with its order. */
export function YourDeposits(props: Deposits | Returns) {
  const { translate, isCheckout, isProductReturn = false, showClearAllPopup, onAddRackToDeposit } = props;
  const hasLines = Boolean(props.deposits?.length);
  // Tests props.isProductReturn and not the unpacked copy, because only the test on props lets
  // TypeScript narrow the union and reach productReturnsCount or depositCount.
  const count = props.isProductReturn ? props.productReturnsCount : props.depositCount;
  const askToClear = () => showClearAllPopup?.(isProductReturn ? ClearBasketType.Returns : ClearBasketType.Deposits);

  // Without lines, the count and clear row gives way to the basket_return_racks text.
  // CountAndClear takes the singular word at a count of exactly 1, and at checkout it gets no
  // onClear.
  return (
    <View testID="go_to_checkout_button" style={styles.section}>
      <View testID="vw_wavy_border_container">
        <Title
          title={isProductReturn ? translate.basket_Your_Returns : translate.basket_your_deposits}
          textStyle={styles.title}
          testID="vw_your_deposit_title"
        />
        {hasLines && (
          <CountAndClear
            count={count}
            text={count === 1 ? translate.ProductFilter_productBtnText : translate.OrderView_product_catalogue_products}
            clearTitle={translate.Basket_Remove_All}
            onClear={isCheckout ? undefined : askToClear}
          />
        )}
        <WavyBorder style={styles.border} />
        <View {...identified('yd_return_racks_from_previous_order')}>
          {props.isProductReturn ? <ReturnLines {...props} /> : <DepositLines {...props} />}
          {!hasLines && <Text style={styles.none}>{translate.basket_return_racks}</Text>}
        </View>
        {!isCheckout && (
          <Button
            title={isProductReturn ? translate.basket_Add_pds_To_Returns : translate.basket_Add_Racks}
            onPress={() => onAddRackToDeposit?.(isProductReturn)}
            style={styles.add}
            textStyle={styles.addText}
            testID="yd_add_rack_to_deposit"
          />
        )}
      </View>
    </View>
  );
}
