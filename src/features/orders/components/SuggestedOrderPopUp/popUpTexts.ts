/*
 * Chooses the wording of the popup from its kind, the market and the count. headerOf gives the
 * header, and bodyOf gives the message, the description and the button titles. The message and
 * description are rendered as HTML, so the values put into templates are escaped first, while
 * markup in the translations themselves is kept.
 */
import type { ExpressOrderPopUpType } from '@/config/constants/orders';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { marketOf, type SiteId } from '@/config/markets';
import type { Translations } from '@/translations/useTranslation';
import { escapeMarkup, getMessageFromTemplate } from '@/utils/texts';

export interface PopUpSubject {
  PopupType: keyof typeof ExpressOrderPopUpType;
  translate: Translations['Translate'];
  API_SITE_ID: SiteId;
  /** Units, or a capped text such as "999+". */
  count?: number | string;
  /** Written as money. */
  totalAmount?: string;
  /** Turkey's header names beverages instead of snacks. */
  isBeverageClick?: boolean;
  extraData?: { categoryName?: string | null };
}

/**
 * Reads the leading digits only, so the capped text "999+" becomes 999 and counts as units. A
 * missing count turns into the text "undefined", which parses to NaN, and NaN > 0 is false.
 */
export const hasUnits = (count: PopUpSubject['count']) => Number.parseInt(String(count), 10) > 0;

const isTurkey = (siteId: SiteId) => marketOf(siteId) === 'Turkey';

export function headerOf({ PopupType, translate, API_SITE_ID, isBeverageClick }: PopUpSubject) {
  // Decided before the kind is looked at, so in Turkey every kind of popup has the same header
  // apart from the category it names.
  if (isTurkey(API_SITE_ID)) {
    const categoryType = isBeverageClick ? translate.Already_In_Basket_Beverages : translate.Already_In_Basket_Snacks;
    return getMessageFromTemplate(translate.Easyorders_one_click_order, { categoryType: categoryType ?? '' });
  }
  const { isMexico } = useFeatureFlags(API_SITE_ID);
  // Adding products from another category has the switch title in every market that gets this far;
  // SwitchingCategory has it only in Mexico and the express order title elsewhere.
  const isSwitch = PopupType === 'AddingProductsFromOtherCategory' || (PopupType === 'SwitchingCategory' && isMexico);
  return isSwitch ? translate.Easyorders_switching_category_title : translate.Easyorders_express_order;
}

interface Body {
  /** HTML, as the description. */
  message?: string;
  description?: string;
  action?: string;
  cancel?: string;
}

export function bodyOf({ PopupType, translate, API_SITE_ID, count, totalAmount, extraData }: PopUpSubject): Body {
  // A missing count is written as 0, the other missing values as empty text. With "999+" and "R$
  // 5", the template "{quantity} for {price}" becomes "999+ for R$ 5".
  const filled = (template?: string) =>
    getMessageFromTemplate(template, {
      quantity: escapeMarkup(String(count ?? 0)),
      price: escapeMarkup(totalAmount ?? ''),
      categoryName: escapeMarkup(extraData?.categoryName ?? ''),
    });

  // There is no default case. Under strict null checks, a kind added to the type without a case
  // here is then reported as a missing return.
  switch (PopupType) {
    case 'ExpressOrder':
    case 'SOExpressOrder': {
      // Turkey has its own wording for SOExpressOrder only; it is used only if the count has
      // units.
      const added =
        PopupType === 'SOExpressOrder' && isTurkey(API_SITE_ID)
          ? translate.Easyorders_express_order_so_message
          : translate.Easyorders_express_order_message;
      return {
        message: hasUnits(count) ? filled(added) : translate.Easyorders_No_Recommendation,
        action: translate.Easy_orders_cart_go_to_basket,
        cancel: translate.Easy_orders_cart_continue_shopping,
      };
    }
    // The count is not tested here, so the description is filled in even for a count of 0.
    case 'RepeatExpressOrder':
      return {
        message: translate.Easyorders_already_added_express_order_subtitle,
        description: filled(translate.Easyorders_already_added_express_order_description),
        action: translate.Easyorders_express_order_add_to_basket,
        cancel: translate.Easyorders_express_order_cancel,
      };
    // The wording with the category's name needs extraData and is used for SwitchingCategory
    // alone; adding products from another category keeps the general message.
    case 'SwitchingCategory':
    case 'AddingProductsFromOtherCategory':
      return {
        message:
          PopupType === 'SwitchingCategory' && extraData
            ? filled(translate.Easyorders_switching_category_message_replacement)
            : translate.Easyorders_switching_category_message,
        action: translate.Easyorders_switching_category_continue_btn,
        cancel: translate.Easyorders_switching_category_cancel_btn,
      };
  }
}
