/*
 * Looks up the title, text and image of a help dialog in the app's content, by the dialog's name
 * and in the current language.
 */
import { ModalName } from '@/config/constants/account';
import { ContentTag } from '@/config/content/contentTags';
import { useContent } from '@/content/useContent';
import { useLanguage } from '@/content/useLanguage';

const tags = {
  [ModalName.CustomerIDModal]: ContentTag.REGISTRATION_INVOICE,
  [ModalName.InvoiceIDModal]: ContentTag.REGISTRATION_INVOICE_NUMBER,
};

export type HelpName = keyof typeof tags;

export function useCustomerIDModal(modalName: HelpName) {
  const { currentLanguageCode: language } = useLanguage();
  const entry = useContent().handleContentData(tags[modalName])?.[0];
  // Without an entry, or without a text in this language, the part concerned is ''.
  return {
    title: entry?.title?.[language] ?? '',
    description: entry?.content?.[language] ?? '',
    image: entry?.images[0]?.image ?? '',
  };
}
