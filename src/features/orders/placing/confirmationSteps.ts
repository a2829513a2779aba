/*
 * Builds the list of steps that the confirmation of an order shows, from the facts of the order
 * and the wording of the market. Delivery, payment and details are there for every order, and
 * points follow only when the buyer earns some. Each description is picked from the translated
 * texts by the state of the order and the features of the country, and then its placeholder is
 * filled. Nothing is stored or fetched here.
 */
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { LanguageCodes } from '@/config/constants/screens';
import { permissions } from '@/config/constants/stores';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import type { AddedFeature } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import { getPointTextForPoland } from '@/translations/pointsTexts';
import type { Translations } from '@/translations/useTranslation';
import { getFormattedDateString } from '@/utils/dates';

export interface ConfirmOrderStep {
  label: string;
  /**
   * Missing when there is neither a delivery date nor a text that does without one.
   */
  description?: string;
}

/** What the confirmation tells of an order. */
export interface ConfirmedOrder {
  /** Of the order and of its promotions. */
  points: number;
  /**
   * Read only when `hasSplitRule` is true; otherwise it changes nothing.
   */
  isSplit: boolean;
  hasSplitRule: boolean;
  /** YYYY-MM-DD */
  deliveryDate?: string;
  /**
   * Ignored for an order paid by card. When null or empty, the general payment text takes its
   * place.
   */
  paymentDescription?: string | null;
  isPaidByCard: boolean;
  permission?: string;
}

interface Wording {
  texts: Translations['Translate'];
  siteId: SiteId;
  languageCode: string;
  pointFormat: (points: number) => string;
}

/**
 * The first case that fits wins, so the order of the checks matters: a split rule comes before the
 * general message, and both come before the date. An order with a split rule therefore never shows
 * its date here.
 */
function deliveryText({ hasSplitRule, isSplit, deliveryDate }: ConfirmedOrder, { texts, siteId }: Wording) {
  const has = (feature: AddedFeature) => addFeatureForCountry(feature, siteId);
  const usual = texts.ConfirmOrderModal_delivery_description_text;
  if (hasSplitRule && !isSplit) return texts.ConfirmOrderModal_delivery_description_text_spain;
  if (hasSplitRule) {
    const snacks = texts.ConfirmOrderModal_delivery_description_text_spain_split_snack;
    return `${snacks}\n${texts.ConfirmOrderModal_delivery_description_text_spain_split_beverage}`;
  }
  if (has('genericDeliveryMessage')) return usual;
  // From here on a date is needed. Without one, only markets with `estimatedDelivery` still get a
  // text.
  if (!deliveryDate) return has('estimatedDelivery') ? usual : undefined;
  const template = has('earnedPointsTextFormat') ? texts.ConfirmOrderModal_delivery_description_main_text : usual;
  return template.replace('{deliveryDate}', getFormattedDateString(deliveryDate));
}

function pointsText(points: number, { texts, siteId, languageCode, pointFormat }: Wording) {
  const template = addFeatureForCountry('earnedPointsTextFormat', siteId)
    ? texts.ConfirmOrderModal_points_description_text_format
    : texts.ConfirmOrderModal_points_description_text;
  const text = template.replace('{earnedPoints}', pointFormat(points));
  // Polish gets the number itself as well as the finished text, because the form of a Polish noun
  // depends on the count.
  return languageCode === LanguageCodes.pl_PL ? getPointTextForPoland(points, texts, text) : text;
}

/** What happens after an order, in the order in which it happens. */
export function confirmationSteps(order: ConfirmedOrder, wording: Wording): ConfirmOrderStep[] {
  const { texts } = wording;
  const delivery = { label: texts.ConfirmOrderModal_delivery_title_text, description: deliveryText(order, wording) };
  const payment = {
    label: texts.ConfirmOrderModal_payment_title_text,
    description: order.isPaidByCard
      ? texts.ConfirmOrderModal_payment_description_text_card
      : order.paymentDescription || texts.ConfirmOrderModal_payment_description_text,
  };
  const details = {
    label: texts.ConfirmOrderModal_order_details_title_text,
    description: texts.ConfirmOrderModal_order_details_description_text,
  };
  // A card is charged first, so its payment step moves ahead of the delivery.
  const steps = order.isPaidByCard ? [payment, delivery, details] : [delivery, payment, details];

  const earnsPoints = order.points > 0 && !MatchPermissionRoles([permissions.DO], order.permission);
  if (!earnsPoints) return steps;
  // Points are rounded up: 12.3 is told as 13 and 0.2 as 1, so a step that appears never speaks of
  // 0 points.
  const description = pointsText(Math.ceil(order.points), wording);
  return [...steps, { label: texts.ConfirmOrderModal_points_title_text, description }];
}
