/*
 * Gives the registration its help entries for a market: a title, a text and a drawing for each
 * number that a shop has to look up. `registrationContent` maps the constant `helps` through
 * `inLanguages` and `byLocale`, then appends one more entry for Turkey, so Turkey gets three
 * entries and the other markets two. That extra entry has no tags or texts and is known by its
 * `id` alone, which is the tag's own value.
 */
import { byLocale, inLanguages } from '@sandbox/world/languages';

import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { SentContent } from '@/state/global/types';

import { picture } from './picture';

/**
 * The `id` also names the drawing: `customer-number` leads to
 * `/pictures/invoice-customer-number.svg`, so renaming one means renaming the file too. The packed
 * texts follow the same order of languages as the onboarding slides.
 */
const helps = [
  {
    id: 'customer-number',
    tag: ContentTag.REGISTRATION_INVOICE,
    title:
      'Your customer number|Tu número de cliente|Twój numer klienta|O seu número de cliente|Numărul tău de client|Ваш номер клиента|หมายเลขลูกค้าของคุณ|Müşteri numaranız|您的客户编号',
    text: 'It stands on every invoice, next to the name of your store.|Aparece en todas las facturas, junto al nombre de tu tienda.|Jest na każdej fakturze, obok nazwy sklepu.|Está em todas as faturas, junto ao nome da sua loja.|Apare pe fiecare factură, lângă numele magazinului.|Он указан в каждой накладной рядом с названием магазина.|อยู่ในใบแจ้งหนี้ทุกใบ ถัดจากชื่อร้านของคุณ|Her faturada mağazanızın adının yanında yazar.|它印在每张发票上，位于店铺名称旁边。',
  },
  {
    id: 'invoice-number',
    tag: ContentTag.REGISTRATION_INVOICE_NUMBER,
    title:
      'Your invoice number|Tu número de factura|Numer Twojej faktury|O número da sua fatura|Numărul facturii tale|Номер вашей накладной|เลขที่ใบแจ้งหนี้ของคุณ|Fatura numaranız|您的发票号码',
    text: 'It stands at the top right of your latest invoice.|Aparece arriba a la derecha en tu última factura.|Jest w prawym górnym rogu ostatniej faktury.|Está no canto superior direito da última fatura.|Apare în dreapta sus pe ultima factură.|Он указан справа вверху в последней накладной.|อยู่มุมขวาบนของใบแจ้งหนี้ล่าสุดของคุณ|Son faturanızın sağ üst köşesinde yazar.|它印在最近一张发票的右上角。',
  },
];

/** Where a shop's numbers are printed, and what Turkey's owners confirm. */
export const registrationContent = (market: Market): SentContent[] => [
  ...helps.map(({ id, tag, title, text }) => ({
    id,
    tags: [tag],
    title: byLocale(market, inLanguages(title)),
    content: byLocale(market, inLanguages(text)),
    images: [{ id, image: picture(`invoice-${id}`) }],
    version_number: 1,
  })),
  ...(market === 'Turkey' ? [{ id: ContentTag.OWNER_OUTLET_CONFIRMATION, version_number: 1 }] : []),
];
