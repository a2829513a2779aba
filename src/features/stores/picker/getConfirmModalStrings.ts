/*
 * Picks the title and message for a change of store from two counts: products and rewards.
 */
import type { Translations } from '@/translations/useTranslation';

/** The question before a change of store, which names what would be lost. */
export function getConfirmModalStrings(productsCount: number, rewardsCount: number, texts: Translations['Translate']) {
  // Has to come first: with 2 products and 1 reward the next test would match as well, and the
  // rewards would go unmentioned.
  if (productsCount > 0 && rewardsCount > 0) {
    return {
      title: texts.StoreSelector_Change_Store_Product_Reward_Title,
      subTitle: texts.StoreSelector_Change_Store_Product_Reward_Confirm_Message,
    };
  }
  if (productsCount > 0) {
    return {
      title: texts.StoreSelector_Change_Store_Product_title,
      subTitle: texts.StoreSelector_Change_Store_Product_Confirm_Message,
    };
  }
  if (rewardsCount > 0) {
    return {
      title: texts.StoreSelector_Change_Store_Reward_Title,
      subTitle: texts.StoreSelector_Change_Store_Reward_Confirm_Message,
    };
  }
  // Reached when neither count is above zero, so there is nothing to warn of and both texts are
  // empty.
  return { title: '', subTitle: '' };
}
