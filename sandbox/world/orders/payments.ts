import { randomUUID } from 'node:crypto';
import { inLanguages, type Text } from '@sandbox/world/languages';

import { PaymentType } from '@/config/byMarket/payments';
import type { Market } from '@/config/markets';

interface TestCard {
  number: string;
  brand: 'visa' | 'mastercard';
  /** What becomes of a payment with it. */
  about: Text;
  refusal?: { originalErrorCode: string; originalDeclineErrorCode?: string };
  /** The card form never gets a token for it. */
  isSilent?: true;
}

const pays = inLanguages('Pays|Paga|Płaci|Paga|Plătește|Оплата проходит|ชำระได้|Öder|可付款');

export const testCards: readonly TestCard[] = [
  { number: '4242424242424242', brand: 'visa', about: pays },
  { number: '5555555555554444', brand: 'mastercard', about: pays },
  {
    number: '4000000000009995',
    brand: 'visa',
    about: inLanguages('Is declined|Rechazada|Odrzucona|Recusado|Refuzat|Отклоняется|ถูกปฏิเสธ|Reddedilir|被拒绝'),
    refusal: { originalErrorCode: 'card_declined', originalDeclineErrorCode: 'insufficient_funds' },
  },
  {
    number: '4000000000000119',
    brand: 'visa',
    about: inLanguages('Fails|Falla|Błąd|Falha|Eșuează|Ошибка|ผิดพลาด|Hata verir|出错'),
    refusal: { originalErrorCode: 'processing_error' },
  },
  {
    number: '4000000000000259',
    brand: 'visa',
    about: inLanguages(
      'Never answers|No responde|Nie odpowiada|Não responde|Nu răspunde|Не отвечает|ไม่ตอบสนอง|Yanıt vermez|无响应',
    ),
    isSilent: true,
  },
];

/** A card as somebody has entered it. */
interface HeldCard {
  customerId: string;
  card: TestCard;
  name: string;
  country: string;
}

/** An amount that is held on a card. */
export interface Authorisation {
  paymentId: string;
  storeId: string;
  amount: number;
  cardLast4Digits: string;
  at: string;
  /** The order that it pays for. */
  orderId?: string;
}

export interface Payments {
  /** How the market's accounts may pay on delivery. */
  types: string[];
  /** The customer ids by the secrets that their card forms were given. */
  sessions: Map<string, string>;
  /** By token; each works once. */
  tokens: Map<string, HeldCard>;
  savedCards: HeldCard[];
  authorisations: Authorisation[];
}

const ownTypes: Partial<Record<Market, string[]>> = {
  Brazil: [PaymentType.CASH, PaymentType.BOLETO],
  // Pays by card, which the checkout offers by itself: a second choice beside it would contradict that one.
  Mexico: [],
  NewZealand: [],
};

export const createPayments = (market: Market): Payments => ({
  types: [...(ownTypes[market] ?? [PaymentType.CASH, PaymentType.CREDIT])],
  sessions: new Map(),
  tokens: new Map(),
  savedCards: [],
  authorisations: [],
});

export const newId = (prefix: string) => `${prefix}_${randomUUID().replaceAll('-', '').slice(0, 16)}`;
