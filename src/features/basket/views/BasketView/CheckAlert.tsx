/*
 * Turns the reason for a refused checkout into a popup. The kind of alert picks the title, text
 * and button of one shared modal, and the quantity or amounts it carries are filled into the
 * translated templates.
 */
import { MinimumQuantityModal } from '@/components/molecules';
import type { BasketAlert } from '@/features/basket/checks/wayToCheckout';
import { useCurrencyFormatter, useTranslate } from '@/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

interface CheckAlertProps {
  alert: BasketAlert;
  onBrowse(): void;
  onClose(): void;
}

/** Says why the basket can't go to the checkout yet. */
export function CheckAlert({ alert, onBrowse, onClose }: CheckAlertProps) {
  const { Translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // Spread first in each case, so that a case can override it. The gift alert does: its button
  // only closes the popup, since the gifts are chosen in the basket itself.
  const frame = { visible: true, onCloseModal: onClose, onBrowseProduct: onBrowse };

  switch (alert.kind) {
    case 'giftsNotChosen':
      return (
        <MinimumQuantityModal
          {...frame}
          title={Translate.Basket_Alert_Free_Product_Select_text}
          buttonTitle={Translate.Basket_close}
          onBrowseProduct={onClose}
        />
      );
    case 'tooFewBeverages':
      return (
        <MinimumQuantityModal
          {...frame}
          title={getMessageFromTemplate(Translate.Basket_Alert_Min_Order_Beverage_Header, { quantity: alert.quantity })}
          message={Translate.Basket_Alert_Min_Order_Beverage_Info}
          buttonTitle={Translate.Basket_Add_Product}
        />
      );
    case 'belowMinimum': {
      // The names stay as they are, because the template finds its values by them. An entry such
      // as minimum: 50 becomes the name with a space and the formatted 50.
      const amounts = Object.entries(alert.amounts).map(([name, amount]) => [name, ` ${currencyFormat(amount)}`]);
      return (
        <MinimumQuantityModal
          {...frame}
          title={getMessageFromTemplate(Translate[alert.title], Object.fromEntries(amounts))}
          message={Translate.Basket_Alert_Min_Order_text}
          buttonTitle={Translate.OrderView_headerTitle}
        />
      );
    }
  }
}
