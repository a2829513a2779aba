/*
 * Serves the page of the card form and the two calls behind it. The payment gateway issues a
 * secret for a customer; the form trades it for labels and cards, then posts the chosen card and
 * receives a confirmation token. The gateway later spends that token at checkout. Sessions, saved
 * cards and tokens are shared with it through the payments part of the world.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { backend } from '@sandbox/serving/backend';
import { byLocale, inLanguages } from '@sandbox/world/languages';
import { newId, testCards } from '@sandbox/world/orders/payments';

import { mapValues } from '@/utils/values';

/**
 * Each text holds nine languages, parted by a bar and in the same order throughout. A new label
 * needs all nine in that order.
 */
const labels = {
  number: inLanguages(
    'Card number|Número de tarjeta|Numer karty|Número do cartão|Numărul cardului|Номер карты|หมายเลขบัตร|Kart numarası|卡号',
  ),
  expiry: inLanguages('Expiry|Vencimiento|Ważna do|Validade|Expiră|Срок действия|วันหมดอายุ|Son kullanma|有效期'),
  code: inLanguages(
    'Security code|Código de seguridad|Kod CVC|Código de segurança|Cod de securitate|Код CVC|รหัสความปลอดภัย|Güvenlik kodu|安全码',
  ),
  newCard: inLanguages('New card|Nueva tarjeta|Nowa karta|Novo cartão|Card nou|Новая карта|บัตรใหม่|Yeni kart|新卡'),
  testCards: inLanguages(
    'Test cards|Tarjetas de prueba|Karty testowe|Cartões de teste|Carduri de test|Тестовые карты|บัตรทดสอบ|Test kartları|测试卡',
  ),
  wrong: inLanguages(
    'Check this entry.|Revisa este dato.|Sprawdź to pole.|Verifique este dado.|Verifică acest câmp.|Проверьте это поле.|โปรดตรวจสอบข้อมูลนี้|Bu alanı kontrol edin.|请检查此项。',
  ),
};

/**
 * The body posted to /tokens. The type checks nothing at run time, so the handler tests what it
 * needs.
 */
interface Entry {
  secret: string;
  /** Of a new card, or the last digits of a saved one. */
  number: string;
  name: string;
  country: string;
}

/** The card provider's form, and what that asks of the provider. It knows a customer by the secret of the session. */
export const cardForm = backend()
  .get('/', async context => context.html(await readFile(join(__dirname, 'page.html'), 'utf8')))
  .get('/session', context => {
    const { market, world } = context.get('site');
    const customerId = world.payments.sessions.get(context.req.query('secret') ?? '');
    if (!customerId) return context.json({ message: 'The session is unknown.' }, 401);
    // Of a saved card only the last four digits leave the server: 4242424242424242 becomes 4242.
    // The form sends those digits back as the number to choose that card again.
    return context.json({
      labels: mapValues(labels, text => byLocale(market, text)),
      cards: testCards.map(({ number, about, isSilent }) => ({ number, isSilent, about: byLocale(market, about) })),
      saved: world.payments.savedCards
        .filter(saved => saved.customerId === customerId)
        .map(({ card, name, country }) => ({ number: card.number.slice(-4), brand: card.brand, name, country })),
    });
  })
  .post('/tokens', async context => {
    const { sessions, savedCards, tokens } = context.get('site').world.payments;
    const { secret, number, name, country } = await context.req.json<Entry>();
    const customerId = sessions.get(secret);
    // Four digits match a card this customer has saved. A full number cannot equal a four-digit
    // slice, so it falls through to the test cards.
    const saved = savedCards.find(each => each.customerId === customerId && each.card.number.slice(-4) === number);
    const card = saved?.card ?? testCards.find(each => each.number === number);
    // An unknown secret leaves customerId undefined and is refused here, even if the number is
    // that of a test card.
    if (!customerId || !card || !name || !country) {
      return context.json({ error: { message: 'A test card, a name and a country are needed.' } }, 400);
    }
    const id = newId('ctoken');
    // The token keeps the card object itself, not a copy, because checkout compares cards by
    // identity to avoid saving one twice. The customer is kept too, so that checkout can refuse
    // the token to anyone else.
    tokens.set(id, { customerId, card, name, country });
    return context.json({ confirmationToken: { id } });
  });
