import type { GiftProduct } from '@/pricing/products/types';
import { sanitizeDisplayValue, textIn } from '@/utils/texts';

const inLanguage = (text: GiftProduct['displayName'] | GiftProduct['displaySize'], language: string) =>
  sanitizeDisplayValue(textIn(text, language));

/** A gift as sent has its texts by language; one from the products service has them in the current one. */
export const giftLooks = (gift: GiftProduct, language: string) => ({
  name: inLanguage(gift.displayName, language),
  size: inLanguage(gift.displaySize, language),
  picture: gift.details?.imageUrl ?? ('imageUrl' in gift ? gift.imageUrl : undefined),
});
