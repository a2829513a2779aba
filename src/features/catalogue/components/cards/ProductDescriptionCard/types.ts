/*
 * One shape serves the card and its blocks, so the card can spread its props into each.
 */
import type { Id, OrderProduct } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

export interface DescriptionProps {
  product: OrderProduct;
  /** Ends the name of each row. */
  testID: Id;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  permission?: string | null;
}
