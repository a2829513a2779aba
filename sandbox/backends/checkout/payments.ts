/*
 * Plays the payment gateway: it names its public settings, opens a session for a customer and
 * holds an amount on a card. The session secret goes to the card form, which returns a
 * confirmation token, and checkout spends that token. Authorisations and saved cards collect in
 * the payments part of the world.
 */
import { credentials, signedIn, validToken } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { type Authorisation, newId } from '@sandbox/world/orders/payments';
import { ownStore } from '@sandbox/world/session/users';

/**
 * Every field is optional because the body comes unchecked; checkout tests each one before relying
 * on it.
 */
interface Charge {
  customerId?: string;
  customerCode?: string;
  totalAmount?: number;
  currency?: string;
  confirmationTokenId?: string;
}

/** The payment gateway. */
export const payments = backend()
  .use(credentials('authorization', 'country'), validToken)
  .get('/payments/config', signedIn, context =>
    context.req.query('application') === 'dalvero'
      ? context.json({ publishableKey: 'pk_sandbox', integrationType: 'STRIPE' })
      : context.json({ message: 'There is no such application.' }, 404),
  )
  .post('/payments/customer', signedIn, async context => {
    const { customerId } = await context.req.json<{ customerId?: string }>();
    if (!customerId) return context.json({ message: 'The customer is not named.' }, 400);
    const clientSecret = newId('cuss');
    // The session keeps the plain id, while the answer carries a prefix: ana is stored as ana and
    // returned as cus_ana. Checkout compares with the plain form.
    context.get('site').world.payments.sessions.set(clientSecret, customerId);
    return context.json({ clientSecret, customerId: `cus_${customerId}` });
  })
  .post('/payments/checkout', signedIn, async context => {
    const { payments: known, featureFlags } = context.get('site').world;
    const {
      customerId,
      customerCode,
      totalAmount,
      currency,
      confirmationTokenId = '',
    } = await context.req.json<Charge>();
    const refuse = (message: string) => context.json({ message }, 400);
    const store = ownStore(context.get('user'), customerCode);
    if (!store) return refuse('This store is not one of the user.');
    // Compared in lower case: where the flag says MXN, only mxn passes.
    if (currency !== featureFlags['Config.CurrencyCode'].toLowerCase())
      return refuse("The currency is not the market's.");
    // The type test also turns away a missing amount and a text such as "10".
    if (typeof totalAmount !== 'number' || totalAmount <= 0) return refuse('The amount must be above 0.');
    const held = known.tokens.get(confirmationTokenId);
    if (!held || held.customerId !== customerId) return refuse('The token is unknown, or has been used.');
    // Spent only after the checks above, so a refused request can be repeated with the same token.
    // It happens before the card is judged, so a declined card uses up its token as well.
    known.tokens.delete(confirmationTokenId);

    const { card } = held;
    // The card's own refusal is spread last, so a message in it would replace the general one.
    // Nothing is recorded or saved for such a card.
    if (card.refusal) return context.json({ message: 'The card was not accepted.', ...card.refusal }, 402);
    const authorisation: Authorisation = {
      paymentId: newId('pi'),
      storeId: store.storeId,
      amount: totalAmount,
      cardLast4Digits: card.number.slice(-4),
      at: new Date().toISOString(),
    };
    known.authorisations.push(authorisation);
    // Cards are compared by identity, which works because tokens carry the original card object.
    // The whole token is saved, since the form later lists its name and country too.
    if (!known.savedCards.some(saved => saved.customerId === customerId && saved.card === card))
      known.savedCards.push(held);
    const { paymentId, amount, cardLast4Digits, at: authorizationDate } = authorisation;
    return context.json({
      clientSecret: `${paymentId}_secret`,
      paymentId,
      paymentMethodId: newId('pm'),
      authorizationDate,
      amount,
      cardLast4Digits,
      cardBrand: card.brand,
      status: 'requires_capture',
    });
  });
