import { escapeMarkup, getMessageFromTemplate, maskCharacter } from '@/utils/texts';

/** The code dialog's markup that says where a code went. The texts call a mail address `phone`, too. */
export const sentTo = (template: string, receiver: string): string =>
  getMessageFromTemplate(template, { phone: escapeMarkup(receiver) });

/** All but the last three digits hidden. */
export const maskedPhone = (phone: string): string => maskCharacter(phone, 'X', 3);
