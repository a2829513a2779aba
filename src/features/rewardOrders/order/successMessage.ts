/*
 * Puts together the popup shown after an order: header, plain message, markup and picture. The
 * reward's kind picks the branch in messageOfKind, and kinds without a branch of their own get the
 * product text. Voucher codes go through codesWith, which shows them as links or as bold text, and
 * card texts through cardText. At the end successMessage puts a notice in front when the order
 * went where an earlier press had sent it.
 */
import { RewardsType, TurkeyRewardsType, VisaRewardType } from '@/config/codes/rewardTypes';
import { AppImagesId } from '@/config/constants/images';
import { permissions } from '@/config/constants/stores';
import type { CardFormat } from '@/features/rewardOrders/types';
import { BoldText, BoldTextWithLink, checkIsUrl, getRewardTemplate } from '@/pricing/loyalty/messageTemplates';
import { DomineBold, SourceSansProRegular, share } from '@/theme';
import type { Translations } from '@/translations/useTranslation';
import { getFormattedDateString } from '@/utils/dates';
import { getTargetExpiresBtwDate } from '@/utils/daysUntil';
import { getMessageFromTemplate } from '@/utils/texts';

type Texts = Translations['PlaceRewardOrderViewTranslation'] & { YourRewardsView_Site_Link: string };

export interface OrderedReward {
  kind: string | null;
  format?: CardFormat;
  isTurkey: boolean;
  /** A product that waits in the basket for the next order. */
  isFreeGood: boolean;
  /** An earlier press had sent it, to whom or where was chosen then. */
  goesElsewhere?: boolean;
  /** Codes or web addresses, separated by commas. */
  voucherCode?: string;
  /** YYYY-MM-DD */
  deliveryDate?: string;
  storePermissions?: string;
}

interface SuccessMessage {
  header: string;
  message?: string;
  /** Markup. */
  secondaryMsg?: string;
  image: (typeof AppImagesId)[keyof typeof AppImagesId];
}

const centred = (markup: string) => getRewardTemplate(markup, SourceSansProRegular, share);
const below = (text: string) => `<br/><br/><span>${text}</span>`;

function linkTo(address: string, label: string): string {
  const target = address.trim();
  return BoldTextWithLink(label, /^https?:\/\//i.test(target) ? target : `https://${target}`, share(4.2), DomineBold);
}

/**
 * Without codes the hint stands alone. Web addresses become one link each, and other codes are
 * shown in bold above the hint.
 */
function codesWith(hint: string, codes: string | undefined, texts: Texts, isSmall = false): string {
  if (!codes) return centred(`<span>${hint}</span>`);
  if (checkIsUrl(codes)) {
    const links = codes.split(',').map(address => linkTo(address, texts.YourRewardsView_Site_Link));
    // Without the template nothing would take the marks of the bold part away.
    return links.join(',') + below(texts.Rewards_Dalvero_see_voucher_code.replaceAll('*', ''));
  }
  // The small style also drops the heavy font, for values that hold several codes.
  const shown = isSmall ? BoldText(codes, share(4), SourceSansProRegular) : BoldText(codes, share(4.2), DomineBold);
  return centred(shown + below(hint));
}

/**
 * The format is tested before the date, so a delivery date given with a digital card is ignored.
 */
function cardText({ format, deliveryDate }: OrderedReward, texts: Texts, now: Date): string {
  if (format !== VisaRewardType.physical) return texts.Rewards_Catalogue_VisaCards_Digital_Modal_Description;
  if (!deliveryDate) return texts.Rewards_Catalogue_Product_Redeem_Modal_Description;
  // Fills in the number of days, not the date: seen from 4 May, a delivery on 7 May gives 3.
  return getMessageFromTemplate(texts.Rewards_Catalogue_VisaCards_Physical_Modal_Description, {
    deliveryDate: getTargetExpiresBtwDate(deliveryDate, now),
  });
}

function productMessage({ isFreeGood, deliveryDate, storePermissions }: OrderedReward, texts: Texts): SuccessMessage {
  const header = texts.Rewards_Catalogue_Product_Redeem_Modal_Title;
  // Comes before the date, since a free good travels with the next order and its text names no
  // day.
  if (isFreeGood) {
    const message = texts.Rewards_Catalogue_FreeGood_Redeem_Modal_Description_Web;
    return { header, message, image: AppImagesId.FreeGoodProductRedeemRewardSuccessImage };
  }
  // A delivery on 2024-05-07 is added to the text as 07/05/2024. CE stores get the text without a
  // date even when one is known.
  const message =
    deliveryDate && storePermissions !== permissions.CE
      ? `${texts.Rewards_Catalogue_Product_Redeem_Modal_Description_Date} ${getFormattedDateString(deliveryDate)}`
      : texts.Rewards_Catalogue_Product_Redeem_Modal_Description;
  return { header, message, image: AppImagesId.RedeemRewardsImage };
}

function messageOfKind(reward: OrderedReward, texts: Texts, now: Date): SuccessMessage {
  const { voucherCode: codes } = reward;
  // Only the coupon and voucher cases read this table; the other labels are the same in every
  // country. In Turkey 'digital' therefore matches no case and ends in the product text, while
  // 'qel voucher' is the voucher there.
  const named = reward.isTurkey ? TurkeyRewardsType : RewardsType;
  const { RedeemRewardsImage: gift, TangibleRewardSuccessImage: voucher } = AppImagesId;
  switch (reward.kind) {
    case RewardsType.Cash:
      return {
        header: texts.Rewards_Catalogue_Redeem_Modal_Title,
        message: texts.Rewards_Catalogue_Redeem_Modal_Description,
        image: gift,
      };
    case RewardsType.TangibleProducts:
      return {
        header: texts.Rewards_Catalogue_Tangible_Product_Redeem_Modal_Title,
        secondaryMsg: centred(texts.Rewards_Catalogue_Tangible_Product_Redeem_Modal_Description),
        image: gift,
      };
    // Leaves isSmall at its default, so even several coupon codes keep the large bold style.
    case named.DigitalCoupon:
      return {
        header: texts.Rewards_Catalogue_Coupon_Redeem_Modal_Title,
        message: texts.Rewards_Catalogue_Voucher_Code,
        secondaryMsg: codesWith(texts.Rewards_Catalogue_Coupon_Redeem_Modal_Description, codes, texts),
        image: voucher,
      };
    // A comma means more than one code and switches to the small style. Without codes the optional
    // call gives undefined, and the default of false applies.
    case named.DalveroVoucher:
      return {
        header: texts.Rewards_Dalvero_voucher_Redeem_Modal_Title,
        message: texts.Rewards_Catalogue_Voucher_Code,
        secondaryMsg: codesWith(texts.Rewards_Dalvero_see_voucher_code, codes, texts, codes?.includes(',')),
        image: voucher,
      };
    case RewardsType.PreOrderVoucher:
      return {
        header: texts.Rewards_Catalogue_PreOrder_Voucher_Redeem_Modal_Title,
        secondaryMsg: centred(texts.Rewards_Catalogue_PreOrder_Voucher_Modal_Description),
        image: voucher,
      };
    case RewardsType.VisaCards:
      return {
        header: texts.Rewards_Catalogue_Redeem_Modal_Title,
        secondaryMsg: centred(cardText(reward, texts, now)),
        image: gift,
      };
    // A kind of null ends here too, so there is always something to show.
    default:
      return productMessage(reward, texts);
  }
}

/** What the popup says when rewards of this kind have been ordered. */
export function successMessage(reward: OrderedReward, texts: Texts, now = new Date()): SuccessMessage {
  const content = messageOfKind(reward, texts, now);
  if (!reward.goesElsewhere) return content;
  // Kinds that carry only markup have no message; the filter drops it, so no blank lines trail the
  // notice. The spread keeps header, picture and markup as they were.
  const message = [texts.RewardOrderSummary_ArrivedAsFirstChosen, content.message].filter(Boolean).join('\n\n');
  return { ...content, message };
}
