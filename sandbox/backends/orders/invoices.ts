/*
 * Gives a store's app a link to an order's invoice, then serves that invoice as a PDF.
 * invoiceLinks answers with a URL under the origin of its own request, and invoices reads the
 * order number from the end of such a path. Both find the order through invoicedOrder, so an order
 * without invoiceDownload gets neither a link nor a document. The PDF is built from the order
 * record on each request, and nothing is kept between the two calls.
 */
import { credentials, forStore, signedIn } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';
import { isCreditNote } from '@sandbox/world/orders/orderRecords';
import { historyOf } from '@sandbox/world/orders/pastOrders/pastOrders';
import type { World } from '@sandbox/world/world';

import type { OrderRecord } from '@/features/orders/types';
import type { Store } from '@/features/session/types';

import { pdfOf } from './pdf';

const invoicedOrder = (world: World, stores: readonly Store[], number: string | undefined) =>
  stores.flatMap(store => historyOf(world, store)).find(order => order.orderNumber === number && order.invoiceDownload);

function invoiceOf(order: OrderRecord, currency: string): string[] {
  // The text is cut or padded to 52 characters and the amount padded to 14, so that the amounts
  // line up at the right in the fixed-width font of pdfOf.
  const row = (text: string, amount: unknown) => text.slice(0, 52).padEnd(52) + Number(amount).toFixed(2).padStart(14);
  return [
    `${isCreditNote(order) ? 'Credit note' : 'Invoice'} for order ${order.orderNumber}`,
    `Delivered on ${order.deliveryDate}`,
    '',
    ...(order.items ?? []).map(({ acceptedQuantity, name, size, finalPrice }) =>
      row(`${acceptedQuantity} x ${name?.en ?? ''} ${size?.en ?? ''}`, finalPrice),
    ),
    '',
    row(`Total in ${currency}`, order.totalPrice),
  ];
}

/** Of the main API. */
export const invoiceLinks = backend().get('/getInvoicePdfDownloadLink', forStore, context => {
  const { market, world } = context.get('site');
  const order = invoicedOrder(world, [context.get('store')], context.req.query('orderNumber'));
  if (!order) return context.json({ success: false });
  return context.json({
    success: true,
    invoiceDownloadUrl: `${new URL(context.req.url).origin}/${market}/invoices/${order.orderNumber}`,
    invoiceFileName: `${order.orderNumber}.pdf`,
  });
});

/** Where those links lead: the token is all that is asked for. */
export const invoices = backend().get('/:number', credentials('authorization'), signedIn, context => {
  const { world } = context.get('site');
  // The token names a user and not one store, so the search covers the stores in that user's
  // contact list.
  const order = invoicedOrder(world, context.get('user').customer.contact, context.req.param('number'));
  if (!order) return context.json({ message: 'This is no invoice of the user.' }, 401);
  const pdf = pdfOf(invoiceOf(order, world.featureFlags['Config.CurrencyCode']));
  return context.body(pdf, 200, { 'content-type': 'application/pdf' });
});
